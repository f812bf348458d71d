export { getAdvancedStats, getByDistrict, getCities, getDistricts, getMojCategories } from './ministry';
export { addDistrictRating, fetchDistrictRate } from './ratings';
