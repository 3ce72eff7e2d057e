const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { buildSync } = require('esbuild');

const folder = join(__dirname, '../src/component/map');
const target = join(folder, 'builtPage.js');

const readIfThere = file => {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    return '';
  }
};

/** A web view takes the map as one text, so its script and styles are made before the app is bundled. */
exports.buildMapPage = () => {
  const { outputFiles } = buildSync({
    entryPoints: [join(folder, 'page/main.ts')],
    outdir: folder,
    write: false,
    bundle: true,
    minify: true,
    legalComments: 'none',
    target: ['chrome87', 'safari15'],
    loader: { '.png': 'dataurl' },
  });
  const textOf = ending => outputFiles.find(({ path }) => path.endsWith(ending)).text;
  const text =
    `export const script = ${JSON.stringify(textOf('.js'))};\n` +
    `export const styles = ${JSON.stringify(textOf('.css'))};\n`;
  if (readIfThere(target) === text) return;
  // Another build may be reading it.
  const draft = `${target}.${process.pid}`;
  writeFileSync(draft, text);
  renameSync(draft, target);
};
