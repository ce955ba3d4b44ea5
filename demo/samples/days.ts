export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

export const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();
export const daysAgo = (days: number) => inDays(-days);
