export * from './fees';
export * from './lists';
export * from './writing';
