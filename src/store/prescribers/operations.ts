export * from './connections';
export * from './pharmacies';
export * from './profiles';
