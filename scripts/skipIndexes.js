// An index brings everything that it lists into the script that imports it. In a production build each name is
// imported from its own file instead: the transformer turns `import { Text } from '@ui'` into an import from
// '@ui#Text', and the resolver looks the name up. Only the resolver reads indexes, so cached transforms stay valid.
const { readFileSync } = require('node:fs');

const OWN_MODULE = /^(\.|@(app|apps|components|context|core|microapps|models|platform|sdks|tenants|ui)\b)/;
const NAME = /(?<=.)#([\w$]+)$/;
const INDEX = /[/\\]index\.tsx?$/;
const RE_EXPORT = /^export \{([^}]*)\} from '([^']+)';/gm;

const splitImports = ({ types }) => ({
  visitor: {
    Program(program) {
      for (const statement of program.get('body')) {
        const { importKind, source, specifiers } = statement.node;
        if (!statement.isImportDeclaration() || importKind === 'type' || !OWN_MODULE.test(source.value)) continue;
        if (specifiers.length === 0 || !specifiers.every((specifier) => types.isImportSpecifier(specifier))) continue;
        statement.replaceWithMultiple(
          specifiers.map((specifier) =>
            types.importDeclaration([specifier], types.stringLiteral(`${source.value}#${specifier.imported.name}`)),
          ),
        );
      }
      program.scope.crawl();
    },
  },
});

/** Where an index takes a name from, if it passes that name on unchanged. */
function findSource(indexText, name) {
  const lists = [...indexText.matchAll(RE_EXPORT)];
  return lists.find(([, names]) => names.split(',').some((entry) => entry.trim() === name))?.[2];
}

const moduleOf = (request) => request.replace(NAME, '');

function resolvePastIndexes(context, request, platform) {
  const name = NAME.exec(request)?.[1];
  const resolution = context.resolveRequest(context, moduleOf(request), platform);
  if (!name || resolution.type !== 'sourceFile' || !INDEX.test(resolution.filePath)) return resolution;
  const source = findSource(readFileSync(resolution.filePath, 'utf8'), name);
  if (!source || !OWN_MODULE.test(source)) return resolution;
  return resolvePastIndexes({ ...context, originModulePath: resolution.filePath }, `${source}#${name}`, platform);
}

module.exports = { moduleOf, resolvePastIndexes, splitImports };
