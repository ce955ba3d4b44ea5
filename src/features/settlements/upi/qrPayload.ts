/** The UPI id in the text of a payment QR code, still URL-encoded. Null for a text without a query string. */
export function qrPayload(scanned: string): { vpa?: string } | null {
  const query = scanned.split('?')[1];
  if (query === undefined) return null;
  const pairs = query.split('&').map((piece) => piece.split('='));
  return { vpa: pairs.filter(([key]) => key === 'pa').at(-1)?.[1] };
}
