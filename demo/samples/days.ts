const DAY_MS = 24 * 60 * 60_000;

export const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();
export const daysAgo = (days: number) => inDays(-days);
