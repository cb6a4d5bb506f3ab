const START_SCRIPT = /^\/?(index\.ts|src\/app\/shell\/App\.tsx)$/;
const HINT = '//# allFunctionsCalledOnLoad\n';

function skipFirstLine(sourceMap) {
  const map = JSON.parse(sourceMap);
  for (const { offset } of map.sections) offset.line += 1;
  return JSON.stringify(map);
}

/**
 * A browser compiles a function on the main thread at its first call, which was two fifths of the start. With this
 * hint Chromium compiles the start's two scripts in the background as they arrive; a phone gets bytecode anyway.
 */
function compileStartAhead(serialize) {
  return async (entry, preModules, graph, options) => {
    const bundle = await serialize(entry, preModules, graph, options);
    if (graph.transformOptions.platform !== 'web') return bundle;
    for (const artifact of bundle.artifacts ?? []) {
      if (!START_SCRIPT.test(artifact.originFilename)) continue;
      if (artifact.type === 'js') artifact.source = HINT + artifact.source;
      if (artifact.type === 'map') artifact.source = skipFirstLine(artifact.source);
    }
    return bundle;
  };
}

module.exports = { compileStartAhead };
