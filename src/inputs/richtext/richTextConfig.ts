/**
 * Defines what a form can configure in the rich text input: the toolbar's controls, its size and
 * the library pages offered as link targets.
 */
export const RichTextToolbarOption = {
  bold: 'bold',
  italic: 'italic',
  underlined: 'underlined',
  list: 'list',
  link: 'link',
  phoneLink: 'phoneLink',
  emailLink: 'emailLink',
  history: 'history',
} as const;

export type RichTextToolbarOption = keyof typeof RichTextToolbarOption;

/**
 * These values fit the key type only because each equals its key.
 */
export const DEFAULT_TOOLBAR_OPTIONS = Object.values(RichTextToolbarOption);

export const Size = { small: 'small' } as const;

/** `code` is "Composition/" followed by the id of a library page. */
export type LinkableResource = { code: string; display: string };

export type RichTextConfig = {
  toolbarOptions?: readonly RichTextToolbarOption[];
  size?: keyof typeof Size;
  internalLinkOptions?: readonly LinkableResource[];
};
