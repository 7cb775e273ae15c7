const { getDefaultConfig } = require('expo/metro-config');
const { getSentryExpoConfig } = require('@sentry/react-native/metro');

// A bundle that reports crashes carries an id by which the service finds its source map.
const config = process.env.EXPO_PUBLIC_CRASH_KEY
  ? getSentryExpoConfig(__dirname, { injectReleaseForWeb: false })
  : getDefaultConfig(__dirname);
// A module runs when it is first needed, so the first screen waits for none of the others.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
module.exports = config;
