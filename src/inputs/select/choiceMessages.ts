/*
 * Holds the texts of the select inputs under the ids by which react-intl finds their translations.
 * `useSelectPlaceholder` picks one of the first three by whether own answers and several answers
 * are allowed. Texts with `**` must be rendered as markdown, or the asterisks would show. `create`
 * needs the typed answer as its `text` argument.
 */
import { defineMessages } from 'react-intl';

export const choiceMessages = defineMessages({
  select: { id: 'app.components.FormInputs.choice.select', defaultMessage: 'Select' },
  selectOrCreate: {
    id: 'app.components.FormInputs.choice.selectOrCreate',
    defaultMessage: 'Select option **or type your own**',
  },
  selectOrCreateMany: {
    id: 'app.components.FormInputs.choice.selectOrCreateMany',
    defaultMessage: 'Select options **or type your own**',
  },
  selectOrCreateLanguage: {
    id: 'app.components.FormInputs.choice.selectOrCreateLanguage',
    defaultMessage: 'Select a language or **type your own**',
  },
  noResultsFound: {
    id: 'app.components.FormInputs.searchSelect.noResultsFound',
    defaultMessage: 'No results found.',
  },
  optionsFailed: {
    id: 'app.components.FormInputs.choice.optionsFailed',
    defaultMessage: 'The options could not be loaded.',
  },
  create: {
    id: 'app.components.FormInputs.choice.create',
    defaultMessage: 'Use “{text}”',
    description: 'Offers what the person typed as an answer that is not in the list',
  },
});
