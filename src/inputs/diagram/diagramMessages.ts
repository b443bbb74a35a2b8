/*
 * Holds the texts of the diagram tools and the canvas label. `picture` needs a `count`: 0 gives
 * "Picture without marks" and 1 gives "Picture with 1 mark".
 */
import { defineMessages } from 'react-intl';

export const diagramMessages = defineMessages({
  mark: { id: 'app.components.formInputs.diagram.mark', defaultMessage: 'Mark' },
  remove: { id: 'app.components.formInputs.diagram.remove', defaultMessage: 'Remove' },
  undo: { id: 'app.components.formInputs.diagram.undo', defaultMessage: 'Undo' },
  picture: {
    id: 'app.components.formInputs.diagram.picture',
    defaultMessage:
      '{count, plural, =0 {Picture without marks} one {Picture with # mark} other {Picture with # marks}}',
  },
});
