/**
 * The trends tool of the national health agency, and the newer page that leads to it. Example
 * addresses: a deployment brings its own.
 */
export const trendsPages = {
  trends: {
    healthRegionKey: 'HR',
    en: 'https://pulseboard.health-agency.velmora.example/en?HR=1&mapOpen=false',
    fr: 'https://pulseboard.health-agency.velmora.example/fr?HR=1&mapOpen=false',
  },
  redirect: {
    healthRegionKey: 'location',
    en: 'https://health-agency.velmora.example/covid-19/redirect/?source=Solvane&location=1',
    fr: 'https://health-agency.velmora.example/covid-19/redirige/?source=Solvane&location=1',
  },
};
