import { updateState } from '@/core/state/actions';
import { mergeTexts } from '@/core/state/mergeTexts';
import { stateStore } from '@/core/state/store';
import { type LocalizedText, stringsTable, type TextKey } from '@/core/texts';
import { validateForm } from './validateForm';
import { validateRegex } from './validateRegex';
import type { DeliverySlab, PricedVariant } from './validationRules';

const text = (key: TextKey) => stringsTable[key];

test.each<[string, unknown, TextKey | null]>([
  ['phoneNumber', '', 'ERROR_PHONE_NUMBER_EMPTY'],
  ['phoneNumber', '98765', 'ERROR_PHONE_NUMBER_LENGTH'],
  ['phoneNumber', '98765x3210', 'ERROR_PHONE_NUMBER_VALID'],
  ['phoneNumber', 9876543210, null],
  ['whatsappNumber', '', 'ERROR_WHATSAPP_NUMBER_LENGTH'],
  ['otp', '123', 'ERROR_OTP_LENGTH'],
  ['pinCode', '４０0001', 'ERROR_PINCODE_VALID'],
  ['email', '', 'ERROR_EMAIL_VALID'],
  ['email', 'asha@localhost', 'ERROR_EMAIL_VALID'],
  ['email', 'asha@shop.in or', 'ERROR_EMAIL_VALID'],
  ['email', 'asha..k@shop.in', 'ERROR_EMAIL_VALID'],
  ['email', 'asha.k+1@shop-24.co.in', null],
  ['email', '"asha k"@[10.0.0.1]', null],
  ['category', -1, 'ERROR_CATEGORY_EMPTY'],
  ['category', 0, null],
  ['isKYCVerifiedSuccessfully', undefined, 'ERROR_VERIFY_KYC_DETAILS_FIRST'],
  ['isKYCVerifiedSuccessfully', true, null],
  ['panNumber', 'ABCDE12345', 'ERROR_PAN_NUMBER_VALID'],
  ['panNumber', 'abcde1234f', null],
  ['gstNumber', '', 'ERROR_GST_NUMBER_LENGTH'],
  ['gstNumber', '27ABCDE1234F1Z5', null],
  ['accountNumber', '12345678', 'ERROR_ACCOUNT_NUMBER_LENGTH'],
  ['accountNumber', '123456789', null],
  ['ifscCode', 'SBIN000123', 'ERROR_IFSC_CODE_VALID'],
  ['deliveryRadius', '.', 'ERROR_DELIVERY_RADIUS_EMPTY'],
  ['deliveryRadius', '0.4', 'ERROR_DELIVERY_RADIUS_LENGTH_STR'],
  ['deliveryRadius', '0.5', null],
  ['deliveryCharges', '0', 'ERROR_DELIVERY_CHARGES_EMPTY'],
  ['homeDeliveryMinAmount', '.', 'ERROR_MOV_EMPTY'],
  ['homeDeliveryMinAmount', '0', null],
  ['mrp', '.', 'ERROR_MRP_EMPTY'],
  ['mrp', '0.00', 'ERROR_MRP_EMPTY'],
  ['mrp', '12.5', null],
  ['duplicateVariant', true, 'ERROR_DUPLICATE_VARIANT_VALID'],
  ['aFieldWithoutRule', '', null],
])('%s %j: %s', (field, value, message) => {
  const errors = validateForm({ [field]: text('INVALID_RANGE') }, { [field]: value });
  expect(errors).toEqual(message ? { [field]: text(message) } : {});
});

test('errors of fields that were not checked stay, in the same record', () => {
  const errors = { otp: text('ERROR_OTP_EMPTY'), shopName: text('ERROR_SHOP_NAME_EMPTY') };
  expect(validateForm(errors, { shopName: 'Asha Stores' })).toBe(errors);
  expect(errors).toEqual({ otp: text('ERROR_OTP_EMPTY') });
});

const empty = text('ERROR_DELIVERY_RADIUS_EMPTY');
const range = text('INVALID_RANGE');
const fee = text('ERROR_DELIVERY_FEE_EMPTY');

test.each<[string, [string, string?][], object | undefined]>([
  ['a single empty slab', [['']], { 1: { radius: empty } }],
  ['no farther than the first', [['2'], ['2', '20']], { 2: { radius: range } }],
  ['a farther one without its fee', [['2'], ['5', '']], { 2: { amount: fee } }],
  ['no farther than the last', [['2'], ['5', '20'], ['4', '0']], { 3: { radius: range, amount: fee } }],
  ['an empty one between', [['2'], ['', '20'], ['5', '30']], { 2: { radius: range } }],
  ['a lone point is as empty', [['.'], ['5', '.']], { 1: { radius: empty }, 2: { amount: fee } }],
  ['slabs in order', [['2'], ['5', '20'], ['10.5', '30']], undefined],
])('delivery slabs: %s', (_case, typed, expected) => {
  const deliveryRadii = typed.map(
    ([radius, amount], index): DeliverySlab => ({ id: index + 1, radius, amount }),
  );
  expect(validateForm({}, { deliveryRadii })).toEqual(expected ? { deliveryRadii: expected } : {});
});

test('each variant tells the first thing that is wrong with its prices', () => {
  const libraryVariants: PricedVariant[] = [
    { id: 'a', mrp: '', sellingPrice: '' },
    { id: 'b', mrp: '100', sellingPrice: '.' },
    { id: 'c', mrp: '100', sellingPrice: '120' },
    { id: 'd', mrp: '100', sellingPrice: '100' },
  ];
  expect(validateForm({}, { libraryVariants })).toEqual({
    libraryVariants: {
      a: text('ERROR_MRP_EMPTY'),
      b: text('ERROR_SELLING_PRICE_EMPTY'),
      c: text('ERROR_SP_GREATER_THAN_MRP_VALID'),
    },
  });
});

test('texts of the server take effect at once, and a missing one never lets a failure pass', () => {
  const { ERROR_SHOP_NAME_EMPTY, ...others } = stringsTable;
  const Strings = mergeTexts(others, { ERROR_OTP_EMPTY: { en: 'Type the code' } });
  stateStore.dispatch(updateState({ Strings }));
  const { otp, shopName } = validateForm({}, { otp: '', shopName: '' }) as Record<string, LocalizedText>;
  expect([otp?.en, otp?.hi]).toEqual(['Type the code', text('ERROR_OTP_EMPTY').hi]);
  expect(shopName).toBe(ERROR_SHOP_NAME_EMPTY);
});

test.each([
  ['phoneNumber', ['', '98765'], ['98-', '९', '1.5']],
  ['panNumber', ['ABCDE1234F'], ['AB CD']],
  ['panHolderNumber', ['Asha'], ['Asha1']],
  ['deliveryRadius', ['123', '12.', '1.2', '.'], ['1234', '1.25']],
  ['mrp', ['1234567.89', '.5'], ['12345678', '1.234', '1,5']],
  ['unit', ['', '1', '10'], ['0', '05']],
  ['shopName', ['Asha & Sons №1'], []],
])('%s takes %j and refuses %j while typing', (field, taken, refused) => {
  for (const typed of taken) expect([typed, validateRegex(field, typed)]).toEqual([typed, true]);
  for (const typed of refused) expect([typed, validateRegex(field, typed)]).toEqual([typed, false]);
});
