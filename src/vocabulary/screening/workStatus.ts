/*
 * Keeps two sets of red and green codes, which are not interchangeable: red is 'trelvo2:red' in
 * one and 'RED' in the other.
 */
import type { ValueOf } from '../valueOf';

/** Audience tags of the last check-in's result. */
export const TrelvoWorkStatusCode = { red: 'trelvo2:red', green: 'trelvo2:green' } as const;
export type TrelvoWorkStatusCode = ValueOf<typeof TrelvoWorkStatusCode>;

export const Trelvo3Status = { RED: 'RED', GREEN: 'GREEN' } as const;
export type Trelvo3Status = ValueOf<typeof Trelvo3Status>;

export const DEFAULT_TREL_VO_PLAN_ID = '9890bad6-9dc3-43ad-badc-b23844c9ff96';
export const DEFAULT_SCREENING_QUESTIONNAIRE_FAMILY_ID = 'b3ae1b59-0ba1-4bee-acd7-cf2a56297ac7';
