/*
 * Holds the range of sweets, snacks and dairy as plain data in the same nesting of category,
 * sub-category and shelf, for libraryFrom to turn into products.
 */
import type { Table } from './table';

/**
 * The first pack of a row sets the product's own size and price, whatever its size: '500g 520,
 * 250g 270' makes a 500 g product at 520 with the 250 g pack as a further variant. No shelf here
 * sets isLoose, so the packs count as having an MRP and the brands get their own shades.
 */
export const sweets: Table = {
  Mithai: {
    'Barfi & Laddu': {
      brands: ['Halwaiji', 'Mithasa'],
      rows: [
        ['Kaju Katli', 'box', 'b0a58f', '500g 520, 250g 270'],
        ['Motichoor Laddu', 'box', 'f39c12', '500g 260'],
        ['Mysore Pak', 'box', 'e0a526', '250g 190'],
        ['Kesar Pedha', 'box', 'e8b04a', '250g 180, 500g 350'],
      ],
    },
    'In Syrup': {
      brands: ['Halwaiji', 'Mithasa'],
      rows: [
        ['Gulab Jamun', 'tin', '8b3a0e', '1kg 280'],
        ['Kesar Jalebi', 'tub', 'f0832b', '250g 110'],
      ],
    },
  },
  Namkeen: {
    Farsan: {
      brands: ['Farsanwadi', 'Chatpatlal'],
      rows: [
        ['Farsan Mix', 'pouch', 'd35400', '400g 130'],
        ['Bhavnagari Gathiya', 'pouch', 'e0b23a', '250g 80'],
      ],
    },
    'Khakhra & Wafers': {
      brands: ['Farsanwadi', 'Kurkut'],
      rows: [
        ['Methi Khakhra', 'box', '7c9a3d', '200g 80'],
        ['Banana Wafers', 'pouch', 'f1c40f', '200g 90'],
      ],
    },
  },
  Dairy: {
    'Milk Sweets': {
      brands: ['Gaurasa', 'Gothaghar'],
      rows: [
        ['Shrikhand Elaichi', 'tub', 'f4d03f', '500g 190'],
        ['Fresh Mawa', 'box', 'd7c29e', '500g 240'],
        ['Basundi', 'tub', 'e8c88a', '250ml 110, 500ml 210'],
      ],
    },
    'Cool Drinks': {
      brands: ['Gaurasa', 'Gothaghar'],
      rows: [
        ['Masala Chaas', 'bottle', '9ccc65', '200ml 20'],
        ['Kesar Milk', 'bottle', 'f0b429', '200ml 35'],
      ],
    },
  },
};
