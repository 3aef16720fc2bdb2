export * from './passwordOperations';
export * from './profileOperations';
export * from './settingsOperations';
export * from './signInOperations';
export { getProfileActionWatcher, getProfileError, getProfileSuccess, getProfileWatcher } from './getProfile';
