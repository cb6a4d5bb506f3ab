/*
 * Checks the receipt form's rules one change at a time, and then the round trip from draft to form
 * values and back.
 */
import { defaultContent } from '../../content';
import { getCOVIDReceiptValidationSchema, type ReceiptValues, toReceiptValues, withReceipt } from './receiptForm';

const errors = defaultContent.EN.onlineClaimsSubmissionCovidReceipt.errorMessages;
/**
 * One brand is listed and the other is not, so both branches of the brand mapping are covered. The
 * amount becomes the text `10.50` in the form.
 */
const draft = { covidPurchaseAmount: 10.5, covidVaccineBrands: ['ClearSwab', 'Swiftcheck'] };
/**
 * The attestation starts unticked, so it is set here; otherwise it would be an error in every row.
 */
const valid = { ...toReceiptValues(draft, '2026-03-05'), isAttested: true };

test.each<[Partial<ReceiptValues>, keyof typeof errors | undefined]>([
  [{ purchaseAmount: '0.25', receiptNumber: '#12-3', salesTax: '0' }, undefined],
  [{ purchaseAmount: '' }, 'invalidCurrencyError'],
  [{ purchaseAmount: '0' }, 'invalidCurrencyError'],
  [{ purchaseAmount: '1.234' }, 'invalidCurrencyError'],
  [{ salesTax: '-1' }, 'invalidCurrencyError'],
  [{ numberOfTests: '2.5' }, 'onlyNumbersError'],
  [{ receiptNumber: 'A12' }, 'onlyNumbersError'],
  [{ testBrands: [{ covidVaccineBrand: 'Other', otherBrand: ' ' }] }, 'otherBrand'],
])('a receipt with %j gets %s', (change, message) => {
  const { error } = getCOVIDReceiptValidationSchema(defaultContent.EN).safeParse({ ...valid, ...change });
  // A row without a message expects no error at all, since `error` is then undefined.
  expect(error?.issues[0]?.message).toBe(message && errors[message]);
});

test('a receipt that is left as it was read keeps its values, also a brand that is not listed', () => {
  // The date is taken out because it comes back as a date object, which is compared by its ISO
  // date.
  const { dateOfService, ...held } = withReceipt(draft, valid);
  expect(held).toEqual({ ...draft, extractDataFlags: { covidClaim: true }, totalAmount: 10.5 });
  expect(dateOfService?.toISODate()).toBe('2026-03-05');
});
