import { AppLayout } from '@/app/components';
import { strings } from '@/app/texts';
import { TarvikTabView } from '@/ui-kit';
import { AljaziraCalculator } from './AljaziraCalculator';

export const AljaziraCalculatorScreen = () => (
  <AppLayout headerText={strings('aljazira')}>
    <AljaziraCalculator />
  </AppLayout>
);

/** Shows one tab for each bank that offers home loans. So far there is only one bank. */
export const HomeFinanceCalculator = () => (
  <AppLayout headerText={strings('loan_financing')} hideShadow>
    <TarvikTabView items={[{ title: strings('aljazira'), component: <AljaziraCalculator /> }]} />
  </AppLayout>
);
