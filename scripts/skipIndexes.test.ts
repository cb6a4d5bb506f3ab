import path from 'node:path';

const { resolvePastIndexes } = jest.requireActual('./skipIndexes');

const context = {
  originModulePath: path.resolve('App.tsx'),
  // Relative names start from originModulePath, which resolvePastIndexes moves to each index that
  // it passes through.
  resolveRequest: ({ originModulePath }: { originModulePath: string }, name: string) => ({
    type: 'sourceFile',
    filePath: require.resolve(name.startsWith('.') ? path.resolve(originModulePath, '..', name) : name),
  }),
};

test.each([
  ['@ui#Popup', 'shared/common-ui/components/Popup/Popup.tsx'],
  ['@ui#gradients', 'shared/common-ui/theming/palette.ts'],
  // A name that an index makes up exists only there.
  ['@ui#TextInput', 'shared/common-ui/index.ts'],
  ['@ui#colors', 'shared/common-ui/theming/index.ts'],
  ['@core/models#Claims', 'src/core/models/index.ts'],
  ['@ui', 'shared/common-ui/index.ts'],
])('%s is imported from %s', (request, file) => {
  expect(resolvePastIndexes(context, request, 'web').filePath).toBe(path.resolve(file));
});
