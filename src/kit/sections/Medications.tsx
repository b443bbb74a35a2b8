/*
 * Renders one required question for each entry of `questions`, all in the same LocalForm and
 * response context. The key of an entry is its input type, its React key and, after a dot, its
 * model: `medication` is stored at `.medication`. The entries' order is the order on the page.
 */
import { LocalForm } from '@/core/forms';
import { LabelledQuestionInput, ResponseContext } from '@/inputs';
import { Heading2 } from '@/ui';

/**
 * Lives outside the component so that the context value stays the same object; a new one at each
 * render would rerender its consumers.
 */
const response = { subject: { reference: 'Patient/kit' } };

const questions = {
  medication: 'Which supplement do you take?',
  medicationSuggest: 'What do you take for pain?',
  medicationList: 'Which prescribed medications do you take?',
  immunizationList: 'Which vaccines have you had?',
};

export default function Medications() {
  return (
    <section>
      <Heading2 text="Medications and immunizations" />
      <ResponseContext value={response}>
        <LocalForm name="kit-medications">
          {Object.entries(questions).map(([type, text]) => (
            <LabelledQuestionInput
              key={type}
              type={type}
              model={`.${type}`}
              text={text}
              questionText={text}
              vertical
              required
              showValidation
            />
          ))}
        </LocalForm>
      </ResponseContext>
    </section>
  );
}
