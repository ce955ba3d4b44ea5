import type { Service } from '../service';

/** How the shop sells. The app asks nothing of it yet. */
export const analytics: Service = { api: [] };
