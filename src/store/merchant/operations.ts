export * from './cardMachines';
export * from './pay';
export * from './referrals';
