/**
 * Sample conversations about loads, built from two sources: a few recent ones written by hand,
 * then thirty generated ones that reuse a small set of short dialogues. Ages are in hours before
 * now, and the lines of a talk run from the oldest to the newest. A line may carry the name of a
 * document as its third element.
 */
type Line = readonly [who: 'carrier' | 'broker', text: string, document?: string];

type PastTalk = {
  loadId: string;
  /**
   * Fractions are allowed: 0.3 stands for 18 minutes.
   */
  hoursAgo: number;
  lines: readonly Line[];
  /** How many of the last lines wait to be read. */
  unread?: number;
  isOnline?: boolean;
};

/**
 * Shared out in turn by index modulo the five entries, so the generated talk at index 7 gets the
 * third one and each serves six talks. Adding an entry changes which dialogue most of the
 * generated loads show.
 */
const openings: readonly (readonly Line[])[] = [
  [
    ['carrier', 'Good morning, is this one still open?'],
    ['broker', 'Sorry, it was covered an hour ago. I will keep you in mind for the next one.'],
  ],
  [
    ['carrier', 'What is the best you can do on the rate?'],
    ['broker', 'We are at the top already. Fuel is included.'],
    ['carrier', 'Then I have to pass, thank you.'],
  ],
  [
    ['carrier', 'Can I pick up in the evening?'],
    ['broker', 'The dock closes at 5 pm. The next morning from 7 works too.'],
  ],
  [
    ['broker', 'Do you have a liftgate on that truck?'],
    ['carrier', 'No, dock to dock only.'],
  ],
  [
    ['carrier', 'Do you need the driver to load?'],
    ['broker', 'No touch freight, shrink-wrapped pallets.'],
    ['carrier', 'Sounds good.'],
  ],
];

/**
 * Ages must rise and stay below 30 hours, the age of the first generated talk, to keep the whole
 * list newest first. The unread counts reach back from the end: 2 in the first talk covers both
 * closing lines of the broker, 1 in the second only the line with the document.
 */
const recent: readonly PastTalk[] = [
  {
    loadId: '48200021',
    hoursAgo: 0.3,
    isOnline: true,
    unread: 2,
    lines: [
      ['carrier', 'Hi, I am empty nearby tomorrow morning. Is this load still available?'],
      ['broker', 'It is. What do you need to run it?'],
      ['carrier', 'I could do it for 200 more than posted. Two drops take most of a day.'],
      ['broker', 'Let me ask the shipper.'],
      ['broker', 'They agree to 150 more if you can be there by 9 am. Does that work for you?'],
    ],
  },
  {
    loadId: '48200083',
    hoursAgo: 2,
    unread: 1,
    lines: [
      ['carrier', 'The truck is rolling. I should be at the shipper by noon.'],
      ['broker', 'Perfect. The pickup number is 4471, ask for dock 12.'],
      ['broker', 'Here is the signed rate confirmation.', 'Rate confirmation.pdf'],
    ],
  },
  {
    loadId: '48200095',
    hoursAgo: 5,
    lines: [
      ['broker', 'Any news from the road?'],
      ['carrier', 'Loaded and sealed. I will be there tomorrow at 8.'],
      ['broker', 'Great, drive safely! The receiver wants a call 30 minutes out: https://dock.example/call'],
    ],
  },
  {
    loadId: '48200034',
    hoursAgo: 22,
    lines: [
      ['carrier', 'Is there a slot on Tuesday?'],
      ['broker', 'Yes, 10 am or 2 pm. Which one shall I book?'],
      ['carrier', '10 am, please.'],
    ],
  },
];

/** What the demo user and his brokers wrote so far, the newest first. */
export const pastTalks: readonly PastTalk[] = [
  ...recent,
  ...Array.from({ length: 30 }, (_, index) => ({
    loadId: String(48_200_120 + index * 7),
    hoursAgo: 30 + index * 19,
    lines: openings[index % openings.length] ?? [],
  })),
];
