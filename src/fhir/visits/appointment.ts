/*
 * Models a booked visit as a wrapper around raw FHIR JSON, with accessors for plain fields,
 * extensions and reference lists. People and places are kept together in one participant list, and
 * the subject and location accessors find or replace entries in it by participant type. A new
 * appointment is usually derived from a slot, which supplies its times, schedule and service type.
 * Other getters translate the stored state for display or for a care plan.
 */
import type { ValueOf } from '@/vocabulary';
import { codedConcept, getCFC } from '../base/codeableConcept';
import { extensionProperty } from '../base/properties';
import type { RawCodeableConcept, RawReference, RawResource } from '../base/raw';
import { type Referable, Reference } from '../base/reference';
import { DomainResource } from '../base/resource';
import { MODEL_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';
import { PARTICIPANT_TYPE, ParticipantStatus } from '../careTeams/participantCodes';
import type { CarePlanActivityStatus } from '../plans/carePlanCodes';
import type { Slot } from './slot';

export const APPOINTMENT_CUSTOM_INSTRUCTIONS_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/appointment-custom-instructions`;
export const APPOINTMENT_INSTRUCTIONS_TEMPLATE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/appointment-instructions-template`;
export const APPOINTMENT_CONFIRMATION_CODE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/appointment-confirmation-code`;

export const MAX_APPOINTMENTS_PER_SCHEDULE = 10;

export const AppointmentStatus = {
  proposed: 'proposed',
  pending: 'pending',
  booked: 'booked',
  arrived: 'arrived',
  fulfilled: 'fulfilled',
  cancelled: 'cancelled',
  noshow: 'noshow',
  enteredInError: 'entered-in-error',
} as const;
export type AppointmentStatus = ValueOf<typeof AppointmentStatus>;

export const serviceTypeCodes = {
  covidPcr: codedConcept('covidPcr', 'COVID-19 PCR Test'),
  covidRapidScreen: codedConcept('covidRapidScreen', 'COVID-19 Rapid Screen'),
};

/**
 * The type of a participant decides its role, and the lookups below return the first match, so
 * order matters when a type occurs twice.
 */
export type RawAppointmentParticipant = {
  actor?: RawReference;
  type?: RawCodeableConcept[];
  status?: string;
};

export type RawAppointment = RawResource & {
  status?: string;
  start?: string;
  end?: string;
  minutesDuration?: number;
  description?: string;
  patientInstruction?: string;
  participant?: RawAppointmentParticipant[];
  serviceType?: RawCodeableConcept[];
  slot?: RawReference[];
  supportingInformation?: RawReference[];
};

type ActivityStatus = ValueOf<typeof CarePlanActivityStatus>;

/**
 * Both `fulfilled` and `arrived` count as completed. `proposed` has no entry, and the key type
 * admits undefined so that an appointment without a status can be looked up too.
 */
const activityStatuses = new Map<string | undefined, ActivityStatus>([
  [AppointmentStatus.booked, 'scheduled'],
  [AppointmentStatus.cancelled, 'cancelled'],
  [AppointmentStatus.fulfilled, 'completed'],
  [AppointmentStatus.arrived, 'completed'],
  [AppointmentStatus.pending, 'in-progress'],
  [AppointmentStatus.noshow, 'stopped'],
  [AppointmentStatus.enteredInError, 'entered-in-error'],
]);

/** An array of references that reads as empty when it is absent. */
const referencesProperty = (element: 'slot' | 'supportingInformation') => ({
  // The fallback is a new array that is not stored, so pushing onto it changes nothing in the
  // appointment; assign a whole array instead.
  read: (appointment: RawAppointment) => appointment[element] ?? [],
  write: (appointment: RawAppointment, references: RawReference[]) => {
    appointment[element] = references;
  },
});

/**
 * Types are compared by the result of `getCFC` rather than by object identity, so a concept parsed
 * from JSON can match a constant. A participant without types never matches.
 */
const hasType = (participant: RawAppointmentParticipant, type: RawCodeableConcept) =>
  participant.type?.some((concept) => getCFC(concept) === getCFC(type));

export class Appointment extends withProperties(
  DomainResource<RawAppointment>,
  [
    'status',
    'start',
    'end',
    'description',
    'participant',
    'patientInstruction',
    'serviceType',
    'minutesDuration',
  ],
  {
    customPatientInstruction: extensionProperty(
      APPOINTMENT_CUSTOM_INSTRUCTIONS_EXT_URL,
      'valueString',
    ),
    instructionTemplate: extensionProperty(
      APPOINTMENT_INSTRUCTIONS_TEMPLATE_EXT_URL,
      'valueCoding',
    ),
    confirmationCode: extensionProperty(APPOINTMENT_CONFIRMATION_CODE_EXT_URL, 'valueString'),
    slot: referencesProperty('slot'),
    supportingInformation: referencesProperty('supportingInformation'),
  },
) {
  static readonly resourceType = 'Appointment';
  /**
   * Each key equals its `code`. These name kinds of update and are separate from
   * `AppointmentStatus`: `confirmed` and `rescheduled`, for instance, are no statuses.
   */
  static readonly updateTypes = {
    info: { code: 'info', display: 'Info' },
    confirmationRequest: { code: 'confirmationRequest', display: 'Confirmation Request' },
    confirmed: { code: 'confirmed', display: 'Confirmed' },
    rescheduled: { code: 'rescheduled', display: 'Rescheduled' },
    cancelled: { code: 'cancelled', display: 'Cancelled' },
    reminder: { code: 'reminder', display: 'Reminder' },
  } as const;

  /**
   * Books at once: the status starts as `booked`, although the participants get the default status
   * `tentative`. The schedule of the slot, if it has one, becomes the supporting information. The
   * slot itself is not changed here, so marking it as used is up to the caller.
   */
  static createForSlot(slot: Slot, subject: Referable, location?: RawReference): Appointment {
    const appointment = new Appointment({
      status: AppointmentStatus.booked,
      slot: [Reference.to(slot)],
      supportingInformation: slot.schedule ? [slot.schedule] : [],
      start: slot.start,
      end: slot.end,
      ...(slot.serviceType && { serviceType: slot.serviceType }),
    });
    // Participants go through the setters rather than the constructor so that they get their type
    // and default status in one place.
    appointment.setSubject(Reference.to(subject));
    if (location) appointment.setLocation(location);
    return appointment;
  }

  get carePlanActivityStatus(): ActivityStatus {
    // Falls back to `unknown` for `proposed`, for an absent status and for any text outside the
    // table.
    return activityStatuses.get(this.status) ?? 'unknown';
  }

  findParticipantByType(type: RawCodeableConcept): RawAppointmentParticipant | undefined {
    return this.participant?.find((participant) => hasType(participant, type));
  }

  /**
   * Gives undefined both when no participant has the type and when the one found has no actor.
   */
  findActorByType(type: RawCodeableConcept): RawReference | undefined {
    return this.findParticipantByType(type)?.actor;
  }

  /** Replaces every participant of the type. If there is none, appends a participant. */
  setParticipantByType(
    type: RawCodeableConcept,
    actor: RawReference,
    status: ParticipantStatus = ParticipantStatus.tentative,
  ): void {
    // The entry is built afresh, so other types or fields of a replaced participant are lost.
    const entry = { actor, type: [type], status };
    const participants = this.participant ?? [];
    // Assigns a new array instead of editing the old one. With a subject A and a location B,
    // setting subject C gives C and B in the same positions; with B alone, it gives B and then C.
    // Each match gets its own copy of the entry, though the copies share the `actor` and `type`
    // objects.
    this.participant = this.findParticipantByType(type)
      ? participants.map((participant) => (hasType(participant, type) ? { ...entry } : participant))
      : [...participants, entry];
  }

  get participantActors(): RawReference[] | undefined {
    // Participants without an actor are dropped, because `flatMap` flattens the empty array to
    // nothing. The result is undefined only if the participant list itself is absent.
    return this.participant?.flatMap(({ actor }) => actor ?? []);
  }

  /** The participant of type `subject`, which is the patient. */
  get subject(): RawAppointmentParticipant | undefined {
    return this.findParticipantByType(PARTICIPANT_TYPE.subject);
  }

  /**
   * Leaving out `status` sets `tentative` even when the current subject had accepted, so pass the
   * old status on to keep it.
   */
  setSubject(actor: RawReference, status?: ParticipantStatus): void {
    this.setParticipantByType(PARTICIPANT_TYPE.subject, actor, status);
  }

  get location(): RawAppointmentParticipant | undefined {
    return this.findParticipantByType(PARTICIPANT_TYPE.location);
  }

  /**
   * As with the subject, an omitted `status` resets the participant to `tentative`.
   */
  setLocation(actor: RawReference, status?: ParticipantStatus): void {
    this.setParticipantByType(PARTICIPANT_TYPE.location, actor, status);
  }

  get locationReference(): RawReference | undefined {
    return this.location?.actor;
  }

  get serviceTypeLabel(): string | undefined {
    // Takes the first coding of the first service type, with no search for another one that has a
    // display text.
    return this.serviceType?.[0]?.coding?.[0]?.display;
  }

  get hoursDuration(): number | undefined {
    // The type check lets a duration of 0 through as 0 hours, where a truthiness test would lose
    // it.
    return typeof this.minutesDuration === 'number' ? this.minutesDuration / 60 : undefined;
  }

  get hoursDurationLabel(): string | undefined {
    const hours = this.hoursDuration;
    // Only exactly 1 is singular: 60 minutes read `1 hour` and 90 read `1.5 hours`. Nothing is
    // rounded, so 100 minutes show a long fraction.
    return hours === undefined ? undefined : `${hours} ${hours === 1 ? 'hour' : 'hours'}`;
  }
}
