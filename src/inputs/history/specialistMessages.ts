/*
 * Holds the translatable labels and the help text of the specialist question, for callers to
 * format with react-intl.
 */
import { defineMessages } from 'react-intl';

/**
 * The ids here begin with `app.components.formInputs`, with a small "f", unlike those of the
 * procedure messages. Ids are case-sensitive, so keep each spelling.
 */
export const specialistMessages = defineMessages({
  doctorName: {
    id: 'app.components.formInputs.specialist.doctorName',
    defaultMessage: 'Doctor/Specialist Name',
  },
  location: {
    id: 'app.components.formInputs.specialist.location',
    defaultMessage: 'Location',
    description: 'Hospital name, office location or city',
  },
  locationHelpText: {
    id: 'app.components.formInputs.specialist.locationHelpText',
    defaultMessage: 'Record the hospital name, office location, or just the city',
  },
  yearLastVisited: {
    id: 'app.components.formInputs.specialist.yearLastVisited',
    defaultMessage: 'Year last visited',
  },
  specialistType: {
    id: 'app.components.formInputs.specialist.specialistType',
    defaultMessage: 'Type of specialist',
    description: 'Doctor specialization',
  },
});
