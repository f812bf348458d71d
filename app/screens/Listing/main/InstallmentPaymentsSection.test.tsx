import { render, screen } from '@testing-library/react-native';
import { appConfig } from '@/app/core/config';
import type { ShownListing } from '@/app/domain';
import { InstallmentPaymentsSection } from './InstallmentPaymentsSection';

const createListing = (listing: Partial<ShownListing>) => ({ id: 1, ...listing }) as ShownListing;

test('shows the total and the rounded-up installment of each payment plan', () => {
  appConfig.lang = 'en';
  const listing = createListing({ rent_period: 3, price: 0, price_2_payments: 999, price_12_payments: 1200 });
  const { rerender } = render(<InstallmentPaymentsSection listing={listing} />);
  expect(screen.getByText('999 SAR On 2 Payments')).toBeTruthy();
  expect(screen.getByText('500 SAR Each Payment')).toBeTruthy();
  expect(screen.getByText('100 SAR Every Month')).toBeTruthy();
  expect(screen.queryByText(/1 Payment|4 Payments/)).toBeNull();

  rerender(<InstallmentPaymentsSection listing={{ ...listing, rent_period: 2 }} />);
  expect(screen.toJSON()).toBeNull();
  rerender(<InstallmentPaymentsSection listing={listing} hideUnpublishedInfo />);
  expect(screen.toJSON()).toBeNull();
});
