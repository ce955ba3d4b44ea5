/** The kinds of shop that the marketplace takes, each with the smallest order that it suggests. */
export const storeTypes = [
  { id: 1, displayName: 'KIRANA & GROCERY', movSuggested: 250, colour: 'c98b3b' },
  { id: 2, displayName: 'FRUITS & VEGETABLES', movSuggested: 150, colour: '3a8f3a' },
  { id: 3, displayName: 'DAIRY & BAKERY', movSuggested: 120, colour: '2f80ed' },
  { id: 5, displayName: 'SWEETS & FARSAN', movSuggested: 200, colour: 'f39c12' },
  { id: 50, displayName: 'PHARMACIES', movSuggested: 300, colour: '1f8a70' },
  { id: 7, displayName: 'STATIONERY & BOOKS', movSuggested: 200, colour: '5b7db1' },
  { id: 8, displayName: 'PET SUPPLIES', movSuggested: 350, colour: '8d6e4a' },
  { id: 9, displayName: 'MEAT & FISH', movSuggested: 300, colour: 'c0392b' },
  { id: 10, displayName: 'MOBILES & ELECTRONICS', movSuggested: 500, colour: '34495e' },
];
