import { waitWithLimit } from '@/core/requests';
import { Fact, type Question } from '@/decision';
import { fetchPostalCodeAudiences } from '@/shell/location';
import { appLogger, selfCheckConstants } from '@/vocabulary';

const { POSTAL_CODE_SYNC_CODE, POSTAL_CODE_AUDIENCE_CODE } = selfCheckConstants;
const patienceInMs = 10_000;

const isPostalCode = ({ syncId }: Pick<Question, 'syncId'>) =>
  syncId.some(({ code }) => code === POSTAL_CODE_SYNC_CODE);

/**
 * Adds a question about the region for each question about the postal code. The modules then ignore
 * the region that was found for an earlier postal code.
 */
export function withDerivedQuestions(questions: readonly Question[]): Question[] {
  const derived = questions
    .filter(isPostalCode)
    .map((question) => ({ ...question, linkId: POSTAL_CODE_AUDIENCE_CODE }));
  return [...questions, ...derived];
}

/** Looks up the region of the postal code in the answers, for rules that differ by region. */
export async function derivePostalCodeAudienceFacts(facts: readonly Fact[]): Promise<Fact[]> {
  const answer = facts.find(isPostalCode);
  if (!answer) return [];

  const codes = await findAudiences(String(answer.value));
  const { assertedDate, author, basedOn, importedDate, qrCreatedDate } = answer;
  return [
    new Fact({
      linkId: POSTAL_CODE_AUDIENCE_CODE,
      syncId: [{ code: POSTAL_CODE_AUDIENCE_CODE }],
      data: { type: 'Array', value: codes.map((code) => ({ type: 'Coding', value: { code } })) },
      assertedDate,
      author,
      basedOn,
      importedDate,
      qrCreatedDate,
      questionnaireResponse: answer.questionnaireResponse,
      subject: answer.subject,
    }),
  ];
}

/** Returns no tags when the lookup fails or is slow, so that the person still gets a result. */
async function findAudiences(postalCode: string): Promise<readonly string[]> {
  try {
    return await waitWithLimit(fetchPostalCodeAudiences(postalCode), patienceInMs);
  } catch (error) {
    appLogger.warn(error, 'failed to find the region of a postal code');
    return [];
  }
}
