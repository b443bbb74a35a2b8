/*
 * Stands in front of the review content and lets it through only when no page has an open
 * question. It combines the order of the groups with the validity that the store holds for each
 * group's link id. Each link then leads to the first open question of its page.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import type { FieldPath } from '@/core/forms';
import { useRouter } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import type { Questionnaire } from '@/questionnaire/engine';
import { BodyText, Divider, Heading1, Heading2, LinkButton, MessageOrText } from '@/ui';
import { goToPage } from '../body/goToPage';
import { selectPageValidity } from '../slice/pageSelectors';
import { formatPageTitle } from './formatPageTitle';
import { PageStatusIcon } from './PageStatusIcon';
import { pagedMessages } from './pagedMessages';

type Props = { questionnaire: Questionnaire; form: FieldPath; children: ReactNode };

/**
 * Lists the pages that lack valid answers, with links to them. If all pages are complete, renders
 * the children.
 */
export function ReviewIncompleteSections({ questionnaire, form, children }: Props) {
  const intl = useIntl();
  const { history } = useRouter();
  const pages = useAppSelector(selectPageValidity(form));
  // Returning an empty array drops a page, while `page` keeps its index in the full list, as
  // `goToPage` needs. If only the second of three groups has 2 open questions, the result is one
  // entry with `page` 1 and `count` 2. A group without an entry in `pages` counts as complete.
  const incomplete = questionnaire.groups.flatMap((group, page) => {
    const { errorQuestions = [] } = pages[group.linkId] ?? {};
    const [first] = errorQuestions;
    const values = { title: formatPageTitle(intl, group, page), count: errorQuestions.length };
    return first ? { page, first, values } : [];
  });
  if (incomplete.length === 0) return children;

  return (
    <>
      <Heading1 text={pagedMessages.reviewHeader} />
      <BodyText text={pagedMessages.incompleteHeaderMessage} />
      <Divider />
      <Heading2 text={pagedMessages.incompleteSectionHeader} />
      <BodyText
        text={{
          ...pagedMessages.incompleteSectionInstructions,
          values: { incompleteIcon: <PageStatusIcon status="incomplete" /> },
        }}
      />
      <ul>
        {incomplete.map(({ page, first, values }) => (
          <li key={page}>
            <LinkButton onClick={() => goToPage(history.push, page, first.linkId)}>
              <MessageOrText>{{ ...pagedMessages.incompleteSection, values }}</MessageOrText>
            </LinkButton>
          </li>
        ))}
      </ul>
    </>
  );
}
