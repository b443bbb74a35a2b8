import type { RegionCode } from '../appConstants';
import type { Resource } from '../searchReply';
import { places } from './places';

const everyDay = 'Every day / Tous les jours : 9:00–17:00';
const weekdays = 'Monday to Friday / Du lundi au vendredi : 8:00–20:00';

type Clinic = {
  region: RegionCode;
  name: string;
  kind: string;
  street: string;
  city: string;
  /** In hundredths of a degree from the region's largest city. */
  north: number;
  east: number;
  hours: string;
};

// biome-ignore format: a table reads best with one row a line
const clinics: Clinic[] = [
  { region: 'VM-EV', name: 'Harbour Street Clinic', kind: 'Walk-in clinic', street: '12 Harbour Street', city: 'Valmarin', north: 0, east: 1, hours: weekdays },
  { region: 'VM-EV', name: 'Cedar Hall Vaccination Centre', kind: 'Vaccination centre', street: '480 Cedar Avenue', city: 'Valmarin', north: -4, east: 6, hours: everyDay },
  { region: 'VM-EV', name: 'Fern Islands Pharmacy', kind: 'Pharmacy', street: '3 Ferry Road', city: 'Fernport', north: 31, east: -58, hours: weekdays },
  { region: 'VM-EV', name: 'Orchard Lakes Health Centre', kind: 'Health centre', street: '77 Lakeview Drive', city: 'Orchard Lakes', north: 62, east: 355, hours: weekdays },
  { region: 'VM-GL', name: 'Lakeport Exhibition Hall', kind: 'Vaccination centre', street: '200 Exhibition Way', city: 'Lakeport', north: 1, east: 0, hours: everyDay },
  { region: 'VM-GL', name: 'Five Bridges Pharmacy', kind: 'Pharmacy', street: '9 Mill Lane', city: 'Five Bridges', north: -22, east: -40, hours: weekdays },
  { region: 'VM-GL', name: 'Capital District Health Centre', kind: 'Health centre', street: '1 Parliament Square', city: 'Bellerive', north: 18, east: 370, hours: weekdays },
  { region: 'VM-MV', name: 'Clinique des Ormes', kind: 'Clinique', street: '45, rue des Ormes', city: 'Montverre', north: 2, east: -1, hours: everyDay },
  { region: 'VM-MV', name: 'Pharmacie du Vieux-Moulin', kind: 'Pharmacie', street: '8, place du Marché', city: 'Vieux-Moulins', north: 24, east: 71, hours: weekdays },
  { region: 'VM-BR', name: 'Foothills Health Centre', kind: 'Health centre', street: '310 Ridge Road', city: 'Brisemont', north: 3, east: 2, hours: weekdays },
  { region: 'VM-AU', name: 'Fontclair Pharmacy', kind: 'Pharmacy', street: '64 Main Street', city: 'Fontclair', north: -1, east: 3, hours: weekdays },
  { region: 'VM-CH', name: 'Lantern Coast Clinic', kind: 'Walk-in clinic', street: '5 Lighthouse Road', city: 'Clearhaven', north: 4, east: -6, hours: weekdays },
];

/** Where people get vaccinated. */
export const locations: Resource[] = clinics.map((clinic, index) => {
  const { latitude, longitude } = places[clinic.region];
  const id = `clinic-${index + 1}`;
  return {
    resourceType: 'Location',
    id,
    name: clinic.name,
    description: clinic.kind,
    address: { line: [clinic.street], city: clinic.city },
    telecom: [
      { system: 'phone', value: `1-800-555-01${String(index + 10)}`, rank: 1 },
      { system: 'url', value: `https://appointments.velmora.example/${id}`, rank: 1 },
    ],
    position: {
      latitude: latitude + clinic.north / 100,
      longitude: longitude + clinic.east / 100,
    },
    availabilityExceptions: clinic.hours,
  };
});
