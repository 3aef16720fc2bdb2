// Date checks differ between UTC and local time: tests run one hour ahead of UTC in summer.
process.env.TZ = 'Europe/London';

module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src'],
  resolver: 'react-native-worklets/jest/resolver',
  transform: {
    '\\.[jt]sx?$': [
      'babel-jest',
      { presets: ['babel-preset-expo'], caller: { name: 'metro', bundler: 'metro', platform: 'android' } },
    ],
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|@shopify|react-redux|reanimated-color-picker|standard-navigation))',
  ],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  setupFilesAfterEnv: ['<rootDir>/tests/support/jestSetup.ts'],
  maxWorkers: '50%',
};
