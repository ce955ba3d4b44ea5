/** What a page reports to the app: a record, sent as JSON text. */
export type PageResult = Record<string, unknown>;

/** Null for any other message: a page's own scripts send messages too. */
export function pageResult(message: unknown): PageResult | null {
  try {
    const value = typeof message === 'string' ? JSON.parse(message) : null;
    return typeof value === 'object' && !Array.isArray(value) ? value : null;
  } catch {
    return null;
  }
}

export function isSameOrigin(address: string, other: string): boolean {
  try {
    return new URL(address).origin === new URL(other).origin;
  } catch {
    return false;
  }
}
