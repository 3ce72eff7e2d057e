/*
 * Sets off a series of timed events for a user with history: brokers write to him, open
 * negotiations go on, and new loads come in with an alert. It runs once for each user, and each
 * event looks at the state of things when it fires, not when it was planned.
 */
import type { User } from '../data/accounts';
import { later } from '../later';
import { dataOf, postLoad, type World } from '../world';
import { sendAlert } from './alerts';
import { writeAsBroker } from './broker';
import { conversationsOf } from './conversations';
import { resumeNegotiations } from './negotiations';

/**
 * An object instead of a bare boolean, so that the flag can be changed in place.
 */
const isLively = dataOf((_: User) => ({ current: false }));

const lines = [
  'Are you still looking for something out of Dallas? I have two more on that lane.',
  'By the way, the receiver is open until 6 pm today.',
  'Just checking in. Any update on your side?',
];

/** A user who signs in finds people at work: one writes to him, and new loads suit his truck. */
export const enliven = (world: World, user: User) => {
  const state = isLively(user);
  // Without this a second sign-in would start all the timers again.
  if (state.current || !user.hasHistory) return;
  state.current = true;
  lines.forEach((text, index) => {
    // The lines come after 15, 90 and 165 seconds.
    later(world, 15 + index * 75, () => {
      const conversation = conversationsOf(world, user).find(({ isPartnerOnline }) => isPartnerOnline);
      const [newest] = conversationsOf(world, user);
      // A broker who is online goes first, else the one with the latest talk. With no conversation
      // at all nothing is written.
      const partner = conversation ?? newest;
      if (partner) writeAsBroker(world, user, partner, text);
    });
  });
  later(world, 45, () => resumeNegotiations(world, user));
  [35, 110, 300, 900].forEach(seconds => {
    later(world, seconds, () => {
      sendAlert(world, user, postLoad(world, { from: 'Dallas, TX', age: 20 }));
    });
  });
};
