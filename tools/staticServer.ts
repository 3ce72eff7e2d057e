/*
 * Serves a built browser app over HTTP on a local address, with settings written into its HTML
 * page. Requests for app routes get that page, and other paths are read from the bundle folder.
 * Callers must close the server when done.
 */
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { LOCAL_HOST } from '../service/createService';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

export type StaticServer = { url: string; close: () => Promise<void> };

/** The folder of the built app. */
export const findBundle = (): string => {
  const folder = process.env.WEB_BUNDLE ?? 'dist/web';
  if (existsSync(join(folder, 'index.html'))) return folder;
  throw new Error(`There is no bundle in ${folder}: run "npm run build" first.`);
};

/**
 * Serves a built browser bundle. The page gets the settings that `settingsFor` makes for its address, so that one
 * bundle can be pointed at any service.
 */
export const serveBundle = async (
  folder: string,
  settingsFor: (url: string) => Record<string, unknown>,
): Promise<StaticServer> => {
  // Assigned only after listening starts; the functions below read it per request, so they see the
  // final address.
  let url = '';

  const page = async () => {
    const html = await readFile(join(folder, 'index.html'), 'utf8');
    // Escaping "<" keeps a value containing "</script>" from ending the script element early;
    // JavaScript reads the escape back as "<".
    const settings = JSON.stringify(settingsFor(url)).replace(/</g, '\\u003c');
    return html.replace('</head>', `<script>globalThis.TRELVIX_SETTINGS=${settings}</script></head>`);
  };

  const answer = async (address: string, response: ServerResponse) => {
    const path = normalize(decodeURIComponent(new URL(address, url).pathname));
    // Every address without an extension is the app's own business.
    const isPage = extname(path) === '' || path === '/index.html';
    // For example, /account/edit gets the page, while /main.js is read from the folder.
    const content = await (isPage ? page() : readFile(join(folder, path)));
    response.setHeader('Content-Type', types[isPage ? '.html' : extname(path)] ?? '').end(content);
  };

  const server = createServer((request, response) => {
    // A failed read, such as a missing file, ends here as 404, or as an empty 204 for the icon
    // browsers request unasked.
    answer(request.url ?? '/', response).catch(() =>
      response.writeHead(request.url === '/favicon.ico' ? 204 : 404).end(),
    );
  });
  // Port 0 lets the system pick a free port, known only once listening.
  await new Promise<void>(resolve => server.listen(0, LOCAL_HOST, resolve));
  url = `http://${LOCAL_HOST}:${(server.address() as AddressInfo).port}`;

  return {
    url,
    close: () =>
      new Promise(resolve => {
        server.close(() => resolve());
        // Without this, the close callback would wait for connections still open.
        server.closeAllConnections();
      }),
  };
};
