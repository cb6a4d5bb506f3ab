const { compileShellAhead } = jest.requireActual('./compileAhead');

const SOURCE = '__d(function(g,r){r(1)},7,[1]);\n__d(function(g,r){},8,{"0":7,"paths":{"7":["/a.js"]}});';
const AHEAD = '__d((function(g,r){r(1)}),7,[1]);\n__d((function(g,r){}),8,{"0":7,"paths":{"7":["/a.js"]}});';

test.each([
  ['web', 'src/app/shell/App.tsx', AHEAD],
  ['web', 'index.ts', SOURCE],
  ['android', 'src/app/shell/App.tsx', SOURCE],
])('only the shell of a browser is compiled ahead: %s, %s', async (platform, originFilename, expected) => {
  const serialize = compileShellAhead(async () => ({ artifacts: [{ originFilename, source: SOURCE, type: 'js' }] }));
  const { artifacts } = await serialize('index.ts', [], { transformOptions: { platform } }, {});
  expect(artifacts[0].source).toBe(expected);
});
