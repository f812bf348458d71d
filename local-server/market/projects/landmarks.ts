/*
 * Keeps a fixed table of landmarks per city and ranks them by their distance from a given point.
 * The function below measures the distance to each landmark of the city, sorts them and cuts the
 * list. A city that isn't in the table gets an empty list.
 */
import type { NearbyLandmark, Point } from '@/contract/generated/server';
import { getDistanceKm } from '../places';

/**
 * Both coordinates are plain numbers, so the compiler doesn't notice when latitude and longitude
 * are swapped.
 */
type Landmark = [ar: string, en: string, lat: number, lng: number];

/**
 * The keys are city ids. A landmark's position in its list becomes part of its id, so the third
 * entry of city 66 is 6602. Add new entries at the end, because inserting one earlier renumbers
 * those after it.
 */
const landmarks: Record<number, Landmark[]> = {
  21: [
    ['مطار الملك خالد الدولي', 'King Khalid International Airport', 24.958, 46.699],
    ['جامعة الملك سعود', 'King Saud University', 24.722, 46.627],
    ['المركز المالي', 'Financial district', 24.762, 46.64],
    ['متنزه وادي نمار', 'Wadi Namar park', 24.558, 46.671],
    ['قصر المصمك', 'Masmak Fort', 24.631, 46.713],
    ['المتحف الوطني', 'National Museum', 24.647, 46.71],
    ['حي البجيري التاريخي', 'Historic Bujairi quarter', 24.737, 46.575],
    ['جامعة الأميرة نورة', 'Princess Nourah University', 24.847, 46.724],
  ],
  66: [
    ['مطار الملك عبدالعزيز الدولي', 'King Abdulaziz International Airport', 21.68, 39.157],
    ['جدة التاريخية', 'Historic Jeddah', 21.484, 39.187],
    ['جامعة الملك عبدالعزيز', 'King Abdulaziz University', 21.494, 39.25],
    ['الواجهة البحرية', 'Jeddah waterfront', 21.576, 39.109],
    ['محطة قطار الحرمين', 'Haramain railway station', 21.469, 39.247],
    ['ميناء جدة الإسلامي', 'Jeddah Islamic Port', 21.474, 39.165],
  ],
  12: [
    ['كورنيش الخبر', 'Khobar Corniche', 26.297, 50.222],
    ['جسر الملك فهد', 'King Fahd Causeway', 26.206, 50.213],
    ['جامعة الملك فهد للبترول والمعادن', 'King Fahd University of Petroleum and Minerals', 26.307, 50.145],
    ['مركز إثراء', 'Ithra center', 26.334, 50.121],
  ],
  18: [
    ['مطار الملك فهد الدولي', 'King Fahd International Airport', 26.471, 49.798],
    ['كورنيش الدمام', 'Dammam Corniche', 26.477, 50.119],
    ['جامعة الإمام عبدالرحمن بن فيصل', 'Imam Abdulrahman Bin Faisal University', 26.389, 50.188],
    ['متنزه الملك فهد', 'King Fahd Park', 26.375, 50.09],
  ],
  43: [
    ['المسجد النبوي', "The Prophet's Mosque", 24.467, 39.611],
    ['مسجد قباء', 'Quba Mosque', 24.439, 39.617],
    ['الجامعة الإسلامية', 'Islamic University', 24.48, 39.556],
    ['جبل أحد', 'Mount Uhud', 24.51, 39.615],
  ],
  94: [
    ['المسجد الحرام', 'The Grand Mosque', 21.4225, 39.8262],
    ['محطة قطار الحرمين', 'Haramain railway station', 21.417, 39.788],
    ['جامعة أم القرى', 'Umm al-Qura University', 21.329, 39.948],
    ['جبل النور', 'Jabal al-Nour', 21.457, 39.859],
  ],
};

/**
 * Applied after sorting, because the table isn't ordered by distance. Only city 21, with eight
 * entries, loses any. Distances are rounded to 0.1 km before the sort, so landmarks that round to
 * the same value keep their order in the table.
 */
const MAX_LANDMARKS = 6;

/** Returns the landmarks near a place, nearest first. */
export const findLandmarksNear = (cityId: number, position: Point): NearbyLandmark[] =>
  (landmarks[cityId] ?? [])
    .map(([ar, en, lat, lng], index) => ({
      landmark_id: cityId * 100 + index,
      name: { ar, en },
      distance_in_km: Math.round(getDistanceKm(position, { lat, lng }) * 10) / 10,
    }))
    .sort((first, second) => first.distance_in_km - second.distance_in_km)
    .slice(0, MAX_LANDMARKS);
