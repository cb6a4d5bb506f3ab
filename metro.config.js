const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module is evaluated when it is first used, so a screen costs nothing until it is opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// `name.release.ts` takes the place of `name.ts` in a store build, which keeps mocks and debug tools out of it.
if (process.env.EXPO_PUBLIC_RELEASE === '1') config.resolver.sourceExts.unshift('release.ts', 'release.tsx');

module.exports = config;
