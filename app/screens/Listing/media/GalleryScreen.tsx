import { useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { AppLayout } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';
import { getTourUrl } from '@/app/domain';
import { strings } from '@/app/texts';
import { type TabViewHandle, TarvikTabView } from '@/ui-kit';
import { GalleryImages } from './GalleryImages';
import { ListingVideo } from './ListingVideo';
import { VirtualTour } from './VirtualTour';

const VIDEO_HEIGHT = 480;

export function GalleryScreen() {
  const { listing, showVideoOnOpen } = useAppRoute<'GalleryScreen'>().params;
  const tabs = useRef<TabViewHandle>(null);
  const video = listing.videos?.[0];
  const tourUrl = getTourUrl(listing.virtual_tour_link);

  useEffect(() => {
    tabs.current?.jumpToIndex(showVideoOnOpen ? 1 : 0);
  }, [showVideoOnOpen]);

  const items = [{ title: strings('images'), component: <GalleryImages listing={listing} /> }];
  if (video) {
    items.push({
      title: strings('videos'),
      component: (
        <ScrollView>
          <ListingVideo
            listing={listing}
            video={{ uri: video.video, thumbnail: video.thumbnail }}
            height={VIDEO_HEIGHT}
          />
        </ScrollView>
      ),
    });
  }
  if (tourUrl) items.push({ title: strings('virtual_tour'), component: <VirtualTour url={tourUrl} /> });

  return (
    <AppLayout headerText={strings('listing_media')}>
      <TarvikTabView ref={tabs} items={items} />
    </AppLayout>
  );
}
