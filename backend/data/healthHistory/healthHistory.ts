import type { RawQuestionnaireItem } from '@/fhir';
import type { Say } from '../selfCheck/say';
import { basicPages } from './basicPages';
import { carePages } from './carePages';
import { filePages } from './filePages';
import { medicationPages } from './medicationPages';
import { personPages } from './personPages';
import { scalePages } from './scalePages';

// One file for each group of inputs.
const pagesOfGroups = [personPages, basicPages, scalePages, carePages, medicationPages, filePages];

/** Asks an optional question of every input type, at `/action/health-history`. */
export function healthHistory(say: Say): RawQuestionnaireItem[] {
  return pagesOfGroups.flatMap((pages) => pages(say));
}
