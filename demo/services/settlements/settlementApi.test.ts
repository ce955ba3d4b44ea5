import { app, retailer } from '../../testing';
import { sum } from './ledger';

const SERVICE = '/settlement/store-settlement';
const EVER = `startDate=0&endDate=${Date.now() + 1000}`;

test('every transfer adds up with its parts, and with the earnings of its orders', async () => {
  const { ask, code } = await retailer();
  const { body } = await ask('GET', `${SERVICE}/settled/${code}?${EVER}&limit=500`);
  expect(body.count).toBeGreaterThan(10);
  const earnings: number[] = [];
  for (const { id, settledAmount, digitalPayment, kirovoDiscount, transferFees, platformFee } of body.data) {
    expect(sum([digitalPayment, kirovoDiscount, -transferFees, -platformFee.finalValueAndGst])).toBe(
      settledAmount,
    );
    for (const { orderId } of (await ask('GET', `${SERVICE}/settled/details/${code}?id=${id}`)).body.data) {
      const order = (await ask('GET', `/order/${orderId}/retailer/details`)).body.data;
      expect(order.settlementId).toBe(id);
      earnings.push(order.payment.totalEarning);
    }
  }
  expect(sum(earnings)).toBe(body.totalSettledAmount);
});

test("a statement is a PDF file with the period's total", async () => {
  const { ask, code } = await retailer();
  const { totalSettledAmount } = (await ask('GET', `${SERVICE}/settled/${code}?${EVER}`)).body;
  const { pdfLink } = (await ask('GET', `${SERVICE}/settled/pdf/${code}?${EVER}`)).body.data;
  const file = await (await app.request(pdfLink)).text();
  expect(file).toMatch(/^%PDF-/);
  expect(file).toContain(totalSettledAmount.toFixed(2));
  expect(file.slice(Number(/startxref\n(\d+)/.exec(file)?.[1]))).toMatch(/^xref/);
});

test("saving and resetting a bank account leave the papers' status alone", async () => {
  const { ask, code } = await retailer();
  const change = async (patch: object) => (await ask('PATCH', `/homedelivery/v1/store/${code}`, patch)).body;
  expect(await change({ kyc: { panNumber: 'ABCDE1234F' }, bank: { status: 'PENDING' } })).toMatchObject({
    account: { bankAccountStatus: 'PENDING' },
    kyc: { status: 'COMPLETED' },
  });
  expect(await change({ bank: { status: 'RESET', keys: ['panNumber', 'accountNumber'] } })).toMatchObject({
    account: { bankAccountStatus: '', accountNumber: '', ifscCode: 'HDFC0000123' },
    kyc: { status: 'COMPLETED', panNumber: '' },
  });
});
