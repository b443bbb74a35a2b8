import { Task } from '@/fhir';
import { planReply } from '../planReply';
import { testModules } from './testModules';
import { testQuestionnaires } from './testQuestionnaires';

const { TaskTypes } = Task;

/**
 * A plan with one action for each test questionnaire, and with actions for other types of tasks. An
 * action and its questionnaire have the same id.
 */
export const testPlan = planReply({
  id: 'test-plan',
  title: 'Test questionnaires',
  locale: 'en',
  checks: Object.entries(testQuestionnaires).map(([id, { title, ...questionnaire }]) => ({
    actionId: id,
    title,
    family: id,
    questionnaire,
    // The module `household` depends on `isolate`, whose result the action does not report.
    modules: ['household'],
  })),
  modules: testModules,
  otherActions: [
    { id: 'update-profile', title: 'Your profile', code: [TaskTypes.updateProfile] },
    { id: 'upload-file', title: 'Your documents', code: [TaskTypes.uploadFile] },
  ],
});
