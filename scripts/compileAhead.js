const SHELL = /\/src\/app\/shell\/App\.tsx$/;
const MODULE = /^__d\((function\(.*\})(,\d+,(?:\[[^\]]*\]|\{"0".*\})\);)$/gm;

/**
 * A browser compiles a function on the main thread at its first call, unless it stands in parentheses. The shell's
 * script arrives while the first script runs, so its modules are put in parentheses and compiled in the background.
 */
function compileShellAhead(serialize) {
  return async (entry, preModules, graph, options) => {
    const bundle = await serialize(entry, preModules, graph, options);
    if (graph.transformOptions.platform !== 'web') return bundle;
    for (const script of bundle.artifacts ?? []) {
      if (script.type === 'js' && SHELL.test(`/${script.originFilename}`)) {
        script.source = script.source.replace(MODULE, '__d(($1)$2');
      }
    }
    return bundle;
  };
}

module.exports = { compileShellAhead };
