/*
 * Puts height, weight, body mass index, a waiting time and a countdown in one form, so that inputs
 * can follow what others store. Models that start with a dot are relative to the form, while
 * `durationResolvedModel` is a full path, here `kitForm.wait`.
 */
import { Form } from '@/core/forms';
import { HEIGHT_QUESTION_LINK_ID, WEIGHT_QUESTION_LINK_ID } from '@/fhir';
import { LabelledQuestionInput } from '@/inputs';
import { Heading2 } from '@/ui';

const form = 'kitForm';

/**
 * The waiting time is stored at `.wait.value`, one level below the path given to the countdown,
 * which therefore points to an object with a `value`.
 */
export default function VitalsAndCountdown() {
  return (
    <section>
      <Heading2 text="Inputs that follow other answers" />
      <Form model={form}>
        <LabelledQuestionInput text="Height" type="height" model={`.${HEIGHT_QUESTION_LINK_ID}`} />
        <LabelledQuestionInput text="Weight" type="weight" model={`.${WEIGHT_QUESTION_LINK_ID}`} />
        <LabelledQuestionInput text="Body mass index" type="BMI" model=".bmi" form={form} />
        <LabelledQuestionInput text="Minutes to wait" type="decimal" model=".wait.value" />
        <LabelledQuestionInput
          text="Time left"
          type="durationCountdown"
          model=".countdown"
          durationResolvedModel={`${form}.wait`}
        />
      </Form>
    </section>
  );
}
