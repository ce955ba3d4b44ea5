import type { Service } from '../service';
import { paymentApi } from './paymentApi';

export const settlements: Service = {
  api: [paymentApi],
};
