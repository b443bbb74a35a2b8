/*
 * Wraps a raw questionnaire response and keeps additional data about it in extensions. Summary
 * documents are extensions of the response that carry their type and time zone as nested
 * extensions; one method appends them and another finds them by both values. The static methods
 * work on a single answer item instead, so they need no wrapper. Times pass through setInstant,
 * which either stores a UTC string or clears the extension.
 */
import { Extension } from '../base/extension';
import { extensionProperty } from '../base/properties';
import type { Extensible, RawReference } from '../base/raw';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import type { RawQuestionnaireResponse } from './rawQuestionnaire';
import {
  ANSWER_CONFIRMATION_REQUIRED_EXT_URL,
  ANSWER_EXPIRED_EXT_URL,
  ANSWER_UPDATED_AT_EXT_URL,
  DOCUMENT_REFERENCE_EXT_URL,
  PROGRESS_INTEGER_EXT_URL,
  QUESTIONNAIRE_FAMILY_EXT_URL,
  SUMMARY_TYPE_EXT_URL,
  TASK_REFERENCE_EXT_URL,
  TIME_ZONE_EXT_URL,
} from './responseExtensionUrls';

export const QuestionnaireResponseStatus = {
  in_progress: 'in-progress',
  completed: 'completed',
  amended: 'amended',
  entered_in_error: 'entered-in-error',
  stopped: 'stopped',
} as const;

export const QuestionnaireResponseEvents = {
  prefilled: 'Questionnaire Response Prefilled',
} as const;

/** Time zone of the home region, assumed for summaries that were stored without a time zone. */
export const QUESTIONNAIRE_RESPONSE_DEFAULT_TIME_ZONE = 'America/Toronto';

/** A `Date` or a luxon `DateTime`. */
type Instant = { valueOf(): number };

export class QuestionnaireResponse extends withProperties(
  DomainResource<RawQuestionnaireResponse>,
  ['status', 'authored', 'questionnaire', 'author', 'subject'],
  {
    progress: extensionProperty(PROGRESS_INTEGER_EXT_URL, 'valueInteger'),
    task: extensionProperty(TASK_REFERENCE_EXT_URL, 'valueReference'),
    questionnaireFamily: extensionProperty(QUESTIONNAIRE_FAMILY_EXT_URL, 'valueReference'),
    timeZone: extensionProperty(TIME_ZONE_EXT_URL, 'valueString'),
  },
) {
  static readonly resourceType = 'QuestionnaireResponse';

  /** Returns the document that summarises the answers, for a summary type and a time zone. */
  getDocumentReference(summaryType: string, timeZone: string): RawReference | undefined {
    // All documents share one url, so only the nested type and zone tell them apart. `find` then
    // takes the first match in stored order.
    const documents = Extension.getExtensions(this.resource, DOCUMENT_REFERENCE_EXT_URL);
    return documents.find((document) => {
      // A document without a zone counts as one in the default zone, so it matches
      // `America/Toronto` and no other zone.
      const zone = Extension.getExtensionValue(document, TIME_ZONE_EXT_URL);
      return (
        Extension.getExtensionValue(document, SUMMARY_TYPE_EXT_URL) === summaryType &&
        (zone ?? QUESTIONNAIRE_RESPONSE_DEFAULT_TIME_ZONE) === timeZone
      );
    })?.valueReference;
  }

  /**
   * Appends without looking for a document of the same type and zone. After two such calls
   * getDocumentReference still returns the first one.
   */
  addDocumentReference(reference: RawReference, summaryType: string, timeZone: string): void {
    this.resource.extension = [
      ...(this.resource.extension ?? []),
      {
        url: DOCUMENT_REFERENCE_EXT_URL,
        extension: [
          { url: SUMMARY_TYPE_EXT_URL, valueString: summaryType },
          { url: TIME_ZONE_EXT_URL, valueString: timeZone },
        ],
        valueReference: reference,
      },
    ];
  }

  /**
   * Without a valid date the mark is removed, so a call with the item alone clears it.
   */
  static setUpdatedAt<I extends Extensible>(item: I, date?: Instant | null): I {
    return setInstant(item, ANSWER_UPDATED_AT_EXT_URL, date);
  }

  static setExpired<I extends Extensible>(item: I, date?: Instant | null): I {
    return setInstant(item, ANSWER_EXPIRED_EXT_URL, date);
  }

  /**
   * False is stored as a value of its own, which keeps it distinct from an item where nothing was
   * set.
   */
  static setConfirmationRequired<I extends Extensible>(item: I, isRequired: boolean): I {
    const url = ANSWER_CONFIRMATION_REQUIRED_EXT_URL;
    return Extension.setExtension(item, { url, valueBoolean: isRequired });
  }
}

function setInstant<I extends Extensible>(item: I, url: string, date?: Instant | null): I {
  // Missing and invalid dates both become NaN here. The check has to come before `toISOString`,
  // which throws a RangeError for an invalid date.
  const time = date?.valueOf() ?? Number.NaN;
  if (!Number.isNaN(time)) {
    // `valueOf` gives milliseconds since the epoch for both kinds of date, so the zone of the
    // input is lost: 12:00 at +02:00 is stored as 10:00Z.
    return Extension.setExtension(item, { url, valueInstant: new Date(time).toISOString() });
  }
  Extension.removeExtension(item, url);
  return item;
}
