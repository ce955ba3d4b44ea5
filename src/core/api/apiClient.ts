/** Everything that the main service and the newer services answer, apart from orders, coins and brands. */
export * from './accountApi';
export * from './appApi';
export * from './signInApi';
export * from './uploadApi';
