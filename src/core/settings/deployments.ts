export type DeploymentEntry = {
  /** The client's patient app. */
  trelvo3: {
    url: string;
    connection?: string;
    appName?: string;
    connectionChoices?: readonly { label: string; connection: string }[];
  };
  /** The client's administration app. */
  webapp: { url: string; connection: string };
  /** Where the client's identity provider wants a sign-out to end. */
  logout?: string;
};

// Example rows: a deployment brings its own. The first row that fits the page's origin wins.
export const deployments: readonly DeploymentEntry[] = [
  {
    trelvo3: {
      url: 'https://check-in.northgate-mining.example',
      connection: 'northgate-mining',
      appName: 'Northgate Check-in',
      connectionChoices: [
        { label: 'Northgate single sign-on', connection: 'northgate-mining' },
        { label: 'E-mail and password', connection: 'Username-Password-Authentication' },
      ],
    },
    webapp: { url: 'https://admin.northgate-mining.example', connection: 'northgate-mining' },
    logout: 'https://id.northgate-mining.example/signed-out',
  },
  {
    trelvo3: { url: 'https://check-in.harbour-schools.example' },
    webapp: { url: 'https://admin.harbour-schools.example', connection: 'harbour-schools' },
  },
];

/** Sign-in connections by the domain of a person's e-mail address. Example rows as well. */
export const emailConnections: ReadonlyMap<string, string> = new Map([
  ['northgate-mining.example', 'northgate-mining'],
  ['harbour-schools.example', 'harbour-schools'],
]);
