/*
 * Converts between the many ways to point to a resource and the reference form that resources
 * store. Input is sorted in a fixed order: identified resources first, then plain references.
 * Reference.parse accepts anything and may return an empty reference, while Reference.to insists
 * on a usable target. The static readers of type and id work on the "type/id" text, which they get
 * through parse unless they are given a string.
 */
import { type Displayable, toDisplayString } from './display';
import { isDeepEqual } from './isDeepEqual';
import type { RawIdentifier, RawReference } from './raw';

type Maybe<T> = T | null | undefined;
type Identified = Displayable & { id?: string; display?: string | null };
/** Anything that identifies a resource: the resource, its wrapper, a reference or "type/id". */
export type Referable = Maybe<Identified | RawReference | string>;

export class Reference {
  reference?: string;
  display?: string;
  type?: string;
  identifier?: RawIdentifier;

  /** Type and id make a literal reference, "type/id". Type and identifier make a logical one. */
  constructor(reference?: string, display?: string, type?: string, identifier?: RawIdentifier) {
    // '1' with type 'Patient' becomes 'Patient/1'. A reference that has a slash already carries
    // its type and is kept.
    const literal =
      type && reference && !reference.includes('/') ? `${type}/${reference}` : reference;
    this.reference = literal;
    this.display = display;
    // A literal reference holds its type in the text, so the field is cleared and stays out of the
    // JSON.
    this.type = literal?.includes('/') ? undefined : type;
    this.identifier = identifier;
  }

  get id(): string | undefined {
    // Pass the string here, not the object: parse reads the id of an object, so passing this would
    // call the getter again without end.
    return Reference.getReferenceId(this.reference);
  }

  get resourceType(): string | undefined {
    return this.type || Reference.getResourceType(this.reference);
  }

  toString(): string {
    return this.reference ?? '';
  }

  static parse(value: Referable): Reference {
    if (typeof value === 'string') {
      // JSON text is parsed and then treated like the object it holds. Malformed JSON throws,
      // unlike other unusable input.
      if (value.startsWith('{')) return Reference.parse(JSON.parse(value));
      // A string without a slash, such as 'Patient', names no resource and gives an empty
      // reference.
      return new Reference(value.includes('/') ? value : undefined);
    }
    if (isIdentified(value)) return new Reference(value.id, displayOf(value), value.resourceType);
    if (isReference(value)) {
      return new Reference(value.reference, value.display, value.type, value.identifier);
    }
    return new Reference();
  }

  /** Returns the reference as resources store it. Throws if the value identifies no resource. */
  static to(value: Referable): RawReference {
    if (isIdentified(value)) {
      const display = displayOf(value);
      // An undefined display spreads to nothing, so the key is absent rather than undefined.
      return { reference: `${value.resourceType}/${value.id}`, ...(display && { display }) };
    }
    if (typeof value === 'string') {
      // Segments after the second are ignored by the check but kept in the result. JSON text fails
      // here, because '{' is no word character.
      const [type = '', id = ''] = value.split('/');
      if (/^\w+$/.test(type) && id && id !== 'null' && id !== 'undefined') {
        return { reference: value };
      }
    } else if (isReference(value) && (isLiteralReference(value) || isLogicalReference(value))) {
      // The copy lets callers change the top level of the result without changing the input; a
      // nested identifier is still shared.
      return { ...value };
    }
    throw new Error(`Can't make reference to ${describe(value)}`);
  }

  static getReferenceUriString(value: Referable): string | undefined {
    return Reference.parse(value).reference;
  }

  static getResourceSegments(value: Referable): string[] | undefined {
    // A string is split as it stands, without parse, so JSON text is not understood here.
    const text = typeof value === 'string' ? value : Reference.getReferenceUriString(value);
    return text ? text.split('/') : undefined;
  }

  static getResourceType(value: Referable): string | undefined {
    const segments = Reference.getResourceSegments(value);
    // Exactly two segments are required, so a version such as 'Patient/1/_history/2' gives
    // undefined instead of a wrong answer.
    return segments?.length === 2 ? segments[0] : undefined;
  }

  static getReferenceId(value: Referable): string | undefined {
    const segments = Reference.getResourceSegments(value);
    return segments?.length === 2 ? segments[1] : undefined;
  }

  static buildUriString(id: string, type?: string): string {
    // Without a type the id comes back alone: '1' stays '1'.
    return new Reference(id, undefined, type).toString();
  }
}

export function isLiteralReference(reference: Maybe<RawReference>): boolean {
  return Boolean(reference?.reference);
}

export function isLogicalReference(reference: Maybe<RawReference>): boolean {
  return Boolean(reference?.type && reference.identifier);
}

export function isEqualReference(a: Maybe<RawReference>, b: Maybe<RawReference>): boolean {
  if (!a || !b) return false;
  if (a === b) return true;
  // Two literal references are decided by their text alone, even if their identifiers differ. In
  // other cases both must have a type and an identifier.
  if (isLiteralReference(a) && isLiteralReference(b)) return a.reference === b.reference;
  return (
    isLogicalReference(a) &&
    isLogicalReference(b) &&
    a.type === b.type &&
    isDeepEqual(a.identifier, b.identifier)
  );
}

function isIdentified(
  value: Referable,
): value is Identified & { resourceType: string; id: string } {
  // 'in' also finds getters of a class, so a Reference with type and id counts as identified, just
  // like a resource.
  return (
    typeof value === 'object' &&
    Boolean(value && 'resourceType' in value && value.resourceType && 'id' in value && value.id)
  );
}

function isReference(value: Referable): value is RawReference {
  // The presence of a key is enough here, whatever its value, so Reference.to checks the contents
  // as well.
  return (
    typeof value === 'object' && Boolean(value && ('reference' in value || 'identifier' in value))
  );
}

const displayOf = (resource: Identified) =>
  resource.display || toDisplayString(resource) || undefined;

// The error may be logged, so an object is described by its field names, never their values.
function describe(value: unknown): string {
  if (typeof value === 'string') return `'${value}'`;
  if (typeof value !== 'object' || !value) return String(value);
  const type = 'resourceType' in value ? `${value.resourceType} ` : '';
  return `${type}{ ${Object.keys(value).join(', ')} }`;
}
