/*
 * Holds the texts of the form for a new post, whose title the result screen shows as well.
 */
import { defineMessages, type NoMessageValues } from 'react-intl';

/**
 * Only the disclaimer takes a value. `useDisclaimer` fills `maker` with a plain name or a Markdown
 * link, so translations have to keep the placeholder and leave link syntax around it out.
 */
type Values = Record<'title' | 'description' | 'postFailed', NoMessageValues> & {
  disclaimer: { maker: string };
};

export const kindnessAddMessages = defineMessages<Values>({
  title: { id: 'omv.containers.kindness.add.title', defaultMessage: 'Act of Kindness' },
  description: {
    id: 'omv.containers.kindness.add.description',
    defaultMessage: 'Have you seen an act of kindness recently? What did you see or experience?',
  },
  disclaimer: {
    id: 'omv.containers.kindness.add.disclaimer',
    defaultMessage:
      'Your message will be publicly posted, please do not include any personal information. All posts will be screened for offensive context and language.\n\nYour post may also be published on the website of {maker}.',
  },
  postFailed: {
    id: 'omv.containers.kindness.add.postFailed',
    defaultMessage: 'Your message could not be posted. It is still here, so you can try again.',
  },
});
