const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// A module runs when it is first needed, so the first screen waits for none of the others.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
// The QR code's library brings a style sheet parser for logos, and the app's codes have none.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'react-native-svg/css'
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);
const {
  withSentryResolver,
  withSentryFeedbackResolver,
  withSentryExcludeServerOnlyResolver,
} = require('@sentry/react-native/metro');
module.exports = withSentryExcludeServerOnlyResolver(
  withSentryFeedbackResolver(withSentryResolver(config, false), false),
);
