/** The result that a web page reports to the app, sent as JSON. */
export type PageResult = Record<string, unknown>;

/** Returns null for other messages, which scripts on the page may send too. */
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
