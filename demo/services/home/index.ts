import type { Service } from '../service';
import { homeApi } from './homeApi';
import { stickers } from './stickers';

export const home: Service = {
  api: [homeApi],
  pages: [stickers],
};
