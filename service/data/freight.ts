/*
 * Holds the figures from which loads are made up: places with their weights, kinds of freight with
 * their pay, size and goods, and short notes. A load draws one kind and takes equipment, length,
 * weight and commodity from that same row, so they fit together. marketRate reads the rows too,
 * and it serves both the price of a load and the average shown with it, so changing perMile moves
 * the two together.
 */
import { EquipmentSpecification, EquipmentType } from '../../src/util/domain/equipment';

/** Where freight starts and ends, by how much of it. */
export const hubs: readonly (readonly [string, number])[] = [
  ['Dallas, TX', 9], ['Chicago, IL', 9], ['Atlanta, GA', 8], ['Los Angeles, CA', 8], ['Houston, TX', 7],
  ['Memphis, TN', 6], ['Indianapolis, IN', 6], ['Columbus, OH', 5], ['Fort Worth, TX', 5], ['Phoenix, AZ', 5],
  ['Charlotte, NC', 5], ['Kansas City, MO', 5], ['Nashville, TN', 4], ['Savannah, GA', 4], ['Jacksonville, FL', 4],
  ['Denver, CO', 4], ['Salt Lake City, UT', 4], ['Seattle, WA', 4], ['Newark, NJ', 4], ['Harrisburg, PA', 4],
  ['Ontario, CA', 4], ['Stockton, CA', 4], ['Laredo, TX', 4], ['San Antonio, TX', 3], ['Oklahoma City, OK', 3],
  ['Saint Louis, MO', 3], ['Louisville, KY', 3], ['Cincinnati, OH', 3], ['Detroit, MI', 3], ['Minneapolis, MN', 3],
  ['Milwaukee, WI', 3], ['Omaha, NE', 3], ['Portland, OR', 3], ['Tampa, FL', 3], ['Miami, FL', 3],
  ['New Orleans, LA', 3], ['Birmingham, AL', 3], ['Little Rock, AR', 3], ['Toronto, ON', 3], ['El Paso, TX', 2],
  ['Tulsa, OK', 2], ['Des Moines, IA', 2], ['Albuquerque, NM', 2], ['Boise, ID', 2], ['Spokane, WA', 2],
  ['Reno, NV', 2], ['Las Vegas, NV', 2], ['Richmond, VA', 2], ['Baltimore, MD', 2], ['Buffalo, NY', 2],
  ['Pittsburgh, PA', 2], ['Cleveland, OH', 2], ['Grand Rapids, MI', 2], ['Greensboro, NC', 2], ['Charleston, SC', 2],
  ['Mobile, AL', 2], ['Jackson, MS', 2], ['Lubbock, TX', 2], ['Wichita, KS', 2], ['Sioux Falls, SD', 2],
  ['Fargo, ND', 2], ['Billings, MT', 2], ['Cheyenne, WY', 1], ['Charleston, WV', 1], ['Hartford, CT', 1],
  ['Worcester, MA', 1], ['Manchester, NH', 1], ['Portland, ME', 1], ['Burlington, VT', 1], ['Providence, RI', 1],
  ['Wilmington, DE', 1], ['Anchorage, AK', 1], ['Montreal, QC', 2], ['Mississauga, ON', 2], ['Calgary, AB', 2],
  ['Edmonton, AB', 1], ['Vancouver, BC', 2], ['Winnipeg, MB', 1], ['Moncton, NB', 1], ['Regina, SK', 1],
]; // prettier-ignore

type Freight = {
  /**
   * Also the key by which a row is looked up; a second row for the same equipment would be drawn
   * by share but not found by name.
   */
  equipment: EquipmentType;
  /**
   * Weight in the draw. The rows add up to 100, so 38 means 38 percent of the loads made without a
   * wish for equipment.
   */
  share: number;
  /** Dollars. */
  perMile: number;
  /**
   * Lowest and highest. A highest of 0, as for power only, leaves the length out of the load, and
   * one from 1 to 29 makes a partial load likely.
   */
  length: readonly [number, number];
  /**
   * Lowest and highest, in thousands of pounds: [12, 45] stands for 12,000 to 45,000.
   */
  weight: readonly [number, number];
  commodities: readonly string[];
  /**
   * Left out where a kind has none; its loads are then marked "None".
   */
  specifications?: readonly EquipmentSpecification[];
};

const { AirRide, Chains, Conestoga, HazMat, HotShot, LiftGate, Tarps, TempControlled, Vented } =
  EquipmentSpecification;

export const freight: readonly Freight[] = [
  { equipment: EquipmentType.Van, share: 38, perMile: 2.1, length: [48, 53], weight: [12, 45], commodities: ['Paper rolls', 'Packaged food', 'Auto parts', 'Retail goods', 'Plastic resin'], specifications: [AirRide, LiftGate, HazMat] },
  { equipment: EquipmentType.Reefer, share: 19, perMile: 2.5, length: [48, 53], weight: [18, 44], commodities: ['Frozen poultry', 'Fresh produce', 'Dairy', 'Beverages'], specifications: [TempControlled] },
  { equipment: EquipmentType.Flatbed, share: 20, perMile: 2.65, length: [40, 53], weight: [20, 48], commodities: ['Steel coils', 'Lumber', 'Roofing', 'Rebar', 'Pipe'], specifications: [Tarps, Chains, Conestoga] },
  { equipment: EquipmentType.StepDeck, share: 6, perMile: 2.8, length: [40, 53], weight: [15, 46], commodities: ['Farm machinery', 'Skid steers', 'Steel beams'], specifications: [Chains, Tarps] },
  { equipment: EquipmentType.PowerOnly, share: 4, perMile: 1.85, length: [0, 0], weight: [10, 44], commodities: ['Loaded trailer', 'Empty trailer'] },
  { equipment: EquipmentType.BoxTruck, share: 3, perMile: 1.7, length: [12, 26], weight: [1, 10], commodities: ['Furniture', 'Appliances'], specifications: [LiftGate] },
  { equipment: EquipmentType.RemovableGooseneck, share: 3, perMile: 3.6, length: [30, 53], weight: [30, 48], commodities: ['Excavator', 'Wheel loader'] },
  { equipment: EquipmentType.HopperBottom, share: 2, perMile: 2.4, length: [40, 42], weight: [40, 48], commodities: ['Corn', 'Soybean meal'] },
  { equipment: EquipmentType.Tanker, share: 1, perMile: 3, length: [42, 48], weight: [38, 46], commodities: ['Vegetable oil'], specifications: [HazMat] },
  { equipment: EquipmentType.Container, share: 2, perMile: 2.7, length: [20, 40], weight: [18, 42], commodities: ['Import goods'] },
  { equipment: EquipmentType.CargoVan, share: 1, perMile: 1.3, length: [8, 12], weight: [1, 3], commodities: ['Medical supplies'], specifications: [HotShot, Vented] },
  { equipment: EquipmentType.Auto, share: 1, perMile: 2.9, length: [50, 53], weight: [20, 40], commodities: ['7 passenger cars'] },
]; // prettier-ignore

/** What a mile pays on the market; short trips pay more for each. */
export const marketRate = (equipment: string | undefined, miles: number): number => {
  // An unknown or missing equipment gets 2.2 rather than an error.
  const perMile = freight.find(kind => kind.equipment === equipment)?.perMile ?? 2.2;
  // Spreads a fixed 120 dollars over the trip. A van at 600 miles gets 2.1 + 0.2 = 2.30, at 40
  // miles 2.1 + 120 / 80 = 3.60. The floor of 80 caps the extra at 1.50 and rules out a division
  // by zero.
  return Math.round((perMile + 120 / Math.max(miles, 80)) * 100) / 100;
};

/**
 * About a third of the made-up loads carry one of these.
 */
export const loadNotes: readonly string[] = [
  'Tracking required. Detention after 2 hours.',
  'First come, first served 7:00-15:00.',
  'Driver assist, no touch on delivery. Lumper reimbursed.',
  'Must have two load bars and food-grade trailer.',
  'Call for the appointment time. Straight through.',
];
