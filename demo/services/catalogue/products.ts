import { type Pack, pictureOf } from '../../outside/pictures/pictureOf';
import { nextProductId } from '../../worlds/numbers';

/** A product of a shop, or of the marketplace's library, which every shop can take products from. */
export interface Product {
  /** The shop's own id of the product. */
  id: number;
  libraryProductId: number;
  displayName: string;
  imageUrl: string;
  primaryCategory: string;
  primaryCategoryId: string;
  unit: number;
  uom: string;
  mrp: number;
  mrpApplicable: boolean;
  sellingPrice: number;
  inStock: boolean;
  status: 'PENDING' | 'ARCHIVED';
  isCustomProduct: boolean;
  /** Every pack of the product, this one among them; empty when there is only this one. */
  variants: ProductVariant[];
}

export type ProductVariant = Pick<
  Product,
  'id' | 'unit' | 'uom' | 'mrp' | 'mrpApplicable' | 'sellingPrice' | 'inStock'
>;

export type ShopKind = 'grocery' | 'pharmacy' | 'sweets';

/** Name, picture, colour, then the packs: size, unit, MRP, selling price. */
type Row = [name: string, pack: Pack, colour: string, ...packs: [number, string, number, number][]];

const GROCERY: Record<string, Row[]> = {
  'Atta, Rice & Dal': [
    ['Sharbati Wheat Atta', 'sack', 'c98b3b', [5, 'KGs', 285, 262], [10, 'KGs', 545, 499]],
    ['Sona Masoori Rice', 'sack', '4c7a34', [5, 'KGs', 410, 375], [1, 'KGs', 88, 80]],
    ['Basmati Rice Daily', 'sack', '2d6a8e', [1, 'KGs', 145, 129]],
    ['Toor Dal', 'pouch', 'e0a526', [1, 'KGs', 189, 172], [500, 'GMs', 98, 90]],
    ['Moong Dal', 'pouch', 'b7a12c', [500, 'GMs', 84, 78]],
    ['Chana Dal', 'pouch', 'd9862b', [1, 'KGs', 112, 99]],
    ['Kabuli Chana', 'pouch', 'caa472', [500, 'GMs', 92, 85]],
    ['Thick Poha', 'pouch', '8a9a5b', [500, 'GMs', 45, 40]],
    ['Fine Sooji', 'pouch', 'a8a27c', [500, 'GMs', 38, 35]],
    ['Besan', 'pouch', 'e3b23c', [500, 'GMs', 68, 62]],
    ['Crystal Sugar', 'pouch', '6a9fb5', [1, 'KGs', 52, 47]],
    ['Kolhapuri Jaggery', 'box', '8d5524', [500, 'GMs', 60, 55]],
  ],
  'Oil, Ghee & Masala': [
    ['Groundnut Oil', 'bottle', 'd99a1c', [1, 'L', 215, 198]],
    ['Sunflower Oil', 'pouch', 'f0b429', [1, 'L', 158, 142]],
    ['Cow Ghee', 'jar', 'f2c14e', [500, 'ML', 345, 325]],
    ['Turmeric Powder', 'pouch', 'e09f1f', [100, 'GMs', 34, 30]],
    ['Red Chilli Powder', 'pouch', 'c0392b', [200, 'GMs', 96, 88]],
    ['Garam Masala', 'box', '7b3f00', [100, 'GMs', 82, 76]],
    ['Mustard Seeds', 'pouch', '5d4037', [100, 'GMs', 22, 20]],
    ['Jeera Whole', 'pouch', '8d6e4a', [100, 'GMs', 65, 58]],
    ['Iodised Salt', 'pouch', '3f88c5', [1, 'KGs', 28, 27]],
    ['Mango Pickle', 'jar', 'b5541c', [400, 'GMs', 120, 108]],
  ],
  'Biscuits & Snacks': [
    ['Glucose Biscuits', 'box', 'e8b04a', [250, 'GMs', 30, 30]],
    ['Butter Cookies', 'box', '9c5a3c', [200, 'GMs', 45, 42]],
    ['Marie Biscuits', 'box', 'c0504d', [300, 'GMs', 40, 38]],
    ['Masala Noodles', 'pouch', 'f4c20d', [280, 'GMs', 56, 54]],
    ['Bhakarwadi', 'pouch', 'b5651d', [250, 'GMs', 95, 90]],
    ['Potato Chips Salted', 'pouch', '2e9e5b', [52, 'GMs', 20, 20]],
    ['Aloo Bhujia', 'pouch', 'd35400', [400, 'GMs', 110, 102]],
    ['Roasted Peanuts', 'pouch', '9b6b43', [200, 'GMs', 50, 46]],
  ],
  'Tea, Coffee & Drinks': [
    ['Assam Tea', 'box', '7a1f1f', [500, 'GMs', 290, 268], [250, 'GMs', 150, 140]],
    ['Instant Coffee', 'jar', '4b2e1e', [50, 'GMs', 175, 165]],
    ['Mango Drink', 'bottle', 'f39c12', [600, 'ML', 40, 38]],
    ['Soda Water', 'bottle', '5dade2', [750, 'ML', 20, 20]],
    ['Rose Sharbat', 'bottle', 'c2185b', [750, 'ML', 165, 150]],
  ],
  'Dairy & Bread': [
    ['Toned Milk', 'pouch', '2f80ed', [500, 'ML', 28, 28]],
    ['Fresh Curd', 'jar', '81b5e8', [400, 'GMs', 35, 35]],
    ['Malai Paneer', 'box', '7fb77e', [200, 'GMs', 90, 85]],
    ['Salted Butter', 'box', 'f4d03f', [100, 'GMs', 60, 58]],
    ['Brown Bread', 'loaf', 'a9713c', [400, 'GMs', 50, 48]],
    ['Ladi Pav', 'loaf', 'd8a25e', [6, 'Units', 25, 24]],
  ],
  'Fruits & Vegetables': [
    ['Onion', 'fruit', 'b5426b', [1, 'KGs', 40, 34]],
    ['Potato', 'fruit', 'c19a5b', [1, 'KGs', 36, 30]],
    ['Tomato', 'fruit', 'd63a2f', [500, 'GMs', 24, 20]],
    ['Banana Robusta', 'fruit', 'f1c40f', [6, 'Units', 42, 38]],
    ['Nagpur Orange', 'fruit', 'f0832b', [1, 'KGs', 110, 95]],
    ['Fresh Coriander', 'leaf', '3a8f3a', [1, 'packet', 15, 12]],
    ['Spinach Bunch', 'leaf', '2e7d32', [1, 'packet', 25, 20]],
    ['Lemon', 'fruit', 'd4d02a', [4, 'Units', 20, 18]],
  ],
  'Home & Cleaning': [
    ['Detergent Powder', 'pouch', '1f6fb2', [1, 'KGs', 135, 122]],
    ['Dishwash Bar', 'box', '3aa655', [300, 'GMs', 30, 29]],
    ['Floor Cleaner Citrus', 'bottle', '9acd32', [1, 'L', 199, 179]],
    ['Agarbatti Mogra', 'box', '8e44ad', [100, 'GMs', 65, 60]],
    ['Matchbox Pack', 'box', 'd64541', [10, 'Units', 20, 20]],
  ],
  'Personal Care': [
    ['Neem Soap', 'box', '4f9d4f', [125, 'GMs', 44, 41]],
    ['Coconut Hair Oil', 'bottle', '2b7bba', [200, 'ML', 98, 92]],
    ['Clove Toothpaste', 'tube', 'c0392b', [150, 'GMs', 99, 89]],
    ['Shikakai Shampoo', 'bottle', '5b3a29', [180, 'ML', 145, 132]],
  ],
};

const PHARMACY: Record<string, Row[]> = {
  'Fever & Pain': [
    ['Paracetamol 650 Tablets', 'strip', '3f88c5', [15, 'Units', 34, 31]],
    ['Ibuprofen 400 Tablets', 'strip', 'd35400', [15, 'Units', 21, 19]],
    ['Pain Relief Spray', 'bottle', '1f8a70', [55, 'GMs', 189, 172]],
    ['Pain Balm', 'jar', '2e9e5b', [25, 'GMs', 95, 90]],
  ],
  'Cough & Cold': [
    ['Honey Cough Syrup', 'bottle', 'b5651d', [100, 'ML', 118, 106]],
    ['Cetirizine 10 Tablets', 'strip', '8e44ad', [10, 'Units', 19, 17]],
    ['Steam Inhaler Capsules', 'box', '16a085', [10, 'Units', 85, 78]],
  ],
  'Diabetes & Heart': [
    ['Metformin 500 Tablets', 'strip', '2d6a8e', [20, 'Units', 42, 37]],
    ['Amlodipine 5 Tablets', 'strip', 'c0392b', [15, 'Units', 39, 35]],
    ['Glucose Test Strips', 'box', '1f6fb2', [50, 'Units', 950, 825]],
  ],
  'Stomach Care': [
    ['Antacid Gel Mint', 'bottle', 'e91e63', [170, 'ML', 129, 118]],
    ['Electrolyte Powder Orange', 'pouch', 'f0832b', [21, 'GMs', 22, 21]],
    ['Isabgol Husk', 'box', '8a9a5b', [100, 'GMs', 155, 142]],
  ],
  'Baby & Mother': [
    ['Baby Diapers M', 'pouch', '5dade2', [20, 'Units', 299, 259], [50, 'Units', 699, 599]],
    ['Baby Wipes', 'pouch', '81b5e8', [72, 'Units', 175, 149]],
    ['Baby Cereal Wheat Apple', 'box', 'd64541', [300, 'GMs', 265, 255]],
  ],
  'First Aid & Care': [
    ['Cotton Roll', 'pouch', '90a4ae', [100, 'GMs', 60, 54]],
    ['Antiseptic Liquid', 'bottle', '6d4c41', [250, 'ML', 138, 128]],
    ['Adhesive Bandages', 'box', 'c19a5b', [20, 'Units', 40, 38]],
    ['Digital Thermometer', 'box', '00897b', [1, 'Units', 250, 199]],
    ['Hand Sanitizer', 'bottle', '42a5f5', [200, 'ML', 100, 85]],
  ],
};

const SWEETS: Record<string, Row[]> = {
  Mithai: [
    ['Kaju Katli', 'box', 'b0a58f', [500, 'GMs', 520, 490], [250, 'GMs', 270, 250]],
    ['Motichoor Laddu', 'box', 'f39c12', [500, 'GMs', 260, 240]],
    ['Gulab Jamun', 'jar', '8b3a0e', [1, 'KGs', 280, 260]],
    ['Mysore Pak', 'box', 'e0a526', [250, 'GMs', 190, 175]],
  ],
  Namkeen: [
    ['Farsan Mix', 'pouch', 'd35400', [400, 'GMs', 130, 120]],
    ['Methi Khakhra', 'box', '7c9a3d', [200, 'GMs', 80, 75]],
    ['Banana Wafers', 'pouch', 'f1c40f', [200, 'GMs', 90, 85]],
  ],
  Dairy: [
    ['Shrikhand Elaichi', 'jar', 'f4d03f', [500, 'GMs', 190, 175]],
    ['Fresh Mawa', 'box', 'd7c29e', [500, 'GMs', 240, 225]],
    ['Masala Chaas', 'bottle', '9ccc65', [200, 'ML', 20, 20]],
  ],
};

const TABLES: Record<ShopKind, Record<string, Row[]>> = {
  grocery: GROCERY,
  pharmacy: PHARMACY,
  sweets: SWEETS,
};

export const categoryId = (name: string) => name.toLowerCase().replace(/[^a-z]+/g, '-');

/** The library knows a product by the same number in every run. */
const libraryIds = new Map<string, number>();
for (const table of Object.values(TABLES)) {
  for (const [name] of Object.values(table).flat()) libraryIds.set(name, 70_001 + libraryIds.size);
}

/** All products that the library holds for a kind of shop, each time under new ids, as for a new shop. */
export function libraryOf(kind: ShopKind): Product[] {
  return Object.entries(TABLES[kind]).flatMap(([primaryCategory, rows]) =>
    rows.map(([displayName, pack, colour, ...packs]) => {
      const variants = packs.map(([unit, uom, mrp, sellingPrice]) => ({
        id: nextProductId(),
        unit,
        uom,
        mrp,
        mrpApplicable: true,
        sellingPrice,
        inStock: true,
      }));
      return {
        ...(variants[0] as ProductVariant),
        libraryProductId: libraryIds.get(displayName) as number,
        displayName,
        imageUrl: pictureOf(pack, colour, displayName),
        primaryCategory,
        primaryCategoryId: categoryId(primaryCategory),
        status: 'PENDING' as const,
        isCustomProduct: false,
        variants: variants.length > 1 ? variants : [],
      };
    }),
  );
}

/** What a sample shop sells: not everything that the library has, and some of it has just run out. */
export const sampleStock = (kind: ShopKind): Product[] =>
  libraryOf(kind)
    .filter((_, index) => index % 10 !== 9)
    .map((product, index) => ({ ...product, inStock: index % 13 !== 9 }));

const UNIT_LABELS: Record<string, string> = {
  GMs: 'g',
  KGs: 'kg',
  ML: 'ml',
  L: 'L',
  Units: 'pcs',
  packet: 'pkt',
};

/** The unit as orders write it. */
export const unitLabel = (uom: string) => UNIT_LABELS[uom] ?? uom;
