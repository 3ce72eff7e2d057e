/*
 * Makes up the brokers that post loads. createBrokers walks through all pairs of first and last
 * words, so each of the 72 brokers has its own name and id, while the rest comes from the Random
 * that is passed in. The order of the draws matters: with a repeatable source, adding or moving
 * one changes the values drawn after it. Web and email addresses are derived from the broker's
 * name, so they fit it.
 */
import { CompanyCategory } from '../../src/util/domain/business';
import type { Company } from '../../src/util/domain/company';
import { placeNamed } from './places';
import type { Random } from './random';

export type Broker = Company & {
  id: string;
  name: string;
  /** Texts as its loads show them. */
  contacts: { id: string; name: string; phone: string; email: string }[];
  credit: { score: number; daysToPay: number };
};

const firstWords = [
  'Amber Fork', 'Basswood', 'Copper Lantern', 'Driftwell', 'Elm Hollow', 'Fairmile', 'Granite Gate', 'Harrow',
  'Ironbark', 'Juniper Line', 'Kestrel Bend', 'Larkstone', 'Marrow Creek', 'Northquay', 'Oxbow', 'Pinder',
  'Quillmark', 'Redcastle', 'Saltbrook', 'Tallgrass', 'Umberfield', 'Vantry', 'Wexcombe', 'Yarrow Point',
]; // prettier-ignore
const lastWords = ['Logistics', 'Freight Brokers', 'Transport Services'];

const people = [
  'Dana Whitfield', 'Marcus Oyelaran', 'Priya Raman', 'Tom Haverford', 'Luz Delgado', 'Kevin Marsh', 'Aisha Bello',
  'Grant Kowalski', 'Renee Thibault', 'Sam Okafor', 'Holly Brandt', 'Victor Nunez', 'Carol Jensen', 'Omar Haddad',
  'Beth Stroud', 'Nate Fairchild', 'Ivy Nakamura', 'Doug Petersen', 'Tasha Greene', 'Leo Marchetti',
]; // prettier-ignore

const homes = [
  'Chicago, IL',
  'Dallas, TX',
  'Atlanta, GA',
  'Omaha, NE',
  'Toronto, ON',
  'Phoenix, AZ',
  'Columbus, OH',
];

/**
 * The second number is a weight, not a percentage: 12 of 23 makes about half of them plain
 * brokers.
 */
const categories = [
  [CompanyCategory.Broker, 12],
  [CompanyCategory.PL3, 4],
  [CompanyCategory.BrokerCarrier, 3],
  [CompanyCategory.FreightForwarder, 2],
  [CompanyCategory.ShipperManufacturer, 2],
] as const;

/** Numbers from the block that telephone companies never give to anybody. */
const phoneNumber = (random: Random) => `${random.between(201, 979)}55501${random.between(10, 99)}`;

const createBroker = (random: Random, index: number): Broker => {
  // Index 25 gives word 25 % 24 = 1 and, rounded down, ending 25 / 24 = 1: "Basswood Freight
  // Brokers". From 72 on there is no ending left.
  const name = `${firstWords[index % firstWords.length]} ${lastWords[Math.floor(index / firstWords.length)]}`;
  const domain = `${name.toLowerCase().replace(/\W+/g, '')}.example`;
  const home = placeNamed(random.pick(homes));
  const category = random.weighted(categories);
  // Drawn before the category is looked at, so a shipper uses up a draw as well but gets neither
  // number.
  const docket = random.between(120_000, 998_000);
  return {
    id: String(71_000 + index),
    name,
    category,
    ...(category !== CompanyCategory.ShipperManufacturer && {
      docketNumber: { prefix: 'MC', number: docket },
      brokerMcNumber: docket,
    }),
    usdotNumber: random.between(1_100_000, 3_900_000),
    address: {
      addressLine1: `${random.between(100, 9_900)} Commerce Parkway`,
      city: home.city,
      state: home.state,
      zipCode: home.zipCode,
    },
    phone: { number: phoneNumber(random) },
    fax: { number: phoneNumber(random) },
    webSite: `https://www.${domain}`,
    isTia: random.chance(0.6),
    isOcfp: random.chance(0.4),
    contacts: Array.from({ length: random.between(1, 4) }, (_, place) => {
      // One person may be picked twice for a broker; the place in the list keeps the ids apart,
      // such as 71025-0 and 71025-1.
      const person = random.pick(people);
      return {
        id: `${71_000 + index}-${place}`,
        name: person,
        phone: phoneNumber(random),
        email: `${person.toLowerCase().replace(/\W+/g, '.')}@${domain}`,
      };
    }),
    credit: { score: random.between(58, 99), daysToPay: random.between(14, 62) },
  };
};

export const createBrokers = (random: Random): Broker[] =>
  Array.from({ length: firstWords.length * lastWords.length }, (_, index) => createBroker(random, index));
