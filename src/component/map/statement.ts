import type { MapPageCall } from './messages';

/** A call as script text, which is how a phone's web view takes it. */
export const statementOf = ([name, ...inputs]: MapPageCall): string =>
  `${name}(${inputs.map(input => JSON.stringify(input) ?? 'undefined').join(', ')});`;
