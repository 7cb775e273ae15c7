const { mkdirSync, writeFileSync } = require('node:fs');
const { dirname, join, sep } = require('node:path');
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

/**
 * Parts of libraries that the app does not call and the bundler cannot tell from those it does:
 * the library that imports the part, and the name under which it does. What they export is undefined.
 */
const unusedParts = [
  ['react-native-reanimated', /^\.\/default(Animations|Transitions)$/], // `FadeIn` and its kin
  ['react-native-zoom-toolkit', /^\.\/components\/(crop|gallery|snapback)\//],
  ['htmlparser2', /^domutils$/],
  [
    'libphonenumber-js',
    /\/(legacy\/|findPhoneNumbersInText|searchPhoneNumbersInText|PhoneNumberMatcher)/,
  ],
];

// The crash reporter takes the names of its attributes from a file that is mostly their manual.
const attributesModule = '@sentry/conventions/attributes';
const attributesFile = join(__dirname, '.expo/crashAttributes.json');
const attributes = Object.entries(require(attributesModule));
mkdirSync(dirname(attributesFile), { recursive: true });
writeFileSync(
  attributesFile,
  JSON.stringify(Object.fromEntries(attributes.filter(([, value]) => typeof value === 'string'))),
);

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === attributesModule) return { type: 'sourceFile', filePath: attributesFile };
  const isUnused = unusedParts.some(
    ([library, part]) => part.test(name) && context.originModulePath.split(sep).includes(library),
  );
  return isUnused ? { type: 'empty' } : context.resolveRequest(context, name, platform);
};
module.exports = withSentryExcludeServerOnlyResolver(
  withSentryFeedbackResolver(withSentryResolver(config, false), false),
);
