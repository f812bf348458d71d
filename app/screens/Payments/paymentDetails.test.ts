import { buildPackagePaymentDetails } from './paymentDetails';

test.each([
  [{ sub_pkg_type: 7, type_id: 3, value: 100 }, {}, 100, '{"type":7}'],
  [{ type_id: 3, value: 100, new_value: 0 }, { listing: { id: 0 } }, 0, '{"type":3}'],
  [
    { type_id: 41, value: 350.5, new_value: null, other: { start_date: 5, listing_id: 9 } },
    { listing: { id: 8 } },
    350.5,
    '{"type":41,"listing_id":9,"start_date":5}',
  ],
])('builds the payment request for %j', (pkg, options, value, payload) => {
  const details = buildPackagePaymentDetails(pkg, options);
  expect(details.value).toBe(value);
  expect(JSON.stringify(details.payload)).toBe(payload);
});
