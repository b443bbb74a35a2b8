import { alwaysArray } from '../base/alwaysArray';
import type { RawAddress } from '../base/raw';

type Text = string | null | undefined;
type Lines = string | readonly (Text | readonly Text[])[] | null | undefined;

export class Address {
  line: string[];
  city?: string;
  state?: string;
  postalCode?: string;
  country?: string;
  use?: string;
  type?: string;
  text?: string;

  constructor(
    lines?: string | readonly string[],
    city?: string,
    state?: string,
    postalCode?: string,
    country?: string,
  ) {
    this.line = lines ? [...alwaysArray(lines)] : [];
    this.city = city || undefined;
    this.state = state || undefined;
    this.postalCode = postalCode || undefined;
    this.country = country || undefined;
  }

  static buildAddress(
    lines?: string | readonly string[],
    city?: string,
    state?: string,
    postalCode?: string,
    country?: string,
    type?: string,
    use?: string,
  ): Address {
    const address = new Address(lines, city, state, postalCode, country);
    address.use = use;
    address.type = type;
    address.text = Address.buildAddressText(lines, city, state, postalCode, country);
    return address;
  }

  static buildAddressText(
    lines: Lines,
    city?: Text,
    state?: Text,
    postalCode?: Text,
    country?: Text,
  ): string {
    return filled([lines, city, state, postalCode?.trim(), country]).join(', ');
  }

  static buildAddressTextFromFhir(address: RawAddress | null | undefined): string {
    const { line, city, state, postalCode, country } = address ?? {};
    return Address.buildAddressText(line, city, state, postalCode, country);
  }

  /** Address lines for an envelope. A postal code is left out unless it has six characters. */
  static getFormattedAddressParts(
    name: Text,
    lines: Lines,
    city?: Text,
    state?: Text,
    postalCode?: Text,
    country?: Text,
  ): string[] {
    const [, start, end] = postalCode?.trim().match(/^(.{3})(.{3})$/) ?? [];
    const postalLine = start && `${start} ${end}`;
    return filled([name, lines, filled([city, state]).join(', '), postalLine, country]);
  }
}

const filled = (parts: readonly (Lines | Text)[]): string[] =>
  parts.flat(2).filter((part): part is string => Boolean(part));
