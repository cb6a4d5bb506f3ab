/**
 * Wraps Expo's Babel transformer and adds the splitImports plugin for the project's own files in
 * production builds. Development builds and node_modules pass through unchanged.
 */
const { getDefaultConfig } = require('expo/metro-config');

const { splitImports } = require('./skipIndexes');

const expoTransformer = require(getDefaultConfig(process.cwd()).transformer.babelTransformerPath);

module.exports = {
  getCacheKey: expoTransformer.getCacheKey,
  transform(file) {
    const isOwnProductionCode = !file.options.dev && !file.filename.includes('node_modules');
    return expoTransformer.transform(
      isOwnProductionCode ? { ...file, plugins: [...file.plugins, splitImports] } : file,
    );
  },
};
