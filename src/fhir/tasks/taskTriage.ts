import { inputCodes, outputCodes } from './taskCodes';
import { TaskTypes } from './taskTypes';
import type { TaskWrapper } from './taskWrapper';

type Level = string | number | null | undefined;
type PatientTriage = { overall?: { triageLevel?: { code?: Level } } };

const readLevel = (level: Level) => (level == null ? null : Number.parseInt(String(level), 10));

/** Triage level that was set when the questionnaire was sent out. */
export function getInitialTriage(task: TaskWrapper | null | undefined): number | null {
  if (!task?.isOfType(TaskTypes.completeQuestionnaire)) return null;
  return readLevel(task.getInputForCode<Level>(inputCodes.initialTriage));
}

/** Triage level that a `reviewPatient` task gave the patient. Null for other tasks. */
export function getOverallTriage(task: TaskWrapper | null | undefined): number | null {
  if (!task?.isOfType(TaskTypes.reviewPatient)) return null;
  const triage = task.getOutputForCode<PatientTriage>(outputCodes.patientTriage);
  return readLevel(triage?.overall?.triageLevel?.code);
}
