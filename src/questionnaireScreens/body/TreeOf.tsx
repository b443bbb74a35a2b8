import { styled } from '@mui/material/styles';
import type { ComponentType } from 'react';
import type { QuestionItem } from '@/questionnaire/model';
import { getDisplayName } from '@/ui';
import { Staged } from './Staged';

const TwoColumns = styled('div')(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: '1fr 1fr',
  gap: theme.spacing(2),
}));

/** Creates a component that renders an item with `Component`, followed by its nested items. */
export function TreeOf<Props extends { question: QuestionItem }>(Component: ComponentType<Props>) {
  function Tree(props: Props) {
    const { type, item, config } = props.question;
    // The input of a composite question renders the nested questions itself.
    if (!item || type === 'question') return <Component {...props} />;

    const members = (
      <Staged atOnce={20}>
        {item.map((question) => (
          <Tree key={question.linkId} {...props} question={question} />
        ))}
      </Staged>
    );
    return (
      <>
        <Component {...props} />
        {config?.['side-by-side-view'] ? <TwoColumns>{members}</TwoColumns> : members}
      </>
    );
  }
  Tree.displayName = `TreeOf(${getDisplayName(Component as ComponentType)})`;
  return Tree;
}
