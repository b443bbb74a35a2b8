import { Task } from '../../../src/fhir';
import { planReply } from '../planReply';
import { testModules } from './testModules';
import { testQuestionnaires } from './testQuestionnaires';

const { updateProfile, uploadFile } = Task.TaskTypes;

/** A plan with an action for each test questionnaire, under its id, and for other kinds of tasks. */
export const testPlan = planReply({
  id: 'test-plan',
  title: 'Test questionnaires',
  locale: 'en',
  checks: Object.entries(testQuestionnaires).map(([id, { title, ...questionnaire }]) => ({
    actionId: id,
    family: id,
    title,
    questionnaire,
    // It needs the other module, whose result nobody asked for.
    modules: ['household'],
  })),
  otherActions: [
    { id: 'update-profile', title: 'Your profile', code: [updateProfile] },
    { id: 'upload-file', title: 'Your documents', code: [uploadFile] },
  ],
  modules: testModules,
});
