/*
 * Offers facts from earlier reports as a shortcut for filling a list of answers. The facts are
 * read from the store by form and narrowed to the input's type, and the chosen values go back to
 * the caller through `addAnswers`.
 */
import { useState } from 'react';
import type { FieldPath } from '@/core/forms';
import { useAppSelector } from '@/core/store';
import type { QuestionItem } from '@/questionnaire/model';
import { Button, glyphs } from '@/ui';
import { selectFacts } from '../slice/qnrSelectors';
import { FactSearchModal } from './FactSearchModal';
import { findFacts } from './factAnswers';
import { repeatableMessages } from './repeatableMessages';

type Props = {
  question: QuestionItem;
  form: FieldPath;
  inputType: string;
  addAnswers: (values: readonly unknown[]) => void;
};

/** Button that opens the dialog with earlier answers. Renders nothing if there are none. */
export function SelectFromMyList({ inputType, addAnswers, ...list }: Props) {
  const facts = findFacts(useAppSelector(selectFacts(list.form)), inputType);
  const [isOpen, setIsOpen] = useState(false);
  // This return must stay below both hooks, since React needs the same hooks to run in each
  // render. Facts may reach the store later, and the button then appears.
  if (facts.length === 0) return null;
  return (
    <>
      <Button.Secondary
        className="repeatable-add"
        startIcon={<Button.Icon icon={glyphs.search} />}
        text={repeatableMessages.selectFromMyList}
        onClick={() => setIsOpen(true)}
      />
      {isOpen && (
        <FactSearchModal
          {...list}
          factAnswers={facts}
          handleSubmit={addAnswers}
          handleHide={() => setIsOpen(false)}
        />
      )}
    </>
  );
}
