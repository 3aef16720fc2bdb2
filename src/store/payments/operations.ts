export * from './deposits';
export * from './discountCodes';
export * from './subscriptions';
