import * as homeApi from '@/core/api/homeApi';
import type { Calls } from '../../testing';

export const calls: Calls = async (call) => {
  await call(
    homeApi.stories,
    'PATCH',
    { like: true },
    (await call(homeApi.stories, 'GET')).results[0].id,
    'hi',
  );
};
