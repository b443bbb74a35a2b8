import type { Map as ImmutableMap, OrderedMap } from 'immutable';
import type { FieldPath } from '@/core/forms';
import type { Fact } from '@/decision';
import type { RawQuestionnaireResponse, RawReference } from '@/fhir';
import type { Questionnaire } from '@/questionnaire/engine';
import type { AnswerMetadata } from '@/questionnaire/model';

/** Earlier answers that the lists of a questionnaire offer again. */
export type QuestionnaireFacts = {
  medications?: readonly Fact[];
  practitioners?: readonly Fact[];
  procedures?: readonly Fact[];
};

export type AnswerMetadataMap = OrderedMap<string, AnswerMetadata>;

/** What a task's view needs to know of the response, also after it was removed and shown again. */
export type TaskResponse = {
  taskId: string | undefined;
  /** The response as it was built or last saved. It is on the device only once it is submitted. */
  response: RawQuestionnaireResponse;
  /** Stays true after a successful submit, because the answers are then final. */
  submitLoading: boolean;
  submitError?: Error;
};

/** The data that a questionnaire's form needs in addition to the answers. */
export type QnrEntry = {
  taskResponse?: TaskResponse;
  /** Absent while a response is being loaded. */
  questionnaire?: Questionnaire | null;
  questionnaireResponseId?: string;
  answerMetadata?: AnswerMetadataMap;
  prefilled?: boolean;
  dslResults?: ReadonlyMap<string, unknown>;
  subject?: RawReference;
  facts?: QuestionnaireFacts;
};

/** By the path of the form. */
export type QnrSlice = ImmutableMap<FieldPath, QnrEntry>;

declare module '@/core/store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    qnr?: QnrSlice;
  }
}
