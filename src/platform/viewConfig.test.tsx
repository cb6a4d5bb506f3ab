/**
 * Compares the app's view config with React Native's own, for a kind that adds nothing and for one
 * that adds entries of each sort.
 */
const { createViewConfig } = jest.requireActual('./viewConfig');
const reactNative = jest.requireActual('react-native/Libraries/NativeComponent/ViewConfig');

/** With what is inherited, as the renderer reads it. */
function readAll(value: unknown): unknown {
  // Functions come back as they are, so `diff` has to be the same function on both sides.
  if (typeof value !== 'object' || value === null) return value;
  const all: Record<string, unknown> = {};
  // `for...in` also walks the prototype chain; `Object.keys` would miss the inherited entries.
  for (const key in value) all[key] = readAll((value as Record<string, unknown>)[key]);
  return all;
}

test.each([
  { uiViewClassName: 'Plain' },
  {
    bubblingEventTypes: { topTap: { phasedRegistrationNames: { bubbled: 'onTap', captured: 'onTapCapture' } } },
    directEventTypes: { topLayout: { registrationName: 'onOtherLayout' } },
    uiViewClassName: 'Special',
    validAttributes: { opacity: { diff: () => true }, special: true },
  },
])('a kind of view has the attributes and events that React Native gives it: $uiViewClassName', (own) => {
  expect(readAll(createViewConfig(own))).toEqual(readAll(reactNative.createViewConfig(own)));
});
