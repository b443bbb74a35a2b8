/*
 * Describes how to reach an organisation's medical record system: the address, the kind of
 * connection and the login details. Status, name, address, connection type and organisation are
 * fields of the resource, while the rest lives in extensions, one URL per value. The properties of
 * Endpoint hide this difference from callers. Demographic is the one extension with a write rule
 * of its own, which removes it when there is no usable number.
 */
import type { ValueOf } from '@/vocabulary';
import { Extension } from '../base/extension';
import { extensionProperty } from '../base/properties';
import type { Extensible, RawCoding, RawReference, RawResource } from '../base/raw';
import { DomainResource } from '../base/resource';
import { MODEL_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';

/**
 * Each URL identifies one extension and must stay unique, as two properties with the same URL
 * would read and overwrite the same value.
 */
export const EMR_USERNAME_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EndpointUsername`;
export const EMR_CLIENT_ID_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EndpointClientId`;
export const EMR_PASSWORD_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EndpointPassword`;
export const EMR_PROVIDER_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EndpointProvider`;
/**
 * Kept as a string: as an integer, a PIN such as 0042 would lose its leading zeros.
 */
export const EMR_PIN_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EndpointPin`;
export const EMR_DEMOGRAPHIC_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EndpointDemographic`;
export const EMR_ISSUER_URL_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EndpointIssuerUrl`;
export const EMR_IP_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EndpointIp`;
export const EMR_PATH_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EndpointPath`;
export const EMR_PLEXIA_NAME_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EndpointPlexiaEmrName`;

export const EndpointStatus = {
  active: 'active',
  suspended: 'suspended',
  error: 'error',
  off: 'off',
  enteredInError: 'entered-in-error',
  test: 'test',
} as const;
export type EndpointStatus = ValueOf<typeof EndpointStatus>;

/**
 * Login details don't appear here because they are stored as extensions.
 */
export type RawEndpoint = RawResource & {
  status?: string;
  name?: string;
  address?: string;
  connectionType?: RawCoding;
  managingOrganization?: RawReference;
};

/**
 * Defined outside the class because writeDemographic needs its write method, while the class takes
 * over its read method unchanged.
 */
const demographic = extensionProperty(EMR_DEMOGRAPHIC_EXT_URL, 'valueInteger');

/**
 * Undefined, NaN and infinite values remove the extension, so a cleared or unreadable number input
 * leaves no stale value behind. 0 is finite and gets stored, which a plain truthiness check would
 * prevent.
 */
function writeDemographic(resource: Extensible, value: number | undefined): void {
  if (Number.isFinite(value)) demographic.write(resource, value);
  else Extension.removeExtension(resource, EMR_DEMOGRAPHIC_EXT_URL);
}

/**
 * An organisation's connection to an electronic medical record system. It holds a password and a
 * PIN in the clear, so the loggers and the stored query cache leave this type of resource out.
 */
export class Endpoint extends withProperties(
  DomainResource<RawEndpoint>,
  ['status', 'connectionType', 'address', 'managingOrganization', 'name'],
  {
    username: extensionProperty(EMR_USERNAME_EXT_URL, 'valueString'),
    clientId: extensionProperty(EMR_CLIENT_ID_EXT_URL, 'valueString'),
    password: extensionProperty(EMR_PASSWORD_EXT_URL, 'valueString'),
    provider: extensionProperty(EMR_PROVIDER_EXT_URL, 'valueInteger'),
    pin: extensionProperty(EMR_PIN_EXT_URL, 'valueString'),
    demographic: { read: demographic.read, write: writeDemographic },
    issuerUrl: extensionProperty(EMR_ISSUER_URL_EXT_URL, 'valueString'),
    ip: extensionProperty(EMR_IP_EXT_URL, 'valueString'),
    path: extensionProperty(EMR_PATH_EXT_URL, 'valueString'),
    plexiaEmrName: extensionProperty(EMR_PLEXIA_NAME_EXT_URL, 'valueString'),
  },
) {
  static readonly resourceType = 'Endpoint';
  /**
   * Entries have the code and display of a coding, the shape that connectionType holds. Each key
   * equals its code, so a stored code can serve to look up its entry.
   */
  static readonly ConnectionTypes = {
    epic: { code: 'epic', display: 'Epic' },
    oscar: { code: 'oscar', display: 'Oscar' },
    plexia: { code: 'plexia', display: 'Plexia' },
    carnwell: { code: 'carnwell', display: 'Carnwell' },
    poqi: { code: 'poqi', display: 'POQI' },
  } as const;
}
