export type DeploymentEntry = {
  /** The organisation's patient app. */
  trelvo3: {
    url: string;
    connection?: string;
    appName?: string;
    connectionChoices?: readonly { label: string; connection: string }[];
  };
  /** The organisation's administration app. */
  webapp: { url: string; connection: string };
  /** The URL to open after a sign-out, as the organisation's identity provider requires. */
  logout?: string;
};

// Examples, which a real deployment replaces. The first entry with the page's origin applies.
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

/**
 * Sign-in connections by the domain of the user's e-mail address. The entries are examples, which a
 * real deployment replaces.
 */
export const emailConnections: ReadonlyMap<string, string> = new Map([
  ['northgate-mining.example', 'northgate-mining'],
  ['harbour-schools.example', 'harbour-schools'],
]);
