export * from './providers';
export * from './training';
