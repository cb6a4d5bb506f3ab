/**
 * Wraps a stub serializer that returns one script and its map, then reads both from the same
 * objects, since they are changed in place. The last column is the line of `start();`: 1 under the
 * hint, otherwise 0.
 */
const { compileStartAhead } = jest.requireActual('./compileAhead');

test.each([
  ['web', 'index.ts', 1],
  ['web', 'src/app/shell/App.tsx', 1],
  ['web', 'src/app/shell/hot/SignedInTree.tsx', 0],
  ['android', 'index.ts', 0],
])("only a browser's start is compiled ahead, and its map follows: %s, %s", async (platform, originFilename, line) => {
  const artifacts = [
    { originFilename, source: 'start();', type: 'js' },
    { originFilename, source: JSON.stringify({ sections: [{ offset: { line: 0 } }] }), type: 'map' },
  ];
  await compileStartAhead(async () => ({ artifacts }))('index.ts', [], { transformOptions: { platform } }, {});
  expect(artifacts[0]!.source.split('\n').indexOf('start();')).toBe(line);
  expect(JSON.parse(artifacts[1]!.source).sections[0].offset.line).toBe(line);
});
