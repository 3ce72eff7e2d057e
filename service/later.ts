import { dataOf, type World } from './world';

const plansOf = dataOf((_: World) => new Set<NodeJS.Timeout>());

/** What the other side will do in a while; forgotten when the world is replaced or the service stops. */
export const later = (world: World, seconds: number, act: () => void) => {
  const timer = setTimeout(() => {
    plansOf(world).delete(timer);
    act();
  }, seconds * 1000);
  plansOf(world).add(timer);
  return () => {
    clearTimeout(timer);
    plansOf(world).delete(timer);
  };
};

export const forgetPlans = (world: World) => {
  plansOf(world).forEach(clearTimeout);
  plansOf(world).clear();
};
