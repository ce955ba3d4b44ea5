import type { Service } from '../service';
import { customerApi } from './customerApi';
import { remoteSettings } from './freeSms';
import { freeSmsApi } from './freeSmsApi';

export const customers: Service = {
  api: [customerApi, freeSmsApi],
  remoteSettings,
};
