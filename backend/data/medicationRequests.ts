/** The sample member's course of antibiotics: daily at 8:00 local time, for a week from today. */
export function medicationRequests() {
  const start = new Date();
  start.setHours(8, 0, 0, 0);
  const repeat = {
    boundsPeriod: { start: start.toISOString() },
    duration: 7,
    durationUnit: 'd',
    period: 1,
    periodUnit: 'd',
  };
  return [
    {
      resourceType: 'MedicationRequest',
      id: 'm1',
      intent: 'order',
      subject: { reference: 'Patient/member-own', display: 'Robin Marchand' },
      medicationCodeableConcept: { text: 'Amoxicillin' },
      dosageInstruction: [{ timing: { repeat } }],
    },
  ];
}
