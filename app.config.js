// Adds to app.json what depends on the machine that builds.
const { existsSync } = require('node:fs');
const { resolve } = require('node:path');

// Push needs the Firebase project's file, which stays out of git. Without it the app runs, and gets no push token.
const firebaseFile = resolve(__dirname, 'google-services.json');

module.exports = ({ config }) => ({
  ...config,
  android: { ...config.android, googleServicesFile: existsSync(firebaseFile) ? firebaseFile : undefined },
});
