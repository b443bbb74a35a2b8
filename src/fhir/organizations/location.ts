import type { ValueOf } from '@/vocabulary';
import { Extension } from '../base/extension';
import { extensionProperty } from '../base/properties';
import type {
  RawAddress,
  RawContactPoint,
  RawExtension,
  RawReference,
  RawResource,
} from '../base/raw';
import { DomainResource } from '../base/resource';
import { MODEL_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';
import { Telecom } from '../people/telecom';

export const LOCATION_PUBLIC_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/LocationPublic`;
export const LOCATION_SAME_AS_BUSINESS_ADDRESS_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/LocationSameAsBusinessAddress`;
export const LOCATION_SAFETY_PRECAUTION_CHECKLIST_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/LocationSafetyPrecautionChecklist`;

export const LocationStatus = {
  active: 'active',
  suspended: 'suspended',
  inactive: 'inactive',
} as const;
export type LocationStatus = ValueOf<typeof LocationStatus>;

export type RawLocation = RawResource & {
  status?: string;
  name?: string;
  description?: string;
  address?: RawAddress;
  telecom?: RawContactPoint[];
  managingOrganization?: RawReference;
};

const flag = (url: string) => extensionProperty(url, 'valueBoolean', { absent: false });

/** A site of an organisation. */
export class Location extends withProperties(
  DomainResource<RawLocation>,
  ['description', 'address', 'status', 'name', 'managingOrganization'],
  {
    public: flag(LOCATION_PUBLIC_EXT_URL),
    sameAsBusinessAddress: flag(LOCATION_SAME_AS_BUSINESS_ADDRESS_EXT_URL),
  },
) {
  static readonly resourceType = 'Location';

  get phone(): RawContactPoint | null | undefined {
    return Telecom.getPhone(this.resource.telecom);
  }

  /** The whole extension: the checklist is its `valueObject`. */
  get checklist(): RawExtension | null {
    return Extension.getExtension(this.resource, LOCATION_SAFETY_PRECAUTION_CHECKLIST_EXT_URL);
  }

  set checklist(valueObject: object) {
    Extension.setExtension(this.resource, {
      url: LOCATION_SAFETY_PRECAUTION_CHECKLIST_EXT_URL,
      valueObject,
    });
  }
}
