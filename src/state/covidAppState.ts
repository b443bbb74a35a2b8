import type { UserProfile } from '@/core/appState';

/** A device's audience tags: "everyone", "web", "geo:prov:ev", "action.X.completed.total:3". */
export type Audience = readonly string[];

/** Decision support wraps these records; here only their source counts. */
export type FactRecord = { readonly source?: string; readonly [field: string]: unknown };

export const NotificationPermission = { NotSet: 0, Denied: 1, Granted: 2 } as const;
export type NotificationPermission =
  (typeof NotificationPermission)[keyof typeof NotificationPermission];

/** Local time of day. */
type TimeOfDay = { hour: number; minute: number };

export type NotificationSettings = {
  /** The answer to the last request for push permission. */
  permission: NotificationPermission;
  allowPushNotifications: boolean;
  symptomTracker: boolean;
  symptomTrackerTime?: TimeOfDay | null;
  firstReminderTimestamp?: string | null;
  /** The offer of a reminder after the first check has been shown or answered. */
  skipSymptomTrackerReminder: boolean;
  /** A pulse that makes the reminder maintenance run. */
  runReminderMaintenance: boolean;
  vaccines: boolean;
};

export type ResponseIndexEntry = {
  responseReference: string;
  date: string;
  /** Answered for somebody else: no history, count or "last" selector shows it. */
  incognito?: true;
};

export type DeviceGeolocation = { latitude: number; longitude: number; timestamp: number };

export type AppReference = { reference?: string; display?: string };

export type OrganizationRegistration = {
  patient: AppReference;
  organization: AppReference;
  observations: readonly unknown[];
};

export type AppConfig = { features: Readonly<Record<string, boolean>>; [member: string]: unknown };

type FeedItemMark = { archived?: boolean; assigned?: string };
export type FeedItemMeta = Readonly<Record<string, FeedItemMark>>;

export type ContentStatus = 'draft' | undefined;

export type CovidAppState = {
  appConfig: AppConfig;
  appUpdateAvailable: boolean;
  appUpdateDismissed: boolean;
  audience: Audience;
  /** The tags that a submit has granted or withdrawn. They decide a merge of two audiences. */
  scoredTags?: Audience;
  province: string | null;
  /** In the form "A1A 1A1". */
  postalCode: string | null;
  geolocation: DeviceGeolocation | null;
  /** The last choice on the device-location switch. */
  locationRequested: boolean;
  /** A position was obtained. */
  deviceLocationSetting: boolean;
  isLanguageSet: boolean;
  isProvinceSet: boolean;
  onboarded: boolean;
  appVisitNum: number;
  feedItemMeta: FeedItemMeta;
  notificationSettings: NotificationSettings;
  /** By plan-definition action id; each list oldest first. */
  responseIndex: Readonly<Record<string, readonly ResponseIndexEntry[]>>;
  lastSelfCheckDateTime?: string;
  /** Dates the risk status: other self-checks don't renew it. */
  lastStatusCheckInDateTime?: string;
  /** Only the reply to this registration may replace the audience. */
  lastSaveDeviceInfoRequest?: string;
  contentStatus?: ContentStatus;
  askShareLocation: boolean;
  userHasHealthProfile: boolean;
  isBetaContentTester: boolean;
  /** Never persisted, so true after every cold start. */
  appStartedFromClose: boolean;
  /** By resource reference: "Kindness/12". */
  likes: Readonly<Record<string, boolean>>;
  organizationRegistrations: readonly OrganizationRegistration[];
  /** The name and expiry window of each organisation in the last loaded profile, by reference. */
  organizationWindows?: UserProfile['organizationPreferences'];
  facts: readonly FactRecord[];
  /** Sync ids of the pre-filled answers that the person has removed and not given anew. */
  removedAnswers: readonly string[];
  skipRiskStatusOnboard: boolean;
  suppressEmailVerification: string | null;
  startedDateTime: string;
  /** The push token. */
  deviceToken?: string;
  /** Kept by the persistence layer. */
  _persist?: { version: number; rehydrated: boolean };
};

declare module '@/core/store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: only an interface takes rows from other files
  interface RootSlices {
    omv: CovidAppState;
  }
}
