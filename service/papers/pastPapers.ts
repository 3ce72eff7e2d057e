/**
 * Lists the folders and papers that a user with a history starts with. Ages are in days before
 * now, so the dates move along with the clock. papers.ts numbers the ids by position, so inserting
 * an entry shifts the ids of those after it.
 */
type PastPaper = readonly [name: string, type: string, isPhoto?: boolean, daysAgo?: number];

/**
 * Without a folder the papers are unsorted. A loadId ties the folder to a booking, and daysAgo
 * also dates the papers that give no age.
 */
type Drawer = { folder?: string; loadId?: string; daysAgo: number; papers: readonly PastPaper[] };

/**
 * The fuel receipts go round this list: number 9 is from Amarillo again. The last of the 34 is 4 +
 * 33 * 12 = 400 days old, still younger than its folder.
 */
const stops = ['Amarillo', 'Tulsa', 'Little Rock', 'Memphis', 'Shreveport', 'El Paso', 'Joplin', 'Abilene'];

/** What the demo user has kept so far. */
export const pastPapers: readonly Drawer[] = [
  {
    folder: 'Spring hay run',
    loadId: '48200083',
    daysAgo: 1,
    papers: [['Rate confirmation 4471', 'RateConfirmation']],
  },
  {
    folder: 'Reefer to the coast',
    loadId: '48200095',
    daysAgo: 3,
    papers: [
      ['Rate confirmation 90118', 'RateConfirmation'],
      ['BOL signed at the dock', 'BillOfLading', true, 2],
      ['Lumper receipt 120 dollars', 'LumperReceipt', true, 2],
    ],
  },
  {
    folder: 'Pallets before the weekend',
    loadId: '48200102',
    daysAgo: 9,
    papers: [
      ['Rate confirmation 77310', 'RateConfirmation'],
      ['Bill of lading 77310', 'BillOfLading'],
      ['POD signed by receiver', 'ProofOfDelivery', true, 6],
    ],
  },
  {
    folder: 'Fuel receipts',
    daysAgo: 420,
    papers: Array.from({ length: 34 }, (_, index): PastPaper => [
      `Fuel ${stops[index % stops.length]} ${index + 1}`,
      'FuelReceipt',
      false,
      4 + index * 12,
    ]),
  },
  {
    folder: 'Insurance and authority',
    daysAgo: 300,
    papers: [
      ['Certificate of insurance', 'Insurance'],
      ['Operating authority letter', 'Other'],
      ['W9 signed', 'Other'],
    ],
  },
  { folder: 'Truck 12 repairs', daysAgo: 120, papers: [] },
  {
    daysAgo: 14,
    papers: [
      ['Detention form Memphis', 'Other'],
      ['Scale ticket', 'Other', true, 11],
      ['Invoice 1043', 'Invoice', false, 40],
    ],
  },
];
