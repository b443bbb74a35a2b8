/*
 * Wraps a raw questionnaire and turns its identifiers and extensions into typed properties. The
 * getters work out their results from `resource` on each access and the setters write back to it,
 * so this class holds no cached copy. Families are stored as identifiers with one fixed system,
 * while help texts and the banner are extensions. Summaries come from readSummaryConfigurations,
 * and the decision modules are then collected from those summaries.
 */
import { Extension } from '../base/extension';
import { Identifier } from '../base/identifier';
import { extensionProperty } from '../base/properties';
import type { RawIdentifier, RawReference } from '../base/raw';
import { Reference } from '../base/reference';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import {
  FEEDBACK_SURVEY_LINK_EXT_URL,
  HELPTEXT_MODAL_EXT_URL,
  PRESENTATION_MODE_EXT_URL,
  QUESTIONNAIRE_BANNER_IMAGE_EXT_URL,
} from './questionnaireExtensionUrls';
import type { RawQuestionnaire } from './rawQuestionnaire';
import { readSummaryConfigurations, type SummaryConfiguration } from './summaryConfigurations';

export const QuestionnaireStatus = {
  draft: 'draft',
  active: 'active',
  retired: 'retired',
  unknown: 'unknown',
} as const;

// The last group of these link ids has 13 digits instead of 12, so they are not valid UUIDs.
export const HEIGHT_QUESTION_LINK_ID = 'C7252D31-B604-430A-AFEE-56F5DD6F71C33';
export const WEIGHT_QUESTION_LINK_ID = 'BEF64F65-CCFC-4F2A-874D-50B88DAAF65BF';

/** Help text for a dialog, which opens through a link to `url` in the text of a question. */
export type HelpTextModal = {
  url?: string;
  title?: string;
  sections?: {
    label?: string;
    labelTextColour?: string;
    labelBackgroundColour?: string;
    content?: string;
    type?: string;
  }[];
};

/**
 * Truthy only with a url, a title and at least one section, as an empty `sections` array has
 * length 0. The getter and the setter of `helpTextModalConfig` share this rule.
 */
const isComplete = ({ url, title, sections }: HelpTextModal) => url && title && sections?.length;

const { system: familySystem } = Identifier.questionnaireFamilyIdentifier;

export class Questionnaire extends withProperties(
  DomainResource<RawQuestionnaire>,
  ['status', 'derivedFrom', 'title', 'date', 'version', 'contact'],
  {
    presentationMode: extensionProperty(PRESENTATION_MODE_EXT_URL, 'valueString'),
    surveyLink: extensionProperty(FEEDBACK_SURVEY_LINK_EXT_URL, 'valueString'),
  },
) {
  static readonly resourceType = 'Questionnaire';

  /**
   * Without stored identifiers this is a new array, so pushing to it wouldn't change the resource.
   */
  get identifier(): RawIdentifier[] {
    return this.resource.identifier ?? [];
  }

  /** The family holds all versions of a questionnaire. */
  get questionnaireFamily(): RawReference | undefined {
    const family = Identifier.getIdentifierValue(this.resource, familySystem);
    return family ? Reference.to(family) : undefined;
  }

  /**
   * The reference string itself becomes the identifier value, for example `QuestionnaireFamily/2`,
   * and the getter builds a reference from it again.
   */
  set questionnaireFamily(family: RawReference | undefined) {
    Identifier.setIdentifier(this.resource, family?.reference, familySystem);
  }

  /**
   * While `questionnaireFamily` gives a single reference, this gives one for every family
   * identifier that has a value, in stored order.
   */
  get questionnaireFamilies(): RawReference[] {
    return this.identifier
      .filter(({ system, value }) => system === familySystem && value)
      .map(({ value }) => Reference.to(value));
  }

  get bannerImage(): unknown {
    return Extension.getExtensionValue(this.resource, QUESTIONNAIRE_BANNER_IMAGE_EXT_URL);
  }

  get summaryConfigurations(): SummaryConfiguration[] {
    return readSummaryConfigurations(this.resource);
  }

  /** The decision modules that `summaryConfigurations` refer to, without duplicates. */
  get decisionSupportModules(): RawReference[] {
    const modules = this.summaryConfigurations
      .flatMap(({ sections }) => sections ?? [])
      .flatMap(({ params }) => params?.decisionSupportModules ?? []);
    const byReference = new Map<string, RawReference>();
    for (const module of modules) {
      const { reference } = module;
      // The first module with a given reference wins and a Map keeps insertion order, so M/1, M/2,
      // M/2, M/3 gives M/1, M/2, M/3. Modules without a reference are dropped.
      if (reference && !byReference.has(reference)) byReference.set(reference, module);
    }
    return [...byReference.values()];
  }

  get helpTextModalConfig(): HelpTextModal[] {
    // The empty array makes `flatMap` drop extensions without a `valueObject`. Otherwise
    // isComplete would throw when it destructures undefined.
    return Extension.getExtensions(this.resource, HELPTEXT_MODAL_EXT_URL)
      .flatMap(({ valueObject }) => (valueObject as HelpTextModal) ?? [])
      .filter(isComplete);
  }

  /**
   * Replaces all stored help texts and drops incomplete ones without an error, so the getter may
   * return fewer than were assigned.
   */
  set helpTextModalConfig(modals: readonly HelpTextModal[]) {
    // The other extensions have to be carried over because the whole array is assigned anew below.
    const others = Extension.removeExtensionFromArray(
      this.resource.extension,
      HELPTEXT_MODAL_EXT_URL,
    );
    this.resource.extension = [
      ...(others ?? []),
      ...modals
        .filter(isComplete)
        .map((modal) => ({ url: HELPTEXT_MODAL_EXT_URL, valueObject: modal })),
    ];
  }
}
