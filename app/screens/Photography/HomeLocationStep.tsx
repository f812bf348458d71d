import { LocationInput } from '@/app/components/places';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { FormLayout, toast } from '@/ui-kit';
import type { HomeLocation } from './usePhotographyLocationPicker';

export function HomeLocationStep({ title, homeLocation }: { title: string; homeLocation: HomeLocation }) {
  const { goBack } = useAppNavigation();

  async function confirmLocation() {
    // There is no location until the map has loaded.
    if (await homeLocation.pin.getSettledRegion()) homeLocation.setIsChosen(true);
    else toast({ type: 'error', body: strings('ad_location_unknown') });
  }
  return (
    <FormLayout
      headerText={title}
      progress={{ currentPage: 0, totalPages: 2 }}
      backText={strings('back')}
      nextText={strings('next')}
      onPrev={goBack}
      onNext={confirmLocation}
      frameLayout
    >
      <LocationInput {...homeLocation.pin.input} containerStyle={{ flex: 1 }} />
    </FormLayout>
  );
}
