import { Task } from '@/fhir';
import { planReply } from '../planReply';
import { testModules } from './testModules';
import { testQuestionnaires } from './testQuestionnaires';

const { TaskTypes } = Task;

/** An action for each test questionnaire, under its id, and for other kinds of tasks. */
export const testPlan = planReply({
  id: 'test-plan',
  title: 'Test questionnaires',
  locale: 'en',
  checks: Object.entries(testQuestionnaires).map(([id, { title, ...questionnaire }]) => ({
    actionId: id,
    title,
    family: id,
    questionnaire,
    // It needs the other module, whose result nobody asks for.
    modules: ['household'],
  })),
  modules: testModules,
  otherActions: [
    { id: 'update-profile', title: 'Your profile', code: [TaskTypes.updateProfile] },
    { id: 'upload-file', title: 'Your documents', code: [TaskTypes.uploadFile] },
  ],
});
