const GROUP = 8;

/** Of 7,500 modules the start needs some 800, and in small groups not many others are defined beside them. */
const DEFINE_LATE = '__registerSegment(0,((groupOf,...groups)=>id=>groups[groupOf[id]]?.())';

/** A module ends in its id and the ids of those that it needs. */
const idOf = (lines) => Number([...lines.at(-1).matchAll(/}\)?,(\d+),[[{]/g)].at(-1)[1]);

/**
 * A phone's bundle defines each of its modules before the first one runs. This puts them into functions, which the module
 * system calls when it is asked for a module that it doesn't know. No line or column moves, so the source map still fits.
 */
function groupModules(source) {
  const lines = source.split('\n');
  const starts = lines.flatMap((line, index) => (line.startsWith('__d(') ? index : []));
  const end = lines.findIndex((line) => line.startsWith('__r('));
  const groupOf = [];
  starts.forEach((start, index) => {
    groupOf[idOf(lines.slice(start, starts[index + 1] ?? end))] = Math.floor(index / GROUP);
  });

  lines[starts[0] - 1] += `${DEFINE_LATE}([${groupOf.join(',')}]`;
  // In brackets, an engine without bytecode reads a function once, not twice.
  for (let index = 0; index < starts.length; index += GROUP)
    lines[starts[index] - 1] += `${index ? '})' : ''},(function(){`;
  lines[end - 1] += '})));';
  return lines.join('\n');
}

/** Expo can also compile a bundle after this, and then its modules are still readable here. */
function withoutBytecode(graph) {
  const { transformOptions } = graph;
  const customTransformOptions = { ...transformOptions.customTransformOptions, bytecode: false };
  return { ...graph, transformOptions: { ...transformOptions, customTransformOptions } };
}

function defineInGroups(serialize) {
  return async (entry, preModules, graph, options) => {
    if (graph.transformOptions.platform === 'web' || options.dev) return serialize(entry, preModules, graph, options);
    const bundle = await serialize(entry, preModules, withoutBytecode(graph), options);
    for (const artifact of bundle.artifacts ?? []) {
      if (artifact.type === 'js') artifact.source = groupModules(artifact.source);
    }
    return bundle;
  };
}

module.exports = { defineInGroups };
