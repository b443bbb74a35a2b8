import { anyOf, isAnswered, isOneOf, isYes, module } from './rules';

/**
 * The tags that the modules of the self-assessment can give. Each tag selects a recommendation.
 * After an assessment the device holds only the tag of the most urgent recommendation.
 */
export const assessmentTags = {
  emergency: 'assessment:911',
  callToday: 'assessment:call-today',
  getTested: 'assessment:get-tested',
  stayHome: 'assessment:stay-home',
  carryOn: 'assessment:carry-on',
} as const;

const { emergency, callToday, getTested, stayHome, carryOn } = assessmentTags;
const anySeverity = ['mild', 'moderate', 'severe'];

const symptoms = [
  isYes('fever'),
  isYes('smell-or-taste'),
  isYes('stomach'),
  isOneOf('cough', ...anySeverity),
  isOneOf('short-of-breath', ...anySeverity),
  isOneOf('throat-or-nose', ...anySeverity),
  isOneOf('aches-or-tiredness', ...anySeverity),
];

/** Rules for people who may become seriously ill, or who live or work with such people. */
const higherRisks = [
  isOneOf('age-group', '65-and-over'),
  isYes('health-condition'),
  isYes('care-setting'),
];

export const selfAssessmentModules = [
  module({
    id: 'assessment-emergency',
    display: 'Call 9-1-1',
    audience: emergency,
    when: [isYes('emergency-signs')],
  }),
  module({
    id: 'assessment-call-today',
    display: 'Talk to a health professional today',
    audience: callToday,
    when: [
      isOneOf('short-of-breath', 'moderate', 'severe'),
      isOneOf('cough', 'severe'),
      isOneOf('throat-or-nose', 'severe'),
      isOneOf('aches-or-tiredness', 'severe'),
      `${anyOf(symptoms)} && ${anyOf(higherRisks)}`,
    ],
    unless: [emergency],
  }),
  module({
    id: 'assessment-get-tested',
    display: 'Stay home and get tested',
    audience: getTested,
    when: symptoms,
    unless: [emergency, callToday],
  }),
  module({
    id: 'assessment-stay-home',
    display: 'Stay home after a contact or a journey',
    audience: stayHome,
    when: [isYes('close-contact'), isYes('travel')],
    unless: [emergency, callToday, getTested],
  }),
  module({
    id: 'assessment-carry-on',
    display: 'Nothing special to do',
    audience: carryOn,
    when: [isAnswered('emergency-signs')],
    unless: [emergency, callToday, getTested, stayHome],
  }),
];
