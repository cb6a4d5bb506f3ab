const { getDefaultConfig } = require('expo/metro-config');

const { compileStartAhead } = require('./scripts/compileAhead');
const { defineInGroups } = require('./scripts/groupModules');
const { moduleOf, resolvePastIndexes } = require('./scripts/skipIndexes');

const config = getDefaultConfig(__dirname);

// The yardstick for the start goes without the shortcuts that this app takes on a phone, or each would raise the bar.
const isBlank = process.env.BLANK_APP === '1';

// A module is evaluated when it is first used, so a screen costs nothing until it is opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.transformer.babelTransformerPath = require.resolve('./scripts/transformer');
config.serializer.customSerializer = compileStartAhead(config.serializer.customSerializer);
if (!isBlank) config.serializer.customSerializer = defineInGroups(config.serializer.customSerializer);

// `name.release.ts` takes the place of `name.ts` in a store build, which keeps mocks and debug tools out of it.
if (process.env.EXPO_PUBLIC_RELEASE === '1') config.resolver.sourceExts.unshift('release.ts', 'release.tsx');

config.resolver.resolveRequest = (context, request, platform) => {
  const name = moduleOf(request);
  if (process.env.GALLERY === '1' && name === '@app/Root') {
    return { type: 'sourceFile', filePath: require.resolve('./e2e/gallery/Gallery.tsx') };
  }

  if (isBlank && (name === '@app/Root' || name === '@app/bootstrap')) {
    return { type: 'sourceFile', filePath: require.resolve('./bench/BlankApp.tsx') };
  }

  if (platform !== 'web' && name === './elements' && /react-native-svg[/\\]src[/\\]/.test(context.originModulePath)) {
    return { type: 'sourceFile', filePath: require.resolve('./src/platform/svgElements') };
  }

  if (platform !== 'web' && !isBlank && name === 'color' && /@react-navigation[/\\]/.test(context.originModulePath)) {
    return { type: 'sourceFile', filePath: require.resolve('./src/platform/lateColor') };
  }

  if (platform !== 'web' && !isBlank && /^(\.|\.\.\/NativeComponent)\/ViewConfig$/.test(name)) {
    return { type: 'sourceFile', filePath: require.resolve('./src/platform/viewConfig') };
  }

  // In a browser the navigator would follow the address bar. The app handles links and the back button as on a phone.
  const isPhoneHook =
    /^\.\/use(Linking|BackButton)$/.test(name) && /@react-navigation[/\\]native[/\\]/.test(context.originModulePath);
  return resolvePastIndexes(context, platform === 'web' && isPhoneHook ? `${name}.native` : request, platform);
};

module.exports = config;
