/*
 * Collects name, licence text and source address of the packages that go into the app and writes
 * them to one JSON file. The packages are the direct dependencies plus those that the source maps
 * of a web and an Android export name. Folders are gathered first, then read one by one and
 * reduced to one entry for each package name. Sorting by name keeps the order of the entries the
 * same from run to run.
 */
import { existsSync } from 'node:fs';
import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { main, run } from './run';

/** Writes the list of open-source licences that the app shows: `npm run licences` after a change of the packages. */

const TARGET = 'src/screen/help/licences.json';
const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

type PackageFile = {
  name: string;
  license?: string | { type?: string };
  homepage?: string;
  repository?: string | { url?: string };
  dependencies?: Record<string, string>;
};

const readJson = async <T>(path: string) => JSON.parse(await readFile(path, 'utf8')) as T;

/** The folders of the packages whose code a bundle holds, as its source maps name them. */
const bundledFolders = async (platform: string) => {
  const output = await mkdtemp(join(tmpdir(), 'licences-'));
  await run(
    'npx',
    [
      'expo',
      'export',
      '--platform',
      platform,
      '--output-dir',
      output,
      '--source-maps',
      '--no-bytecode',
      '--max-workers',
      '2',
    ],
    quiet,
  );
  const files = await readdir(output, { recursive: true });
  const folders = new Set<string>();
  for (const file of files.filter(name => name.endsWith('.map'))) {
    const { sources } = await readJson<{ sources: string[] }>(join(output, file));
    for (const source of sources) {
      const folder = /^.*?(node_modules\/(?:.*\/node_modules\/)?(?:@[^/]+\/)?[^/]+)\//.exec(source)?.[1];
      if (folder) folders.add(folder);
    }
  }
  await rm(output, { recursive: true });
  return folders;
};

/** Packages name their source in many ways, down to "owner/name". */
const webAddressOf = (repository: string) => {
  const place = repository
    .replace(/^(git\+)?(https?|git|ssh):\/\//, '')
    .replace(/^git@/, '')
    .replace(/^github(\.com)?:/, 'github.com/')
    .replace(/\.git$/, '');
  // Only a bare owner/name gets the host put in front. By now github:a/b has become
  // github.com/a/b, which has one slash too many for that test.
  return `https://${/^[\w-]+\/[\w.-]+$/.test(place) ? 'github.com/' : ''}${place}`;
};

const licenceOf = async (folder: string) => {
  const { name, license, repository, homepage = '' } = await readJson<PackageFile>(`${folder}/package.json`);
  const file = (await readdir(folder)).find(entry =>
    /^(mit-)?(licen[cs]e|copying)(\.(md|txt))?$/i.test(entry),
  );
  // The homepage serves only where no repository address is given.
  const address = (typeof repository === 'string' ? repository : repository?.url) ?? homepage;
  return {
    name,
    licenseType: (typeof license === 'string' ? license : license?.type) ?? '',
    url: file ? `https://unpkg.com/${name}/${file}` : '',
    licenseText: file ? (await readFile(join(folder, file), 'utf8')).trim() : '',
    repository: webAddressOf(address),
  };
};

main(async () => {
  const { dependencies = {} } = await readJson<PackageFile>('package.json');
  // Some bring no code for the bundle, but fonts or a native part.
  const folders = new Set(Object.keys(dependencies).map(name => `node_modules/${name}`));
  for (const platform of ['web', 'android'])
    for (const folder of await bundledFolders(platform)) folders.add(folder);

  const licences = new Map<string, Awaited<ReturnType<typeof licenceOf>>>();
  for (const folder of folders) {
    // A folder without a package.json is passed over, since name and licence are read from there.
    if (!existsSync(`${folder}/package.json`)) continue;
    const licence = await licenceOf(folder);
    // The first folder of a name wins. Direct dependencies went into the set first, so their
    // version stands before a nested copy.
    if (!licences.has(licence.name)) licences.set(licence.name, licence);
  }
  const list = [...licences.values()].sort((a, b) => (a.name < b.name ? -1 : 1));
  await writeFile(TARGET, `${JSON.stringify(list, null, 2)}\n`);
  console.log(`${list.length} packages in ${TARGET}`);
});
