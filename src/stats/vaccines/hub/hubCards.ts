/*
 * Describes the cards that the hub can link to, each with its texts, picture and target. The
 * entries are plain data without hooks, so they can be built once at import. The hub picks entries
 * by key and sets their order itself, which means that the order here has no effect and that a new
 * entry stays invisible until the hub lists it.
 */
import { selfCheckConstants } from '@/vocabulary';
import adverseEvents from '../pictures/adverseEvents.svg?no-inline';
import appointment from '../pictures/appointment.svg?no-inline';
import family from '../pictures/family.svg?no-inline';
import faq from '../pictures/faq.svg?no-inline';
import plan from '../pictures/plan.svg?no-inline';
import professional from '../pictures/professional.svg?no-inline';
import screening from '../pictures/screening.svg?no-inline';
import vaccine from '../pictures/vaccine.svg?no-inline';
import { vaccineMessages } from '../vaccineMessages';
import type { LinkCard } from './LinkCards';

/**
 * `satisfies` checks each entry against `LinkCard` but keeps the exact keys, so a misspelt
 * `hubCards` key fails to compile; a `Record` annotation would accept any string. `regionalInfo`
 * and `provincialInfo` are alternatives for the two app variants and share a picture. Cards shown
 * in the same list need different `to` values, because the list uses them as React keys.
 */
export const hubCards = {
  screening: {
    title: vaccineMessages.understandPriorityHeader,
    description: vaccineMessages.understandPriorityDescription,
    picture: screening,
    to: selfCheckConstants.VACCINE_SCREENING_URL,
  },
  screeningForOther: {
    title: vaccineMessages.helpFamilyMemberHeader,
    description: vaccineMessages.helpFamilyMemberDescription,
    picture: family,
    to: selfCheckConstants.VACCINE_SCREENING_OTHER_URL,
  },
  appointment: {
    title: vaccineMessages.appointmentBookHeader,
    description: vaccineMessages.appointmentBookDescription,
    picture: appointment,
    to: '/vaccines/appointments',
  },
  adverseEvents: {
    title: vaccineMessages.adverseEventHeader,
    description: vaccineMessages.adverseEventDescription,
    picture: adverseEvents,
    to: selfCheckConstants.VACCINE_ADVERSE_EVENTS_URL,
  },
  immunizationPlan: {
    title: vaccineMessages.understandImmunizationPlanHeader,
    description: vaccineMessages.understandImmunizationPlanDescription,
    picture: plan,
    to: '/resources/a8537595-d57f-49f3-b417-2615a279849a',
  },
  faq: {
    title: vaccineMessages.vaccinesFaqHeader,
    description: vaccineMessages.vaccinesFaqDescription,
    picture: faq,
    to: '/vaccines/faq',
  },
  regionalInfo: {
    title: vaccineMessages.regionalInfoHeader,
    description: vaccineMessages.regionalInfoDescription,
    picture: vaccine,
    to: '/vaccines/regionalInfo',
  },
  provincialInfo: {
    title: vaccineMessages.evRegionalInfoHeader,
    description: vaccineMessages.evRegionalInfoDescription,
    picture: vaccine,
    to: '/resources/eecf8ab9-2ecd-433d-8f48-d7eb980ebe9e',
  },
  professionals: {
    title: vaccineMessages.healthProfessionalResourceHeader,
    description: vaccineMessages.healthProfessionalResourceDescription,
    picture: professional,
    to: '/resources/6eb1595e-707d-44b0-8618-54174fab3923',
  },
} satisfies Record<string, LinkCard>;
