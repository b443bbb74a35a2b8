/*
 * Wraps a composition and gives access to its text, its extension values and its links to other
 * resources. Plain fields and single extensions become properties through withProperties, and the
 * class adds getters that collect references from sections, relations and extensions. Those
 * getters return an empty array when there is nothing to collect. The two add methods change the
 * wrapped resource itself.
 */
import type { ValueOf } from '@/vocabulary';
import { Extension } from '../base/extension';
import { extensionProperty } from '../base/properties';
import type { RawCodeableConcept, RawReference, RawResource } from '../base/raw';
import { Reference } from '../base/reference';
import { DomainResource, Resource } from '../base/resource';
import { MODEL_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';

export const COMPOSITION_BANNER_IMAGE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CompositionBannerImage`;
export const COMPOSITION_TRANSLATES_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CompositionTranslates`;
export const COMPOSITION_TRANSLATES_LANGUAGE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CompositionTranslatesLanguage`;
export const COMPOSITION_DESCRIPTION_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CompositionDescription`;
export const COMPOSITION_PUBLIC_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/CompositionPublic`;

export const CompositionStatus = {
  preliminary: 'preliminary',
  final: 'final',
  amended: 'amended',
  enteredInError: 'entered-in-error',
} as const;
export type CompositionStatus = ValueOf<typeof CompositionStatus>;

/** A library node groups pages; a content page holds text. */
export const CompositionType = {
  resourceLibrary: 'resource-library',
  resourceContent: 'resource-library-content',
} as const;
export type CompositionType = ValueOf<typeof CompositionType>;

export const CompositionRelatesCode = {
  replaces: 'replaces',
  transforms: 'transforms',
  signs: 'signs',
  appends: 'appends',
} as const;
export type CompositionRelatesCode = ValueOf<typeof CompositionRelatesCode>;

export type RawComposition = RawResource & {
  status?: string;
  type?: RawCodeableConcept;
  subject?: RawReference;
  author?: RawReference[];
  title?: string;
  /**
   * The `description` property of the wrapper uses an extension, not this field.
   */
  description?: string;
  /** A section's text is markdown. The standard's narrative object counts as no text. */
  section?: { title?: string; text?: string | object; entry?: RawReference[] }[];
  relatesTo?: { code?: string; targetReference?: RawReference }[];
};

/** A page of the resource library. */
export class Composition extends withProperties(
  DomainResource<RawComposition>,
  ['status', 'type', 'subject', 'author', 'section', 'title'],
  {
    bannerImage: extensionProperty(COMPOSITION_BANNER_IMAGE_EXT_URL, 'valueReference'),
    description: extensionProperty(COMPOSITION_DESCRIPTION_EXT_URL, 'valueString'),
    public: extensionProperty(COMPOSITION_PUBLIC_EXT_URL, 'valueBoolean'),
  },
) {
  static readonly resourceType = 'Composition';

  /** The markdown of the first section. */
  get markdown(): string | undefined {
    // Later sections are ignored, and a composition without sections gives undefined.
    const text = this.section?.[0]?.text;
    return typeof text === 'string' ? text : undefined;
  }

  get relatesToReferences(): RawReference[] {
    // Relations without a target are dropped, so the result can be shorter than `relatesTo` and
    // its positions need not match.
    return this.resource.relatesTo?.flatMap(({ targetReference }) => targetReference ?? []) ?? [];
  }

  /**
   * Appends without looking for duplicates: adding the same reference twice gives two relations.
   */
  addRelatesToReference(reference: string, code: CompositionRelatesCode): void {
    this.resource.relatesTo = [
      ...(this.resource.relatesTo ?? []),
      { targetReference: { reference }, code },
    ];
  }

  get translatesReferences(): RawReference[] {
    const extensions = Extension.getExtensions(this.resource, COMPOSITION_TRANSLATES_EXT_URL);
    // An extension that holds no reference is skipped.
    return extensions.flatMap(({ valueReference }) => valueReference ?? []);
  }

  /**
   * Links this page to the one it translates and notes the language of that other page, if it has
   * one.
   */
  addTranslatesReference(composition: RawComposition | Composition): void {
    // The wrapper has no `language` property, so the value is read from the raw resource.
    const { language } = composition instanceof Resource ? composition.resource : composition;
    // For the language "de", the link carries a nested extension with the value "de". Without a
    // language, spreading undefined adds no key, so no empty `extension` is stored.
    const translates = {
      url: COMPOSITION_TRANSLATES_EXT_URL,
      valueReference: Reference.to(composition),
      ...(language && {
        extension: [{ url: COMPOSITION_TRANSLATES_LANGUAGE_EXT_URL, valueString: language }],
      }),
    };
    this.resource.extension = [...(this.resource.extension ?? []), translates];
  }

  /**
   * Collects from the entries of all sections, unlike `markdown`, and keeps references to a
   * DocumentReference.
   */
  get documentReferences(): RawReference[] {
    const entries = this.section?.flatMap(({ entry }) => entry ?? []) ?? [];
    return entries.filter((entry) => Reference.getResourceType(entry) === 'DocumentReference');
  }

  referencesDocumentReference(id: string): boolean {
    // A missing banner becomes an empty array, which `flat` removes: a banner B and documents D1
    // and D2 give [B, D1, D2], without the banner [D1, D2]. The banner is compared by id alone,
    // whatever its resource type.
    const references = [this.bannerImage ?? [], this.documentReferences].flat();
    return references.some((reference) => Reference.getReferenceId(reference) === id);
  }
}
