// On a phone the bundler puts this in the place of React Native's own file, which copies some 200 attributes and events for
// each kind of view. Here a kind inherits them.
const base = require('react-native/Libraries/NativeComponent/PlatformBaseViewConfig').default;

const extend = (shared, own) => Object.assign(Object.create(shared), own);

exports.createViewConfig = ({ bubblingEventTypes, directEventTypes, uiViewClassName, validAttributes }) => ({
  bubblingEventTypes: extend(base.bubblingEventTypes, bubblingEventTypes),
  Commands: {},
  directEventTypes: extend(base.directEventTypes, directEventTypes),
  uiViewClassName,
  validAttributes: extend(base.validAttributes, validAttributes),
});
