/*
 * Compares the calls of t in the source tree with the English texts. Each file that imports t is
 * parsed, not run: visit walks its syntax tree, remembers constants that stand for a part of T,
 * and hands the calls to check. check looks up the text and weighs the values given against the
 * placeholders asked for. Complaints are collected over all files before the one assertion, so a
 * single run lists everything there is to mend.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import { contacts } from './contacts';
import { english } from './en/english';

/**
 * The parent of this folder, so src for src/i18n. File names in the complaints are relative to it.
 */
const SOURCE = join(__dirname, '..');

/** The screen draws the value itself, in bold, after the label; a profit needs no sign. */
const LABELS = new Set([
  'common.load.your_profit_from_load',
  'quotes.fuelAdvance.requestBuilder.amount',
  'quotes.fuelAdvance.requestBuilder.receivedBy',
  'quotes.getPaidFaster.requestBuilder.fundingSchedule',
  'quotes.requestBuilderCommon.document',
  'quotes.requestBuilderCommon.folder',
  'quotes.requestBuilderCommon.requestSent',
]);

/**
 * A wrong segment yields undefined and the optional access carries that to the end, so an unknown
 * path gives no text instead of throwing.
 */
const textAt = (path: readonly string[]) =>
  path.reduce<unknown>((node, segment) => (node as Record<string, unknown> | undefined)?.[segment], english);

/** The path behind `T`, for `T.general.cancel` and for constants such as `const errors = T.common.errors`. */
const pathOf = (node: ts.Node, shortcuts: Map<string, string[]>): string[] | undefined => {
  // T itself is the empty path, on which the recursion builds: T.common.errors grows from [] to
  // ["common"] to ["common", "errors"].
  if (ts.isIdentifier(node)) return node.text === 'T' ? [] : shortcuts.get(node.text);
  // A key chosen at run time, as in T.group[name] or a conditional, has no path that can be read
  // from the code, and check then passes over the call.
  if (!ts.isPropertyAccessExpression(node)) return undefined;
  const path = pathOf(node.expression, shortcuts);
  // An empty array counts as true, so T itself goes on here, and only an unknown start stops the
  // path.
  return path && [...path, node.name.text];
};

const complaintsAbout = (file: string): string[] => {
  const code = readFileSync(join(SOURCE, file), 'utf8');
  // Saves parsing files that cannot matter. The match is on the quoted alias exactly, so a file
  // that imports t by a relative path is left out.
  if (!code.includes("'@/i18n/t'")) return [];
  const complaints: string[] = [];
  const shortcuts = new Map<string, string[]>();

  const visit = (node: ts.Node): void => {
    if (ts.isVariableDeclaration(node) && ts.isIdentifier(node.name) && node.initializer) {
      // Declarations are met in the order of the code, so a shortcut is known to the calls below
      // it and can itself build on an earlier one.
      const path = pathOf(node.initializer, shortcuts);
      if (path) shortcuts.set(node.name.text, path);
    }
    // Only a bare t counts; a method of the same name on some object does not.
    if (ts.isCallExpression(node) && node.expression.getText() === 't') check(node.arguments);
    // Goes on into the arguments too, so a t inside the values of another t is checked as well.
    // visit returns nothing, as forEachChild stops at the first true result.
    ts.forEachChild(node, visit);
  };

  const check = ([key, values]: readonly ts.Expression[]) => {
    const path = key && pathOf(key, shortcuts);
    const text = path && textAt(path);
    if (!path) return;
    // Catches a path that leads nowhere as well as one that ends at a group.
    if (typeof text !== 'string') {
      complaints.push(`${file}: ${path.join('.')} has no text`);
      return;
    }
    // Values passed as a variable cannot be listed from the syntax, so such a call is checked for
    // its text only.
    if (values && !ts.isObjectLiteralExpression(values)) return;
    // A shorthand such as { count } gives "count". A spread has no name and leaves undefined in
    // the list, which the test for missing names relies on.
    const given = (values?.properties ?? []).map(property => property.name?.getText());
    // Takes both {{name}} and the unescaped {{- name}}. A blank before the closing braces would
    // not match, and that placeholder would go unnoticed.
    const asked = [...text.matchAll(/{{-? ?(\w+)}}/g)].map(([, name]) => name);
    const extra = given.filter(name => name && !asked.includes(name));
    // t.ts hands contacts to every text as default values, so those names need not be given. For
    // T.wizard.step with only current, asked is current and total, and the complaint reads
    // "wizard.step lacks total".
    const missing = asked.filter(name => name && !given.includes(name) && !(name in contacts));
    // Applies even to calls with a spread and to the paths in LABELS, which are excused only from
    // missing values.
    if (extra.length > 0) complaints.push(`${file}: ${path.join('.')} has no place for ${extra.join()}`);
    // A spread may hold anything.
    if (missing.length > 0 && !given.includes(undefined) && !LABELS.has(path.join('.')))
      complaints.push(`${file}: ${path.join('.')} lacks ${missing.join()}`);
  };

  // The last argument sets the links to parent nodes, without which getText could not find its
  // source. The file name matters too, as its ending decides whether JSX is understood. The walk
  // starts only here because visit uses check, which is defined after it.
  visit(ts.createSourceFile(file, code, ts.ScriptTarget.Latest, true));
  return complaints;
};

test('finds a text for every key in use, and a value for every placeholder', () => {
  const files = readdirSync(SOURCE, { recursive: true, encoding: 'utf8' });
  // Keeps .ts and .tsx but drops names ending in .test.ts or .test.tsx, so "t.ts" stays and
  // "t.test.ts" goes.
  const sources = files.filter(file => /(?<!\.test)\.tsx?$/.test(file));
  // Comparing with an empty list, not a length, makes a failure print the complaints themselves.
  expect(sources.flatMap(complaintsAbout)).toEqual([]);
});
