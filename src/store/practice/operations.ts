export * from './aftercare';
export * from './clinics';
export * from './templates';
export * from './treatments';
