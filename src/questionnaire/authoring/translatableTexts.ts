import {
  CODING_OPTION_HELP_TEXT_EXT_URL,
  Extension,
  type HelpTextModal,
  type RawCoding,
} from '@/fhir';
import type { Questionnaire } from '../engine';
import type { QuestionItem } from '../model';
import { allItems } from './allItems';

/** A text of a questionnaire with its translation key. The dots in a key have no meaning. */
type TranslatableText = {
  key: string;
  text: string | undefined;
  /** False for a text that the questionnaire lacks. A translation can still add it. */
  isListed: boolean;
  write: (text: string) => void;
};

function field<Name extends string>(
  key: string,
  owner: Partial<Record<Name, string>>,
  name: Name,
): TranslatableText {
  const write = (text: string) => {
    owner[name] = text;
  };
  return { key, text: owner[name], isListed: true, write };
}

const optional = (entry: TranslatableText) => ({ ...entry, isListed: Boolean(entry.text) });

function optionTexts(linkId: string, option: RawCoding): TranslatableText[] {
  const key = `${linkId}.options.${option.code}`;
  const [help] = Extension.getExtensions(option, CODING_OPTION_HELP_TEXT_EXT_URL);
  return [
    field(`${key}.display`, option, 'display'),
    ...(help ? [field(`${key}.helpText`, help, 'valueString')] : []),
  ];
}

function itemTexts(item: QuestionItem): TranslatableText[] {
  const { linkId, unit, options = [] } = item;
  const own = [
    field(`${linkId}.text`, item, 'text'),
    field(`${linkId}.helpText`, item, 'helpText'),
    field(`${linkId}.summaryText`, item, 'shortText'),
    field(`${linkId}.placeholder`, item, 'placeholder'),
    ...(unit?.display ? [field(`${linkId}.unitText`, unit, 'display')] : []),
    field(`${linkId}.repeatableButtonText`, item, 'repeatableButtonText'),
  ];
  return [...own.map(optional), ...options.flatMap((option) => optionTexts(linkId, option))];
}

function modalTexts(modal: HelpTextModal, original: HelpTextModal = modal): TranslatableText[] {
  const sections = (modal.sections ?? []).flatMap((section, index) => {
    const key = `${modal.url}.${(original.sections?.[index] ?? section).label}`;
    return [field(`${key}.label`, section, 'label'), field(`${key}.content`, section, 'content')];
  });
  return [field(`${modal.url}.title`, modal, 'title'), ...sections];
}

/**
 * Returns every text that a translation can replace. The key of a help section contains the
 * section's label. In a translated questionnaire the label is translated too, so the keys are built
 * from the labels of `original`.
 */
export function translatableTexts(
  questionnaire: Questionnaire,
  original = questionnaire,
): TranslatableText[] {
  const originalModals = original.helpTextModalConfig;
  return [
    field('title', questionnaire, 'title'),
    ...allItems(questionnaire.groups).flatMap(itemTexts),
    ...questionnaire.helpTextModalConfig.flatMap((modal) =>
      modalTexts(
        modal,
        originalModals.find(({ url }) => url === modal.url),
      ),
    ),
    ...questionnaire.summaryConfigurations.flatMap(({ name, sections = [] }) =>
      sections
        .filter(({ id }) => id)
        .map((section) => field(`${name}.${section.id}.name`, section, 'name')),
    ),
  ];
}
