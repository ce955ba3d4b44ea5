import type { Service } from '../service';
import { storyApi } from './storyApi';

export const stories: Service = {
  api: [storyApi],
};
