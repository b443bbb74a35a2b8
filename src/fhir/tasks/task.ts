/*
 * Gathers the task helpers under one name, `Task`, which is both a class and a type. The helpers
 * become static members of TaskWrapper itself, so `new Task(raw)` and `Task.getValue(entry)` go
 * through the same object. The related-task lookups import TaskWrapper directly and not this
 * module, which would make the imports circular.
 */
import {
  deprecated_findScheduleMilestoneTask,
  findMilestoneTask,
  findNextRelevantMilestone,
  findRelatedTask,
  getReviewTaskForMediaReference,
} from './relatedTasks';
import { inputCodes, outputCodes } from './taskCodes';
import { areAllDone, countWithStatus, haveAllCompleted } from './taskCounts';
import {
  appendParameterToCode,
  buildIOForCode,
  CODE_PATH,
  findIndexForCode,
  getIOForCode,
  getIOsForCode,
  getValue,
  mergeEntries,
} from './taskEntries';
import { INVITE_SENT_DATE_EXT_URL } from './taskExtensionUrls';
import { getTaskIconKeyByType } from './taskIconKey';
import {
  priority,
  sortByGeneration,
  sortByPriority,
  sortByTaskPriorityPredicate,
} from './taskOrder';
import { trelVoWorkModuleReferences } from './taskReferences';
import { filterEmailTasks, getRegistrationRecipient, isPatientReachable } from './taskReminders';
import {
  sortIntoSectionsByCompletionDate,
  sortIntoSectionsBySectionStructure,
} from './taskSections';
import { businessStatus } from './taskStatus';
import { getInitialTriage, getOverallTriage } from './taskTriage';
import {
  defaultEmailTaskTypes,
  ErasTaskTypes,
  isMilestoneTask,
  isQuestionnaireTask,
  MilestoneTypes,
  QuestionnaireTaskTypes,
  TaskTypes,
} from './taskTypes';
import { TaskWrapper } from './taskWrapper';

/**
 * Object.assign changes TaskWrapper and returns it, so Task === TaskWrapper at run time. Only the
 * type of `Task` includes the added members, and a key here would replace a static member of the
 * same name.
 */
export const Task = Object.assign(TaskWrapper, {
  inputCodes,
  outputCodes,
  TaskTypes,
  ErasTaskTypes,
  QuestionnaireTaskTypes,
  MilestoneTypes,
  businessStatus,
  defaultEmailTaskTypes,
  trelVoWorkModuleReferences,
  CODE_PATH,

  isQuestionnaireTask,
  isMilestoneTask,
  getTaskIconKeyByType,
  getInitialTriage,
  getOverallTriage,
  // A function, so that the date is taken at each call and not once on loading.
  getDateSentExtension: () => ({
    url: INVITE_SENT_DATE_EXT_URL,
    valueDateTime: new Date().toISOString(),
  }),

  getValue,
  getIOForCode,
  getIOsForCode,
  findIndexForCode,
  buildIOForCode,
  appendParameterToCode,
  mergeInputs: mergeEntries,
  mergeOutputs: mergeEntries,

  filterEmailTasks,
  isPatientReachable,
  getRegistrationRecipient,
  sortByPriority,
  priority,
  sortByTaskPriorityPredicate,
  sortByGeneration,
  sortIntoSectionsBySectionStructure,
  sortIntoSectionsByCompletionDate,
  countWithStatus,
  haveAllCompleted,
  areAllDone,
  findRelatedTask,
  findMilestoneTask,
  deprecated_findScheduleMilestoneTask,
  findNextRelevantMilestone,
  getReviewTaskForMediaReference,
});
/**
 * Lets `Task` be used as the type of an instance. The helpers belong to the class and are not on
 * instances.
 */
export type Task = TaskWrapper;
