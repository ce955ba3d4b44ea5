/** Short labels for the server's units. A unit that isn't listed is shown as it is. */
export const unitsMap: Partial<Record<string, string>> = {
  GMs: 'g',
  G: 'g',
  KGs: 'kg',
  KG: 'kg',
  ML: 'ml',
  L: 'L',
  LTRs: 'L',
  CMS: 'cm',
  Inch: 'in',
  Mtrs: 'm',
  Feet: 'ft',
  Units: 'itm',
  packet: 'pkt',
  bottle: 'btl',
  carton: 'crtn',
  canister: 'cnstr',
  '': '',
};

export interface Unit {
  displayName: string;
  shortName: string;
  /** The value that a product stores as its unit. */
  id: string;
}

export interface UomGroup {
  id: number;
  displayName: string;
  shortName: string;
  range: Unit[];
}

/** The units for custom products. */
export const uomGroups: UomGroup[] = [
  {
    id: 0,
    displayName: 'Weight (Kg/g)',
    shortName: 'Kg/g',
    range: [
      { displayName: 'Kilogram (Kg)', shortName: 'Kg', id: 'KGs' },
      { displayName: 'Gram (g)', shortName: 'g', id: 'GMs' },
    ],
  },
  {
    id: 1,
    displayName: 'Length (m/cm)',
    shortName: 'm/cm',
    range: [
      { displayName: 'Meter (m)', shortName: 'm', id: 'Mtrs' },
      { displayName: 'Centimeter (cm)', shortName: 'cm', id: 'CMS' },
    ],
  },
  {
    id: 2,
    displayName: 'Length (foot/inch)',
    shortName: 'foot/inch',
    range: [
      { displayName: 'Foot (foot)', shortName: 'Foot', id: 'Foot' },
      { displayName: 'Inch (inch)', shortName: 'Inch', id: 'Inch' },
    ],
  },
  {
    id: 3,
    displayName: 'Volume (l/ml)',
    shortName: 'l/ml',
    range: [
      { displayName: 'Litre (l)', shortName: 'L', id: 'L' },
      { displayName: 'Millilitre (ml)', shortName: 'ml', id: 'ML' },
    ],
  },
  {
    id: 4,
    displayName: 'Item',
    shortName: 'Item',
    range: [
      { displayName: 'Item (itm)', shortName: 'itm', id: 'Units' },
      { displayName: 'Packet (pkt)', shortName: 'pkt', id: 'packet' },
      { displayName: 'Bottle (btl)', shortName: 'btl', id: 'bottle' },
      { displayName: 'Carton (crtn)', shortName: 'crtn', id: 'carton' },
      { displayName: 'Canister (cnstr)', shortName: 'cnstr', id: 'canister' },
    ],
  },
];
