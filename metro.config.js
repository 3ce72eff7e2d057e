const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const { buildMapPage } = require('./tools/mapPage.cjs');

buildMapPage();

const config = getDefaultConfig(__dirname);

/** A module runs when it is first used, so the start pays only for the screens that it shows. */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// What the PDF viewer of the browser unpacks scanned pages with.
config.resolver.assetExts.push('wasm');

/** The kit draws its own icons; the material set that its library looks for would come with every start. */
config.resolver.resolveRequest = (context, name, platform) => {
  const isUnusedIconSet =
    name.includes('vector-icons') && context.originModulePath.includes('/react-native-paper/');
  return isUnusedIconSet ? { type: 'empty' } : context.resolveRequest(context, name, platform);
};

/** The app's settings end up inside a module that Metro keeps on disk: other settings need another cache. */
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('TRELVIX_'))
  .sort();
config.cacheVersion = createHash('sha1')
  .update(JSON.stringify(settings))
  .update(readFileSync(`${__dirname}/app.config.ts`))
  .digest('hex');

module.exports = config;
