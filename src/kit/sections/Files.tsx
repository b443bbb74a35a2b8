/*
 * Shows the inputs for files, a diagram and rich text, once open and once disabled with sample
 * answers. One helper builds both forms, inside shared query and snackbar providers.
 */
import { SnackbarProvider } from 'notistack';
import { LocalForm } from '@/core/forms';
import { QueryClientRoot } from '@/core/query';
import { LabelledQuestionInput } from '@/inputs';
import { BodyText, Heading2 } from '@/ui';

const questions = [
  { text: 'A photo of the rash', type: 'photo' },
  { text: 'Your referral letter', type: 'file', controlProps: { clearable: true } },
  { text: 'A recording of your cough', type: 'media' },
  { text: 'A leaflet for the library', type: 'resourceAttachment' },
  { text: 'Where does it hurt?', type: 'diagram', image: '/pictures/body-outline.svg' },
  { text: 'Notes for your care team', type: 'richtext' },
];

/**
 * The keys must equal the question types, since `formOf` binds the photo question to `.photo`.
 */
const sentAnswers = {
  photo: { title: 'rash.jpg' },
  file: { title: 'referral.pdf' },
  media: { title: 'cough.m4a' },
  resourceAttachment: { reference: 'DocumentReference/clean-hands' },
  diagram: { coordinates: [{ x: 290, y: 160 }] },
  richtext: 'Worse **at night**.\n\n- No penicillin\n- Call [my daughter](tel:+12025550199)',
};

/**
 * The type serves as key and as model path, so a type can appear only once in `questions`. Passing
 * answers also disables the form, and even an empty object would do so.
 */
const formOf = (name: string, answers?: object) => (
  <LocalForm name={name} initialValue={answers}>
    {questions.map((question) => (
      <LabelledQuestionInput
        key={question.type}
        {...question}
        model={`.${question.type}`}
        disabled={Boolean(answers)}
        vertical
      />
    ))}
  </LocalForm>
);

export default function Files() {
  return (
    <QueryClientRoot>
      <SnackbarProvider>
        <section>
          <Heading2 text="Files, diagram and rich text" />
          {formOf('kit-files')}
          <BodyText text="After the answers were sent" />
          {formOf('kit-sent-files', sentAnswers)}
        </section>
      </SnackbarProvider>
    </QueryClientRoot>
  );
}
