import type { Secrets } from './secrets';

// A browser has no keystore, so the tokens are in plain storage here.
export const secrets: Secrets = {
  read: async (key) => localStorage.getItem(key),
  write: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
};
