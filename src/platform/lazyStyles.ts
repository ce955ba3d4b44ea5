// Only browsers turn styles into CSS rules.
export {};
