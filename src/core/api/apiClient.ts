/** Everything that the main service and the newer services answer, apart from orders, coins and brands. */
export * from './accountApi';
export * from './appApi';
export * from './catalogueApi';
export * from './customerApi';
export * from './deliveryApi';
export * from './homeApi';
export * from './knowledgeApi';
export * from './offerApi';
export * from './paymentApi';
export * from './recommendationApi';
export * from './signInApi';
export * from './uploadApi';
