/**
 * Every endpoint of the main service and the newer services, apart from orders, coins and brands, under one name.
 * Import an endpoint from its service's file: a test that mocks that file then reaches every caller.
 */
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
