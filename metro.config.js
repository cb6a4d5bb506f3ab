const { getDefaultConfig } = require('expo/metro-config');

const { compileStartAhead } = require('./scripts/compileAhead');
const { moduleOf, resolvePastIndexes } = require('./scripts/skipIndexes');

const config = getDefaultConfig(__dirname);

// A module is evaluated when it is first used, so a screen costs nothing until it is opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.transformer.babelTransformerPath = require.resolve('./scripts/transformer');
config.serializer.customSerializer = compileStartAhead(config.serializer.customSerializer);

// `name.release.ts` takes the place of `name.ts` in a store build, which keeps mocks and debug tools out of it.
if (process.env.EXPO_PUBLIC_RELEASE === '1') config.resolver.sourceExts.unshift('release.ts', 'release.tsx');

config.resolver.resolveRequest = (context, request, platform) => {
  const name = moduleOf(request);
  if (process.env.GALLERY === '1' && name === '@app/Root') {
    return { type: 'sourceFile', filePath: require.resolve('./e2e/gallery/Gallery.tsx') };
  }

  if (process.env.BLANK_APP === '1' && (name === '@app/Root' || name === '@app/bootstrap')) {
    return { type: 'sourceFile', filePath: require.resolve('./bench/BlankApp.tsx') };
  }

  // In a browser the navigator would follow the address bar. The app handles links and the back button as on a phone.
  const isPhoneHook =
    /^\.\/use(Linking|BackButton)$/.test(name) && /@react-navigation[/\\]native[/\\]/.test(context.originModulePath);
  return resolvePastIndexes(context, platform === 'web' && isPhoneHook ? `${name}.native` : request, platform);
};

module.exports = config;
