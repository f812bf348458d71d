import { AppLayout } from '@/app/components';
import { strings } from '@/app/texts';
import { TarvikTabView } from '@/ui-kit';
import { AljaziraCalculator } from './AljaziraCalculator';

export const AljaziraCalculatorScreen = () => (
  <AppLayout headerText={strings('aljazira')}>
    <AljaziraCalculator />
  </AppLayout>
);

/** The banks that offer loans, of which there is one so far. */
export const HomeFinanceCalculator = () => (
  <AppLayout headerText={strings('loan_financing')} hideShadow>
    <TarvikTabView items={[{ title: strings('aljazira'), component: <AljaziraCalculator /> }]} />
  </AppLayout>
);
