/*
 * Holds the translatable text that HelpTooltip uses as its button's accessible name.
 */
import { defineMessages } from 'react-intl';

export const fieldMessages = defineMessages({
  help: {
    id: 'app.components.helpTooltip.label',
    defaultMessage: 'Help',
    description: 'Names the question mark beside a field, which opens an explanation',
  },
});
