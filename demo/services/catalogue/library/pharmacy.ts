/*
 * Holds the pharmacy range as plain data, nested as category, then sub-category, then a shelf with
 * its brands and rows. It computes nothing itself. For a table of this shape, libraryFrom in
 * products.ts walks the nesting, and packsFrom parses the last text of each row into packs. Each
 * row becomes one product without a brand plus one for each brand of its shelf, so a row here with
 * two brands yields three products. The order of the entries matters, because library ids are
 * handed out one after the other while a table is read.
 */
import type { Table } from './table';

/**
 * Each pack text must be a whole number, a unit label known to UNIT_LABELS, a space and a whole
 * price, with a comma and a space between packs; otherwise packsFrom throws while products.ts
 * loads. For '30g 125, 50g 185' the plain product has MRPs of 125 and 185, the first brand (factor
 * 1.12) 140 and 207, and the second (1.25) 156 and 231. The first pack also gives the product its
 * own size and price. Colours are written without '#', which productFrom adds. A row inserted in
 * the middle shifts the library ids of the packs read after it.
 */
export const pharmacy: Table = {
  'Fever & Pain': {
    'Tablets for Fever': {
      brands: ['Arogyam', 'Nirogika'],
      rows: [
        ['Paracetamol 650 Tablets', 'strip', '3f88c5', '15pcs 34'],
        ['Ibuprofen 400 Tablets', 'strip', 'd35400', '15pcs 21'],
        ['Paracetamol Syrup', 'bottle', 'e57398', '60ml 42'],
      ],
    },
    'Balms & Sprays': {
      brands: ['Raahatika', 'Vaidyaghar'],
      rows: [
        ['Pain Relief Spray', 'spray', '1f8a70', '55g 189'],
        ['Pain Balm', 'jar', '2e9e5b', '25g 95'],
        ['Pain Relief Gel', 'tube', 'e2723b', '30g 125, 50g 185'],
      ],
    },
  },
  'Cough & Cold': {
    'Syrups & Lozenges': {
      brands: ['Vaidyaghar', 'Raahatika'],
      rows: [
        ['Honey Cough Syrup', 'bottle', 'b5651d', '100ml 118'],
        ['Ginger Lozenges', 'strip', 'd9a520', '8pcs 32'],
      ],
    },
    'Cold & Allergy': {
      brands: ['Arogyam', 'Nirogika'],
      rows: [
        ['Cetirizine 10 Tablets', 'strip', '8e44ad', '10pcs 19'],
        ['Steam Inhaler Capsules', 'box', '16a085', '10pcs 85'],
        ['Saline Nasal Spray', 'spray', '42a5f5', '20ml 58'],
      ],
    },
  },
  'Diabetes & Heart': {
    'Daily Medicines': {
      brands: ['Arogyam', 'Nirogika'],
      rows: [
        ['Metformin 500 Tablets', 'strip', '2d6a8e', '20pcs 42'],
        ['Amlodipine 5 Tablets', 'strip', 'c0392b', '15pcs 39'],
        ['Atorvastatin 10 Tablets', 'strip', '7b4ba0', '15pcs 82'],
      ],
    },
    'Testing at Home': {
      brands: ['Maapika', 'Nirogika'],
      rows: [
        ['Glucose Test Strips', 'box', '1f6fb2', '50pcs 950'],
        ['Blood Pressure Monitor', 'box', '37474f', '1pcs 1980'],
        ['Digital Thermometer', 'box', '00897b', '1pcs 250'],
      ],
    },
  },
  'Stomach Care': {
    'Acidity & Digestion': {
      brands: ['Vaidyaghar', 'Raahatika'],
      rows: [
        ['Antacid Gel Mint', 'bottle', 'e91e63', '170ml 129'],
        ['Isabgol Husk', 'box', '8a9a5b', '100g 155'],
        ['Digestive Churan', 'jar', '8d5524', '100g 70'],
      ],
    },
    Rehydration: {
      brands: ['Arogyam', 'Nirogika'],
      rows: [
        ['Electrolyte Powder Orange', 'pouch', 'f0832b', '21g 22'],
        ['Electrolyte Drink Apple', 'carton', '6bab4a', '200ml 35'],
      ],
    },
  },
  'Baby & Mother': {
    'Diapers & Wipes': {
      brands: ['Nanhemun', 'Palna'],
      rows: [
        ['Baby Diapers M', 'pouch', '5dade2', '20pcs 299, 50pcs 699'],
        ['Baby Wipes', 'pouch', '81b5e8', '72pcs 175'],
        ['Nappy Rash Cream', 'tube', '9b8ad0', '50g 145'],
      ],
    },
    'Baby Food': {
      brands: ['Nanhemun', 'Balvardhak'],
      rows: [
        ['Baby Cereal Wheat Apple', 'box', 'd64541', '300g 265'],
        ['Gripe Water', 'bottle', '3fb0b8', '130ml 68'],
      ],
    },
  },
  'First Aid & Care': {
    Wounds: {
      brands: ['Marhampatti', 'Raahatika'],
      rows: [
        ['Cotton Roll', 'roll', '90a4ae', '100g 60'],
        ['Antiseptic Liquid', 'bottle', '6d4c41', '250ml 138'],
        ['Adhesive Bandages', 'box', 'c19a5b', '20pcs 40'],
        ['Crepe Bandage', 'roll', 'd9a877', '1pcs 165'],
      ],
    },
    Hygiene: {
      brands: ['Marhampatti', 'Taazgi'],
      rows: [
        ['Hand Sanitizer', 'bottle', '42a5f5', '200ml 100'],
        ['Face Masks', 'box', '5dade2', '10pcs 50, 50pcs 200'],
      ],
    },
  },
  'Vitamins & Tonics': {
    Vitamins: {
      brands: ['Arogyam', 'Balvardhak'],
      rows: [
        ['Vitamin C Tablets', 'strip', 'f0832b', '15pcs 26'],
        ['Calcium Tablets', 'strip', '5b7db1', '15pcs 118'],
        ['Multivitamin Capsules', 'jar', 'b0202a', '30pcs 310, 60pcs 570'],
      ],
    },
    Ayurveda: {
      brands: ['Vaidyaghar', 'Balvardhak'],
      rows: [
        ['Chyawanprash', 'jar', '7a1f1f', '500g 215, 1kg 395'],
        ['Amla Juice', 'bottle', '6b9e2e', '500ml 140'],
      ],
    },
  },
};
