import type { ValueOf } from '@/vocabulary';
import { objectProperty } from '../base/properties';
import type { RawPeriod, RawReference, RawResource } from '../base/raw';
import { DomainResource } from '../base/resource';
import { MODEL_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';

export const GROUP_STATISTICS_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/GroupStatistics`;

export const GroupType = {
  person: 'person',
  animal: 'animal',
  practitioner: 'practitioner',
  device: 'device',
  medication: 'medication',
  substance: 'substance',
} as const;
export type GroupType = ValueOf<typeof GroupType>;

export type RawGroupMember = { entity?: RawReference; period?: RawPeriod; inactive?: boolean };

export type RawGroup = RawResource & {
  type?: string;
  actual?: boolean;
  name?: string;
  quantity?: number;
  member?: RawGroupMember[];
};

type Counters = Record<string, number>;

const storedStatistics = objectProperty<{ statistics?: Counters } | undefined>(
  GROUP_STATISTICS_EXT_URL,
);

export class Group extends withProperties(
  DomainResource<RawGroup>,
  ['type', 'actual', 'name', 'member'],
  {},
) {
  static readonly resourceType = 'Group';

  static build(name: string): Group {
    return new Group({ name, type: GroupType.person, actual: true, quantity: 0, member: [] });
  }

  get quantity(): number {
    return this.resource.quantity ?? 0;
  }

  get statistics(): Counters {
    return storedStatistics.read(this.resource)?.statistics ?? {};
  }

  set statistics(statistics: Counters) {
    storedStatistics.write(this.resource, { statistics });
  }

  incrementStatistics(counts: Counters): void {
    const totals = new Map(Object.entries(this.statistics));
    for (const [name, count] of Object.entries(counts))
      totals.set(name, (totals.get(name) ?? 0) + count);
    this.statistics = Object.fromEntries(totals);
  }

  /** Adds one to the stored quantity, which can differ from the length of `member`. */
  addMember(member: RawGroupMember): void {
    this.member = [...(this.member ?? []), member];
    this.resource.quantity = this.quantity + 1;
  }
}
