/*
 * Shows radio groups, labelled fields and a native select outside any form. The two button groups
 * and the plain radio group are controlled: each has a state variable here, and its setter is
 * passed straight in as `onChange`. The labelled fields have no state and show fixed variants,
 * such as a help text or an error.
 */
import Stack from '@mui/material/Stack';
import { useState } from 'react';
import {
  Heading2,
  Heading3,
  LabelledField,
  NativeSelect,
  RadioButtonGroup,
  RadioGroup,
  TextField,
} from '@/ui';

/**
 * These options carry a `system` beside the code, while those in `answers` do without one.
 */
const severities = [
  { code: 'none', display: 'None', system: 'none' },
  { code: 'mild', display: 'Mild', system: 'mild' },
  { code: 'moderate', display: 'Moderate', system: 'moderate' },
  { code: 'severe', display: 'Severe', system: 'severe' },
];

const answers = [
  { code: 'yes', display: 'Yes' },
  { code: 'no', display: 'No' },
  { code: 'unsure', display: 'I am not sure, but somebody in my household may have been' },
];

const places = [
  { value: 'home', label: 'At home' },
  { value: 'work', label: 'At work' },
];

export default function Fields() {
  // The initial values are taken from the option lists themselves, so `Mild` and `Yes` are
  // selected at the start.
  const [severity, setSeverity] = useState(severities[1]);
  const [answer, setAnswer] = useState(answers[0]);
  // Starts undefined, so neither place is selected until the user picks one.
  const [place, setPlace] = useState<string>();
  // The ids on the `span` elements name the groups for screen readers and must be unique across
  // the page, since all sections can be shown together. `LabelledField` hands its label's id to a
  // render function, and the input has to pass it on as `aria-labelledby` to be tied to the label.
  return (
    <Stack component="section" spacing={2} useFlexGap>
      <Heading2 text="Fields" />
      <Heading3 text="RadioButtonGroup" />
      <span id="kit-cough">How bad is your cough?</span>
      <RadioButtonGroup
        labelId="kit-cough"
        options={severities}
        value={severity}
        onChange={setSeverity}
      />
      <span id="kit-contact">Were you near somebody with COVID-19? (awaits confirmation)</span>
      <RadioButtonGroup
        labelId="kit-contact"
        options={answers}
        value={answer}
        onChange={setAnswer}
        layout="one-column"
        confirmationRequired
      />

      <Heading3 text="LabelledField" />
      <div style={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between' }}>
        <LabelledField
          label="Your **postal code**"
          helpText="We use it to show what is near you. It stays on this device."
          requiredText="Required"
        >
          {({ ariaLabelledby }) => <TextField aria-labelledby={ariaLabelledby} />}
        </LabelledField>
        <LabelledField label="Region" layoutProps={{ columnSpan: 3 }}>
          {({ ariaLabelledby }) => (
            <NativeSelect
              aria-labelledby={ariaLabelledby}
              options={[{ value: 'EV', label: 'Estrevale' }]}
              onChange={() => {}}
            />
          )}
        </LabelledField>
        <LabelledField
          label="E-mail"
          errorText="This is not an e-mail address."
          layoutProps={{ columnSpan: 3 }}
        >
          {({ ariaLabelledby }) => <TextField aria-labelledby={ariaLabelledby} value="ada@" />}
        </LabelledField>
      </div>

      <Heading3 text="RadioGroup" />
      <span id="kit-place">Where do you work?</span>
      <RadioGroup aria-labelledby="kit-place" options={places} value={place} onChange={setPlace} />
    </Stack>
  );
}
