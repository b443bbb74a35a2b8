import { Task } from '@/fhir';
import { planReply } from '../planReply';
import { testModules } from './testModules';
import { testQuestionnaires } from './testQuestionnaires';

const { TaskTypes } = Task;

/**
 * A plan with an action for each test questionnaire, which has the same id, and for other types of
 * tasks.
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
    // This module depends on `isolate`, whose result the action does not report.
    modules: ['household'],
  })),
  modules: testModules,
  otherActions: [
    { id: 'update-profile', title: 'Your profile', code: [TaskTypes.updateProfile] },
    { id: 'upload-file', title: 'Your documents', code: [TaskTypes.uploadFile] },
  ],
});
