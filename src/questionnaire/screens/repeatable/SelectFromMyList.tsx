/*
 * Offers a button that opens a search in the facts held in the form's state, narrowed to those
 * that fit the input type. What the person picks there goes to `addAnswers`, so this component
 * changes no answers itself.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { FieldPath } from '../../../core/forms';
import { Button, glyphs } from '../../../ui';
import type { QuestionItem } from '../../model';
import { selectFacts } from '../state/qnrSelectors';
import { FactSearchModal } from './FactSearchModal';
import { findFacts } from './factAnswers';
import { repeatableMessages } from './repeatableMessages';

type Props = {
  question: QuestionItem;
  form: FieldPath;
  inputType: string;
  addAnswers: (values: readonly unknown[]) => void;
};

/** The way to earlier answers, where there are any. */
export function SelectFromMyList({ inputType, addAnswers, ...list }: Props) {
  const facts = findFacts(useSelector(selectFacts(list.form)), inputType);
  // This hook has to stay above the early return, because React needs the same hooks in each
  // render, also when facts appear later.
  const [isOpen, setIsOpen] = useState(false);
  if (facts.length === 0) return null;
  // The modal is mounted only while open, so any state of its own starts afresh each time.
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
