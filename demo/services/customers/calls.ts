import * as customerApi from '@/core/api/customerApi';
import * as freeSmsApi from '@/core/api/freeSmsApi';
import type { Calls } from '../../testing';

export const modules = [customerApi, freeSmsApi];

export const calls: Calls = async (call, { code: storeId }) => {
  const phoneNumber = '8123456780';
  await call(customerApi.customers, 'POST', { name: 'Asha', phoneNumber });
  const { results } = await call(customerApi.customers, 'GET', undefined, { offset: 0, limit: 20 });
  await call(customerApi.importCustomers, 'POST', { details: [{ name: 'Ravi', phoneNumber: '8123456781' }] });
  const [{ key }] = (await call(customerApi.getCustomerTypes, 'GET')).data;
  await call(customerApi.storeCustomers, 'GET', { customerType: key, storeId, page: 1, limit: 10 });
  await call(customerApi.getCustomerDetails, 'GET', { storeId, phoneNumber: Number(phoneNumber) });
  await call(customerApi.customerMessageNote, 'PATCH', { phoneNumber, messageNote: 'Pays on Fridays' });
  const [{ id: templateId }] = (await call(customerApi.getWATemplates, 'GET', {}, { storeId })).data;
  await call(customerApi.sendWATemplates, 'GET', { phoneNumber, templateId, storeId });

  const [sms] = (await call(freeSmsApi.getTemplates)).data;
  await call(freeSmsApi.sendSms, { id: sms.id, contactIds: [results[0].id] });
  const [{ id }] = (await call(freeSmsApi.getPastMsgs)).data;
  await call(freeSmsApi.getPastMsgsDetails, { id });
  await call(freeSmsApi.sendAgain, { id });
  await call(freeSmsApi.checkIsNewRetailer);
};
