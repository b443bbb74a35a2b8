/*
 * Checks which view a task type leads to and what the notice for an unsupported type says.
 */
import { expect, test } from 'vitest';
import { Task } from '@/fhir';
import { QuestionnaireResponseScreen } from '@/questionnaireScreens';
import { renderInKit } from '@/testing/renderInKit';
import { findTaskView } from '../index';

test.each(['complete-questionnaire', 'tracker'])('task type %s opens the questionnaire', (type) => {
  expect(findTaskView(type)).toBe(QuestionnaireResponseScreen);
});

// Plain objects inherit a property named "constructor", so this case fails if the lookup stops
// checking for own keys.
test.each(['upload-file', 'constructor'])('task type %s shows the unsupported notice', (type) => {
  const View = findTaskView(type);
  const task = new Task({ resourceType: 'Task', code: { coding: [{ code: type }] } });
  const { container } = renderInKit(
    <View task={task} readResource={() => undefined} updateTask={async () => {}} back={() => {}} />,
  );
  // `textContent` leaves out tags, so the bold part needs its own check.
  expect(container.textContent).toBe(`${type} is not a supported task type`);
  expect(container.querySelector('b')?.textContent).toBe(type);
});
