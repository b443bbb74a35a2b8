/*
 * Translatable texts of the wizard: the warning before the page is closed or reloaded, and a
 * placeholder whose `{type}` names the layout that is not supported.
 */
import { defineMessages } from 'react-intl';

export const wizardMessages = defineMessages({
  exitQuestionnaire: {
    id: 'app.components.Questionnaire.wizard.exitQuestionnaire',
    defaultMessage: 'Leave this page? Changes you made may not be saved',
  },
  unsupportedLayout: {
    id: 'app.components.Questionnaire.wizard.unsupportedLayout',
    defaultMessage: '{type} is not a supported layout',
    description: 'Stands in place of a part of a help text that cannot be shown',
  },
});
