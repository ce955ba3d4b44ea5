/** Formats an amount as the server sent it. A missing amount counts as 0. */
export const rupees = (amount?: number | null) => `₹${amount ?? 0}`;
