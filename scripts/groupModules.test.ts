import { runInNewContext } from 'node:vm';

const { defineInGroups } = jest.requireActual('./groupModules');

const MODULES = 20;
/**
 * Each body holds a decoy such as `"},5,["` before the real ending `},15,[1,2]`, so the id has to
 * come from the last match.
 */
const BUNDLE = [
  'before();',
  // A phone's ids have gaps where another system's modules lie.
  ...Array.from({ length: MODULES }, (_, index) => `__d(function () {\n  "},${index},[";\n},${3 * index},[1,2]);`),
  '__r(0);',
].join('\n');

async function serialize(platform: string) {
  const passOn = jest.fn(async () => ({ artifacts: [{ source: BUNDLE, type: 'js' }] }));
  const graph = { transformOptions: { customTransformOptions: { bytecode: true }, platform } };
  const { artifacts } = await defineInGroups(passOn)('index.ts', [], graph, {});
  return { passOn, source: artifacts[0].source as string };
}

test("a phone's module is defined when it is asked for, with few others, and on its old line", async () => {
  const { passOn, source } = await serialize('android');
  expect(passOn).toHaveBeenCalledWith(
    'index.ts',
    [],
    { transformOptions: { customTransformOptions: { bytecode: false }, platform: 'android' } },
    {},
  );

  const defined: number[] = [];
  let find: (id: number) => void = () => undefined;
  // Runs at `__r`, when no module may be defined yet.
  const start = jest.fn(() => expect(defined).toEqual([]));
  runInNewContext(source, {
    __d: (_: unknown, id: number) => defined.push(id),
    __r: start,
    __registerSegment: (_: number, definer: typeof find) => (find = definer),
    before: jest.fn(),
  });
  expect(start).toHaveBeenCalled();
  // Id 57 is module 19, and groups of eight put modules 16 to 19 together, hence 48 to 57.
  find(57);
  expect(defined).toEqual([48, 51, 54, 57]);
  // Id 1 lies in a gap, so no group answers and nothing is added.
  find(1);
  expect(defined).toHaveLength(4);
  expect(source.split('\n').map((line) => line.slice(0, 4))).toEqual(
    BUNDLE.split('\n').map((line) => line.slice(0, 4)),
  );
});

test("a browser's scripts stay as they are", async () => {
  expect((await serialize('web')).source).toBe(BUNDLE);
});
