// A phone has no rules to make for its styles.
export {};
