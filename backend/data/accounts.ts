import { emailConnections } from '../appConstants';

export const passwordConnection = 'Username-Password-Authentication';

export type Account = {
  userId: string;
  email: string;
  emailVerified: boolean;
  /** How the person signs in: with a password, or through an organisation's own service. */
  connection: string;
  /** Absent while a sample account still has the sample password. */
  passwordHash?: string;
  /** The account's preferred language. */
  locale?: string;
  roles: string[];
  tours: { id: string; [field: string]: unknown }[];
};

export function newAccount(userId: string, email: string, details?: Partial<Account>): Account {
  return {
    userId,
    email,
    emailVerified: true,
    connection: passwordConnection,
    roles: ['patient'],
    tours: [],
    ...details,
  };
}

// The worker belongs to the first organisation with single sign-on, if the deployment has any.
const [[workerDomain, workerConnection] = ['work.example', 'work']] = emailConnections;

export const sampleAccounts = {
  member: newAccount('user-member', 'member@velmora.example'),
  newcomer: newAccount('user-newcomer', 'newcomer@velmora.example'),
  unverified: newAccount('user-unverified', 'unverified@velmora.example', { emailVerified: false }),
  worker: newAccount('user-worker', `worker@${workerDomain}`, { connection: workerConnection }),
};

export type SampleAccountName = keyof typeof sampleAccounts;
