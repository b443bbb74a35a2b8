/*
 * Describes the raw form of questionnaires and of the responses to them. Each property is
 * optional, so readers have to cope with gaps. The item types refer to themselves, which makes
 * questions and answers trees of any depth.
 */
import type {
  RawAttachment,
  RawCoding,
  RawContactPoint,
  RawExtension,
  RawQuantity,
  RawReference,
  RawResource,
  RawValues,
} from '../base/raw';

export type RawEnableWhen = {
  question?: string;
  hasAnswer?: boolean;
  answerBoolean?: boolean;
  answerString?: string;
  answerCoding?: RawCoding;
  answerDecimal?: number;
  answerInteger?: number;
  answerDate?: string;
  answerDateTime?: string;
  answerTime?: string;
  answerUri?: string;
  answerAttachment?: RawAttachment;
  answerQuantity?: RawQuantity;
  answerReference?: RawReference;
  extension?: RawExtension[];
};

export type RawQuestionnaireItem = {
  linkId?: string;
  code?: RawCoding[];
  text?: string;
  type?: string;
  required?: boolean;
  repeats?: boolean;
  enableWhen?: RawEnableWhen[];
  initial?: Partial<RawValues>;
  option?: { valueCoding?: RawCoding }[];
  options?: RawReference;
  /**
   * Child questions. Code that needs every question has to recurse, as categoriesOf does.
   */
  item?: RawQuestionnaireItem[];
  extension?: RawExtension[];
};

export type RawQuestionnaire = RawResource & {
  title?: string;
  status?: string;
  date?: string;
  version?: string;
  contact?: { name?: string; telecom?: RawContactPoint[] }[];
  derivedFrom?: RawReference[];
  item?: RawQuestionnaireItem[];
};

/**
 * An answer can hold items of its own, so a full walk through a response must follow
 * `answer[].item` as well as `item`.
 */
export type RawAnswer = Partial<RawValues> & {
  item?: RawResponseItem[];
  extension?: RawExtension[];
};

export type RawResponseItem = {
  linkId?: string;
  text?: string;
  /**
   * Can be null as well as absent, and a default value in destructuring covers only the absent
   * case.
   */
  answer?: RawAnswer[] | null;
  item?: RawResponseItem[];
  extension?: RawExtension[];
};

export type RawQuestionnaireResponse = RawResource & {
  status?: string;
  authored?: string;
  questionnaire?: RawReference;
  subject?: RawReference;
  author?: RawReference;
  basedOn?: RawReference[];
  item?: RawResponseItem[];
};
