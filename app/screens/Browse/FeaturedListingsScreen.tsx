/*
 * Shows today's listings and the special offers as two tabs under one header. The tabs get no
 * props from here, so this screen only sets their titles and their order.
 */
import { AppLayout } from '@/app/components';
import { strings } from '@/app/texts';
import { colors, TarvikTabView } from '@/ui-kit';
import { SpecialOffers } from './SpecialOffers';
import { TodayListings } from './TodayListings';

export function FeaturedListingsScreen() {
  return (
    <AppLayout headerText={strings('today_ads_and_special_ads')} hideShadow backgroundColor={colors.GRAY_01}>
      <TarvikTabView
        background="white"
        items={[
          { title: strings('today_ads'), component: <TodayListings /> },
          { title: strings('special_offers'), component: <SpecialOffers /> },
        ]}
      />
    </AppLayout>
  );
}
