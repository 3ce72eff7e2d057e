/*
 * Takes the cache through one life, where each step builds on the files left by those before.
 */
import { fileCache } from './fileCache';

const { cacheFile, clearCachedFiles, fileExists, getCachedFile, getCachedPath } = fileCache;

test('a cached file stays as it is until the user signs out', async () => {
  expect(await getCachedFile('7.pdf')).toBe(false);
  // A zero byte and 0xff show that binary data survives.
  expect(await cacheFile('7.pdf', btoa('%PDF\x00\xff'))).toBe(true);
  // True says that the file is there; the next read proves that the old content stayed.
  expect(await cacheFile('7.pdf', btoa('other'))).toBe(true);
  expect(await getCachedFile('7.pdf')).toBe(btoa('%PDF\x00\xff'));
  expect(await cacheFile('report.csv', 'León,12', 'utf8')).toBe(true);
  expect(await getCachedFile('report.csv', 'utf8')).toBe('León,12');
  // Bad input answers false and does not reject.
  expect(await cacheFile('8.pdf', 'not base64!')).toBe(false);

  const path = getCachedPath('7.pdf');
  expect(await fileExists(path)).toBe(true);
  await clearCachedFiles();
  expect(await fileExists(path)).toBe(false);
  expect(await getCachedFile('7.pdf')).toBe(false);
});
