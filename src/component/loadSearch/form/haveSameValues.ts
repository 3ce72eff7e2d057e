import isEqual from 'fast-deep-equal';

/** For `memo` around a section whose handlers depend on nothing but the values it shows. */
export const haveSameValues = <Props extends object>(before: Props, after: Props): boolean =>
  (Object.keys(after) as (keyof Props)[]).every(
    name => typeof after[name] === 'function' || isEqual(before[name], after[name]),
  );
