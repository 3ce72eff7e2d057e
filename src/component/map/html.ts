import { AppConfig } from '@/platform/config';
import { script, styles } from './builtPage';

/** The page may load pictures and nothing else. */
const policy =
  "default-src 'none'; img-src http: https: data:; style-src 'unsafe-inline'; script-src 'unsafe-inline'";

// Inside a script a "<" could end it.
const valueOf = (setting: unknown) => JSON.stringify(setting).replace(/</g, '\\u003c');
const { ApiRoot, MapTiles, MapSite } = AppConfig;

/** The map, whole: it needs no files beside it. */
export const html = `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<title>Location Map - Trelvix</title>
<style>${styles}</style>
</head>
<body>
<div id="map"></div>
<script>var MAPBASEROOT = ${valueOf(ApiRoot)}, MAP_SETTINGS = ${valueOf({ tiles: MapTiles, site: MapSite })};</script>
<script>${script}</script>
</body>
</html>`;
