import type { Service } from '../service';
import { cardApi } from './cardApi';

export const promote: Service = {
  api: [cardApi],
};
