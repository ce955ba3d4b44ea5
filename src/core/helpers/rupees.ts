/** An amount as the server sent it. One that the server left out counts as 0. */
export const rupees = (amount?: number | null) => `₹${amount ?? 0}`;
