import type { UserProfile } from '@/core/appState';

/** A device's audience tags: "everyone", "web", "geo:prov:ev", "action.X.completed.total:3". */
export type Audience = readonly string[];

/** A stored fact. Decision support defines its fields, of which `src/state` reads only a few. */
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
  /** The user has already seen or answered the offer of a reminder after their first check. */
  skipSymptomTrackerReminder: boolean;
  /** Set to true to make `ReminderMaintenance` run, which sets it back to false. */
  runReminderMaintenance: boolean;
  vaccines: boolean;
};

export type ResponseIndexEntry = {
  responseReference: string;
  date: string;
  /**
   * The answers are for somebody else. Selectors and counts of the user's responses skip the entry.
   */
  incognito?: true;
  /** The answers could not be scored, so the device holds no advice for them. */
  unscored?: true;
  /** The tags that the answers gave to the user. The next response to the action removes them. */
  tags?: Audience;
};

/** What the result of a check changes in the tags of the person who answered. */
export type ScoredTags = {
  removed: Audience;
  added: Audience;
  /** False if the answers could not be scored. They still remove the tags of earlier answers. */
  isScored: boolean;
};

/**
 * What checks that were submitted later have already given: a result of the same action, the advice,
 * or the status. A submit that ends after them leaves it as it is.
 */
export type LaterResults = { action?: boolean; advice?: boolean; status?: boolean };

/** The result of a check for somebody else. */
export type IncognitoResult = {
  responseReference: string;
  date: string;
  /** The tags that select the advice. Undefined if the answers could not be scored. */
  audience?: Audience;
};

/** A status check-in that gave a red status. */
export type RedCheckIn = Pick<ResponseIndexEntry, 'responseReference' | 'date'>;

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
  /**
   * Tags that submits have added or removed. `mergeUnreadState` drops these tags from the stored
   * audience.
   */
  scoredTags?: Audience;
  province: string | null;
  /** In the form "A1A 1A1". */
  postalCode: string | null;
  geolocation: DeviceGeolocation | null;
  /** The user's last choice on the switch for the device's position. */
  locationRequested: boolean;
  /** Whether `DeviceLocationSwitch` is on. It turns on only after the device returns a position. */
  deviceLocationSetting: boolean;
  isLanguageSet: boolean;
  isProvinceSet: boolean;
  onboarded: boolean;
  appVisitNum: number;
  feedItemMeta: FeedItemMeta;
  notificationSettings: NotificationSettings;
  /** Responses by the id of their PlanDefinition action, oldest first. */
  responseIndex: Readonly<Record<string, readonly ResponseIndexEntry[]>>;
  /**
   * References of the last responses in the order of their submits. A submit may wait for the region
   * of a postal code and so end after a later one, whose result then stays.
   */
  submits?: readonly string[];
  /** The last check for somebody else since the page was loaded. Never persisted. */
  incognitoResult?: IncognitoResult;
  lastSelfCheckDateTime?: string;
  /**
   * Date of the person's advice. Every check that gives advice renews it (`givesAdvice`), also a
   * status check-in. The field keeps its narrower name because devices store it.
   */
  lastSelfAssessmentDateTime?: string;
  /** Date of the risk status. Every check that gives a status renews it (`givesStatus`). */
  lastStatusCheckInDateTime?: string;
  /**
   * The last status check-in on this device, or null if it was not red. A restore keeps the red
   * status as long as the server lacks the check-in's report.
   */
  redCheckIn?: RedCheckIn | null;
  /** Id of the newest request with the device's data. Only its reply may replace the audience. */
  lastSaveDeviceInfoRequest?: string;
  /** The newest such request that succeeded. Another newest request is sent again later. */
  lastAcceptedDeviceInfoRequest?: string;
  contentStatus?: ContentStatus;
  askShareLocation: boolean;
  userHasHealthProfile: boolean;
  isBetaContentTester: boolean;
  /** Never persisted, so true after every cold start. */
  appStartedFromClose: boolean;
  /** Whether the user likes a resource, by its reference, such as "Kindness/12". */
  likes: Readonly<Record<string, boolean>>;
  organizationRegistrations: readonly OrganizationRegistration[];
  /** The name and expiry window of each organisation in the last loaded profile, by reference. */
  organizationWindows?: UserProfile['organizationPreferences'];
  facts: readonly FactRecord[];
  /** Sync ids of pre-filled answers that the user has removed and not given again. */
  removedAnswers: readonly string[];
  skipRiskStatusOnboard: boolean;
  suppressEmailVerification: string | null;
  startedDateTime: string;
  /** The token that identifies this device to the service for push notifications. */
  deviceToken?: string;
  /** Added by redux-persist, which stores the slice. */
  _persist?: { version: number; rehydrated: boolean };
};

declare module '@/core/store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    omv: CovidAppState;
  }
}
