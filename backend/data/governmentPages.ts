import { english, french, type WebsitePage } from './websitePages';

/** The pages outside the app to which the sample content links, by URL, in both languages. */
export const governmentPages: Record<string, WebsitePage[]> = {
  'https://health.velmora.example/covid-19': [
    english(
      'Current advice',
      'Stay home when you feel sick, wash your hands often, and air your rooms.',
    ),
    french(
      'Conseils actuels',
      'Restez chez vous si vous êtes malade, lavez-vous les mains et aérez.',
    ),
  ],
  'https://health.velmora.example/vaccines/priority-groups': [
    english(
      'Priority groups',
      'Care homes, hospitals and shelters come first, then people at higher risk.',
    ),
    french(
      'Groupes prioritaires',
      'D’abord les foyers, hôpitaux et refuges, puis les personnes à risque.',
    ),
  ],
  'https://health.velmora.example/vaccines/booking': [
    english(
      'Booking a vaccine',
      'Everybody who is 65 or older can book at a clinic of their choice.',
    ),
    french('Prendre rendez-vous', 'Dès 65 ans, vous pouvez réserver à la clinique de votre choix.'),
  ],
  'https://health.velmora.example/vaccines/care-homes': [
    english(
      'Vaccines in care homes',
      'Mobile teams visit each home. Residents need no appointment.',
    ),
    french(
      'Vaccins dans les foyers',
      'Des équipes mobiles visitent chaque foyer, sans rendez-vous.',
    ),
  ],
  'https://health.velmora.example/vaccines/safety': [
    english(
      'Safety reports',
      'Every reported side effect is reviewed. A summary appears each week.',
    ),
    french(
      'Rapports de surveillance',
      'Chaque effet signalé est examiné. Un bilan paraît chaque semaine.',
    ),
  ],
  'https://travel.velmora.example/advisories': [
    english(
      'Travel advisories',
      'Avoid travel that can wait. Watch for symptoms for 14 days afterwards.',
    ),
    french(
      'Avis aux voyageurs',
      'Reportez les voyages non essentiels. Surveillez ensuite vos symptômes.',
    ),
  ],
  'https://pulseboard.health-agency.velmora.example/en': [
    english('COVID-19 trends', 'A real trends tool charts the cases of your health region here.'),
  ],
  'https://pulseboard.health-agency.velmora.example/fr': [
    french(
      'Tendances de la COVID-19',
      'Un véritable outil présente ici les cas de votre région sanitaire.',
    ),
  ],
  'https://health.estrevale.example/ask-us/covid-19-vaccine': [
    english('Ask us', 'Estrevale Health answers your questions about vaccines at 8-1-1.'),
    french(
      'Posez-nous vos questions',
      'Santé Estrevale répond à vos questions sur les vaccins au 8-1-1.',
    ),
  ],
  'https://appointments.velmora.example/book': [
    english(
      'Appointments',
      'This sample clinic takes no bookings. A real one shows its free times here.',
    ),
    french('Rendez-vous', 'Cette clinique fictive ne prend pas de rendez-vous.'),
  ],
};
