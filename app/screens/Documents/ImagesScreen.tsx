import { AppLayout, FullWidthImage } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';
import { List } from '@/ui-kit';

export function ImagesScreen() {
  const { title, images } = useAppRoute<'ImagesScreen'>().params;
  return (
    <AppLayout headerText={title}>
      <List
        data={images}
        keyExtractor={(uri, index) => `${index} ${uri}`}
        renderItem={({ item, index }) => (
          <FullWidthImage key={item} position={index + 1} source={{ uri: item }} disableRounded />
        )}
      />
    </AppLayout>
  );
}
