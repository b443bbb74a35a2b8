/*
 * Wraps a raw referral resource in a class that exposes its fields and derives values from them: a
 * display text for the status, a requester object, the two recipients and a validity flag. The
 * constants for status and intent double as types, while the raw types keep both fields as plain
 * strings, so a resource may carry a status outside the constants.
 */
import type { ValueOf } from '@/vocabulary';
import type { RawReference, RawResource } from '../base/raw';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';

export const ReferralRequestStatus = {
  draft: 'draft',
  active: 'active',
  suspended: 'suspended',
  completed: 'completed',
  cancelled: 'cancelled',
  'entered-in-error': 'entered-in-error',
  unknown: 'unknown',
} as const;
export type ReferralRequestStatus = ValueOf<typeof ReferralRequestStatus>;

export const RequestIntent = {
  proposal: 'proposal',
  plan: 'plan',
  order: 'order',
  'original-order': 'original-order',
  'reflex-order': 'reflex-order',
  'filler-order': 'filler-order',
  'instance-order': 'instance-order',
  option: 'option',
} as const;
export type RequestIntent = ValueOf<typeof RequestIntent>;

export type RawRequester = { agent?: RawReference; onBehalfOf?: RawReference };

export type RawReferralRequest = RawResource & {
  status?: string;
  intent?: string;
  subject?: RawReference;
  requester?: RawRequester;
  /** The organisation, then the practitioner. */
  recipient?: RawReference[];
};

export class ReferralRequestRequester {
  readonly agent?: RawReference;
  readonly onBehalfOf?: RawReference;

  constructor(requester?: RawRequester) {
    this.agent = requester?.agent;
    this.onBehalfOf = requester?.onBehalfOf;
  }
}

/**
 * Statuses absent here, such as 'active', are shown as their raw text. The key type admits
 * undefined so that a missing status can be looked up directly.
 */
const statusDisplays = new Map<string | undefined, string>([
  [ReferralRequestStatus.draft, 'New'],
  [ReferralRequestStatus.cancelled, 'Declined'],
  [ReferralRequestStatus.completed, 'Accepted'],
]);

export class ReferralRequest extends withProperties(
  DomainResource<RawReferralRequest>,
  ['status', 'intent', 'recipient', 'subject'],
  {},
) {
  static readonly resourceType = 'ReferralRequest';
  static readonly validStatuses = [
    ReferralRequestStatus.draft,
    ReferralRequestStatus.active,
    ReferralRequestStatus.completed,
  ];

  static isEligibleForArchive(a: unknown, b: unknown): boolean {
    return a !== b;
  }

  get statusDisplay(): string | undefined {
    return statusDisplays.get(this.status) ?? this.status;
  }

  /**
   * Builds a new object on each read. Without a raw requester both its fields are undefined.
   */
  get requester(): ReferralRequestRequester {
    return new ReferralRequestRequester(this.resource.requester);
  }

  get recipientOrganization(): RawReference | null {
    return this.recipient?.[0] ?? null;
  }

  /**
   * Relies on position: a list with one entry yields that entry as the organisation and null here.
   */
  get recipientPractitioner(): RawReference | null {
    return this.recipient?.[1] ?? null;
  }

  /**
   * A missing status, or one such as 'suspended', gives false.
   */
  get valid(): boolean {
    return ReferralRequest.validStatuses.some((status) => status === this.status);
  }
}
