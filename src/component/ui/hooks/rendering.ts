import {
  type DependencyList,
  type EffectCallback,
  useCallback,
  useEffect,
  useMemo,
  useReducer,
  useRef,
  useState,
} from 'react';
import { Animated, Easing } from 'react-native';

/** Gives a function that draws the component again; it stays the same for the component's life. */
export const useForceUpdate = (): (() => void) => useReducer((count: number) => count + 1, 0)[1];

/** Once, when the component opens. What it asks the service for then belongs in `useNeeds`. */
export const useOnOpen = (effect: EffectCallback) => {
  // eslint-disable-next-line react-hooks/exhaustive-deps -- later changes are no reason to run again
  useEffect(effect, []);
};

/** An effect that skips the first drawing. */
export const useDidUpdate = (effect: EffectCallback, inputs: DependencyList) => {
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return undefined;
    }
    return effect();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what counts as a change
  }, inputs);
};

/** Runs once in the component's life: after the first change of `inputs` that finds the condition true. */
export const useEffectOnceIf = (effect: () => void, condition: () => boolean, inputs: DependencyList) => {
  const isDone = useRef(false);
  useEffect(() => {
    if (isDone.current || !condition()) return;
    isDone.current = true;
    effect();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what counts as a change
  }, inputs);
};

/** The value of the drawing before this one; at the first drawing, the value itself. */
export const usePrevious = <Value>(value: Value): Value => {
  const previous = useRef(value);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
};

/** The first drawing counts as a change, so from the second one on the flag is always true. */
export const useHasChanged = (value: unknown, initial = false): [boolean] => {
  const hasChanged = useRef(initial);
  useEffect(() => {
    hasChanged.current = true;
  }, [value]);
  return [hasChanged.current];
};

type FetchResultHandlers = {
  /** Absent while there is no result. */
  isSuccessful: boolean | undefined;
  onSuccess?: () => void;
  onFailure?: () => void;
  /** Clears the result, so that each one is handled once. */
  lastly?: () => void;
};

export const useIsFetchSuccessful = ({ isSuccessful, onSuccess, onFailure, lastly }: FetchResultHandlers) => {
  useEffect(() => {
    if (isSuccessful == null) return;
    if (isSuccessful) onSuccess?.();
    else onFailure?.();
    lastly?.();
  }, [isSuccessful, onSuccess, onFailure, lastly]);
};

/** `useCallback` for a callback that may be missing: then there is no function either. */
export const useOptionalCallback = <Args extends unknown[], Result>(
  callback: ((...args: Args) => Result) | undefined,
  inputs: DependencyList,
): ((...args: Args) => Result) | undefined => {
  const hasCallback = callback !== undefined;
  return useMemo(
    () => (callback ? (...args: Args) => callback(...args) : undefined),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what counts as a change
    [hasCallback, ...inputs],
  );
};

/** A number that eases from one value to another once the caller starts the animation. */
export const useEasingAnimation = (settings: {
  initialValue: number;
  finalValue: number;
  duration: number;
}) =>
  useState(() => {
    const animatedValue = new Animated.Value(settings.initialValue);
    const animation = Animated.timing(animatedValue, {
      toValue: settings.finalValue,
      duration: settings.duration,
      easing: Easing.inOut(Easing.ease),
      // Sizes and paddings cannot be moved by the native driver.
      useNativeDriver: false,
    });
    return { animatedValue, animation };
  })[0];

/** Always the newest handler, behind a function that never changes. */
export const useLatest = <Args extends unknown[], Result>(
  handler: (...args: Args) => Result,
): ((...args: Args) => Result) => {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
};

/** Says whether the component has gone: what a slow task brings by then must not lead the user anywhere. */
export const useIsGone = () => {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return useCallback(() => isGone.current, []);
};
