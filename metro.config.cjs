const { getDefaultConfig } = require('expo/metro-config');
const {
  getSentryExpoConfig,
  withSentryResolver,
  withSentryFeedbackResolver,
  withSentryExcludeServerOnlyResolver,
} = require('@sentry/react-native/metro');

// A bundle that reports crashes carries an id by which the service finds its source map.
const config = process.env.EXPO_PUBLIC_CRASH_KEY
  ? getSentryExpoConfig(__dirname, { injectReleaseForWeb: false })
  : getDefaultConfig(__dirname);
// A module runs when it is first needed, so the first screen waits for none of the others.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
// The QR code's library brings a style sheet parser for logos, and the app's codes have none.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'react-native-svg/css'
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);
module.exports = withSentryExcludeServerOnlyResolver(
  withSentryFeedbackResolver(withSentryResolver(config, false), false),
);
