/** Somebody else wrote the message: it may show pictures and colours, and nothing of it runs. */
const policy =
  "default-src 'none'; img-src http: https: data:; style-src 'unsafe-inline'; font-src https: data:; form-action 'none'";

/** A message as a page of its own. Its links open outside. */
export const pageOf = (content: string) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<base target="_blank">
<style>body { font: 16px/1.5 sans-serif; }
img, table, td { max-width: 100% !important; }</style>
</head>
<body>${content}</body>
</html>`;

export type PageSize = { height: number; isWide: boolean };

/** The page tells its size; only sound figures count. */
export const sizeOf = (height: unknown, width: unknown, contentWidth: unknown): PageSize | undefined =>
  typeof height === 'number' && Number.isFinite(height) && height > 0
    ? { height, isWide: Number(contentWidth) > Number(width) }
    : undefined;
