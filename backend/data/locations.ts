/*
 * Turns short hand-written tables into the `Location` resources for vaccination clinics. Rows come
 * from two places: `clinics` holds complete entries, while `townClinics` crosses the rows of
 * `towns` with those of `inEveryTown`. Both end up as `Clinic` values, so a single mapping at the
 * end can give them an id, phone number, booking link and position. Positions are stored as
 * offsets from the region's city in `places`, and become real coordinates only in `positionOf`.
 * Ids and phone numbers depend on a row's place in the joined list, so the order of the tables
 * matters.
 */
import type { RegionCode } from '../appConstants';
import type { Resource } from '../searchReply';
import { places } from './places';

/**
 * Both languages share one string, because the locations are built once and not per locale.
 */
const everyDay = 'Every day / Tous les jours : 9:00–17:00';
const weekdays = 'Monday to Friday / Du lundi au vendredi : 8:00–20:00';

/**
 * A row before it becomes a resource. Without `kind` the location has no description, and without
 * `unit` its address has a single line.
 */
type Clinic = {
  region: RegionCode;
  name: string;
  kind?: string;
  street: string;
  unit?: string;
  city: string;
  /**
   * How far north of the region's largest city the clinic is, in hundredths of a degree; `east` is
   * the same towards the east. A mobile clinic has neither.
   */
  north?: number;
  east?: number;
  hours: string;
};

// biome-ignore format: a table reads best with one row a line
const clinics: Clinic[] = [
  { region: 'VM-EV', name: 'Harbour Street Clinic', kind: 'Walk-in clinic', street: '12 Harbour Street', city: 'Valmarin', north: 0, east: 1, hours: weekdays },
  { region: 'VM-EV', name: 'Cedar Hall Vaccination Centre', kind: 'Vaccination centre', street: '480 Cedar Avenue', city: 'Valmarin', north: -4, east: 6, hours: everyDay },
  { region: 'VM-EV', name: 'Fern Islands Pharmacy', kind: 'Pharmacy', street: '3 Ferry Road', city: 'Fernport', north: 31, east: -58, hours: weekdays },
  { region: 'VM-EV', name: 'Orchard Lakes Health Centre', kind: 'Health centre', street: '77 Lakeview Drive', city: 'Orchard Lakes', north: 62, east: 355, hours: weekdays },
  { region: 'VM-GL', name: 'Lakeport Exhibition Hall', kind: 'Vaccination centre', street: '200 Exhibition Way', unit: 'East entrance, Hall B', city: 'Lakeport', north: 1, east: 0, hours: everyDay },
  { region: 'VM-GL', name: 'Five Bridges Pharmacy', street: '9 Mill Lane', city: 'Five Bridges', north: -22, east: -40, hours: weekdays },
  { region: 'VM-GL', name: 'Capital District Health Centre', kind: 'Health centre', street: '1 Parliament Square', city: 'Bellerive', north: 18, east: 370, hours: weekdays },
  { region: 'VM-MV', name: 'Clinique des Ormes', kind: 'Clinique', street: '45, rue des Ormes', city: 'Montverre', north: 2, east: -1, hours: everyDay },
  { region: 'VM-MV', name: 'Pharmacie du Vieux-Moulin', kind: 'Pharmacie', street: '8, place du Marché', city: 'Vieux-Moulins', north: 24, east: 71, hours: weekdays },
  { region: 'VM-BR', name: 'Foothills Health Centre', kind: 'Health centre', street: '310 Ridge Road', city: 'Brisemont', north: 3, east: 2, hours: weekdays },
  { region: 'VM-AU', name: 'Fontclair Pharmacy', kind: 'Pharmacy', street: '64 Main Street', city: 'Fontclair', north: -1, east: 3, hours: weekdays },
  { region: 'VM-CH', name: 'Lantern Coast Clinic', kind: 'Walk-in clinic', street: '5 Lighthouse Road', city: 'Clearhaven', north: 4, east: -6, hours: weekdays },
  { region: 'VM-GL', name: 'Grand Lakes Mobile Clinic', kind: 'Mobile clinic', street: 'A different stop each day', city: 'Lakeport', hours: weekdays },
];

/**
 * Offsets of the town itself, in the same hundredths of a degree as in `Clinic`. A town at 0, 0 is
 * the region's city in `places`.
 */
type Town = [region: RegionCode, name: string, north: number, east: number];

// biome-ignore format: short rows read best side by side
const towns: Town[] = [
  ['VM-GL', 'Amberford', 22, -18], ['VM-GL', 'Maple Ridge', 35, 30], ['VM-GL', 'Birchfield', -44, 20],
  ['VM-GL', 'Granary Cross', -12, 40], ['VM-GL', 'Heron Falls', 12, 62], ['VM-GL', 'Millbrook', 52, 84],
  ['VM-GL', 'Otter Creek', -38, 78], ['VM-GL', 'Stonewell', 100, 58], ['VM-GL', 'Larchmont', 24, -84],
  ['VM-GL', 'Wrenford', -14, -96], ['VM-GL', 'Eastmere', 20, 122], ['VM-GL', 'Fox Hollow', 84, 126],
  ['VM-GL', 'Northgate', 76, 160], ['VM-GL', 'Cloverdale', -16, 112], ['VM-GL', 'Pinecrest', 126, 100],
  ['VM-GL', 'Ashby Mills', 56, -128],
  ['VM-EV', 'Estremont', 40, 45], ['VM-EV', 'Cascade Springs', 18, 110],
  ['VM-LK', 'Prairie View', 0, 0],
  ['VM-DV', 'Dunmouth', 0, 0],
  ['VM-MR', 'Port Marsolle', 0, 0],
  ['VM-HD', 'Gull Point', 0, 0],
  ['VM-LR', 'Silver Landing', 0, 0],
  ['VM-FR', 'Frost Harbour', 0, 0],
  ['VM-PC', 'Aurora Bay', 0, 0],
];

// biome-ignore format: a table reads best with one row a line
const inEveryTown = [
  { suffix: 'Health Centre', kind: 'By appointment', street: 'Station Road', north: 3, east: -4, hours: weekdays },
  { suffix: 'Pharmacy', kind: 'Walk-ins welcome', street: 'Market Street', north: -3, east: 0, hours: everyDay },
  { suffix: 'Community Hall', kind: 'Vaccination centre', street: 'Park Avenue', north: 2, east: 5, hours: everyDay },
];

/**
 * Three clinics for each town, with the offsets of town and clinic added up. Amberford (22, -18)
 * and its Health Centre (3, -4) give north 25, east -22. `index` counts towns, not clinics, so the
 * three share a house number on different streets: 4 in Amberford, 11 in Maple Ridge. `suffix` is
 * taken out first, so that it ends up in the name only.
 */
const townClinics = towns.flatMap(([region, city, north, east], index) =>
  inEveryTown.map(
    ({ suffix, ...clinic }): Clinic => ({
      ...clinic,
      region,
      city,
      name: `${city} ${suffix}`,
      street: `${7 * index + 4} ${clinic.street}`,
      north: north + clinic.north,
      east: east + clinic.east,
    }),
  ),
);

/**
 * Adds the offsets to the region's city. Orchard Lakes, with north 62 and east 355, lies at 49.3 +
 * 0.62 = 49.92 and -123.1 + 3.55 = -119.55.
 */
function positionOf({ region, north, east }: Clinic) {
  // Compares with `undefined`, because 0 is a real offset: Harbour Street Clinic has north 0 and
  // must keep its position.
  if (north === undefined || east === undefined) return undefined;
  const { latitude, longitude } = places[region];
  return { latitude: latitude + north / 100, longitude: longitude + east / 100 };
}

/** Where people get vaccinated. */
export const locations: Resource[] = [...clinics, ...townClinics].map((clinic, index) => {
  // Counts from 1 across both lists, so a row inserted in the middle changes the id, phone number
  // and booking link of the rows after it. Append to `towns` to keep the existing ones.
  const id = `clinic-${index + 1}`;
  // The phone number ends in `index + 10`, which keeps it at two digits from the start: 0110 for
  // the first clinic and 0197 for the last of the 88. From the 91st row on it would have three
  // digits.
  return {
    resourceType: 'Location',
    id,
    name: clinic.name,
    description: clinic.kind && `${clinic.kind}.`,
    address: { line: [clinic.street, clinic.unit].filter(Boolean), city: clinic.city },
    telecom: [
      { system: 'phone', value: `1-800-555-01${String(index + 10)}`, rank: 1 },
      { system: 'url', value: `https://appointments.velmora.example/book?at=${id}`, rank: 1 },
    ],
    position: positionOf(clinic),
    availabilityExceptions: clinic.hours,
  };
});
