import { createDemoUsers, createNewcomer, type User } from './data/accounts';
import { type Broker, createBrokers } from './data/companies';
import { createLoad, LoadBoard, type LoadWish, type PostedLoad } from './data/loads';
import { createRandom, type Random } from './data/random';
import { sampleLoads } from './data/sampleLoads';
import type { Hub } from './hub';
import { createSwitches, type Switches } from './switches';
import { Tokens } from './tokens';

/** All that the service knows. A reset makes a new one. */
export type World = {
  hub: Hub;
  switches: Switches;
  tokens: Tokens;
  users: User[];
  brokers: Broker[];
  board: LoadBoard;
  random: Random;
};

type Seed = { loads: number; users: () => User[] };

export const seeds = {
  /** A user with a company, a truck and a history. */
  demo: { loads: 600, users: createDemoUsers },
  /** Somebody who has just signed up and not confirmed the e-mail address yet. */
  newcomer: { loads: 600, users: createNewcomer },
  large: { loads: 2000, users: createDemoUsers },
} satisfies Record<string, Seed>;

export type SeedName = keyof typeof seeds;

export const isSeedName = (name: string): name is SeedName => Object.hasOwn(seeds, name);

export const createWorld = (seedName: SeedName, hub: Hub, isLively = false): World => {
  const seed = seeds[seedName];
  const random = createRandom(20_260_714);
  const brokers = createBrokers(random);
  const board = new LoadBoard();
  for (const [id, wish] of sampleLoads) board.put(createLoad(random, id, brokers, wish));
  for (let index = sampleLoads.length; index < seed.loads; index++) {
    board.put(createLoad(random, String(48_200_000 + index), brokers));
  }
  return {
    hub,
    switches: createSwitches(isLively),
    tokens: new Tokens(),
    users: seed.users(),
    brokers,
    board,
    random,
  };
};

export const postLoad = ({ board, random, brokers }: World, wish: LoadWish): PostedLoad =>
  board.put(createLoad(random, String(48_900_000 + board.revision), brokers, { age: 0, ...wish }));

/**
 * What a feature keeps for a world or a user: made when first asked for, gone with its owner. So a feature's file
 * holds its own data and its own seed.
 */
export const dataOf = <Owner extends object, Data>(
  make: (owner: Owner) => Data,
): ((owner: Owner) => Data) => {
  const kept = new WeakMap<Owner, Data>();
  return owner => {
    const known = kept.get(owner);
    if (known !== undefined) return known;
    const made = make(owner);
    kept.set(owner, made);
    return made;
  };
};
