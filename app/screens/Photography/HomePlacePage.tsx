import { LocationInput } from '@/app/components/places';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { FormLayout, toast } from '@/ui-kit';
import type { HomePlace } from './useHomePlace';

export function HomePlacePage({ title, place }: { title: string; place: HomePlace }) {
  const { goBack } = useAppNavigation();

  async function goOn() {
    // Without a map there is no place yet.
    if (await place.pin.rest()) place.setIsChosen(true);
    else toast({ type: 'error', body: strings('ad_location_unknown') });
  }
  return (
    <FormLayout
      headerText={title}
      progress={{ currentPage: 0, totalPages: 2 }}
      backText={strings('back')}
      nextText={strings('next')}
      onPrev={goBack}
      onNext={goOn}
      frameLayout
    >
      <LocationInput {...place.pin.input} containerStyle={{ flex: 1 }} />
    </FormLayout>
  );
}
