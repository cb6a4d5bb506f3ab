// A phone's bundle defines each of its modules before the first one runs, and most are never needed before login. Right
// after the module system has started, this has it only note them, and set each up when it is first required.
if (!__DEV__) {
  const { __d: define, __registerSegment: registerSegment } = globalThis;
  const factories = [];
  const dependencies = [];

  globalThis.__d = (factory, id, dependencyMap) => {
    factories[id] = factory;
    dependencies[id] = dependencyMap;
  };

  // It asks the main segment, 0, for a module that it doesn't know.
  registerSegment(0, (id) => {
    if (!factories[id]) return;
    define(factories[id], id, dependencies[id]);
    factories[id] = dependencies[id] = undefined;
  });
}
