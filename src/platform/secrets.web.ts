import type { Secrets } from './secrets';

// A browser has no keystore, so here the tokens lie in its plain storage.
export const secrets: Secrets = {
  read: async (key) => localStorage.getItem(key),
  write: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
};
