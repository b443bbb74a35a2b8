/*
 * Renders three Markdown components one under another, each with a sample that suits it. The long
 * sample goes to MarkdownRenderer with `escapeHtml` off, because it ends in raw HTML tags.
 * MarkdownContent gets a single sentence that is long enough to be cut off, and ContentParser gets
 * a short text whose own heading starts from level 3.
 */
import Stack from '@mui/material/Stack';
import { ContentParser, Heading2, Heading3, MarkdownContent, MarkdownRenderer } from '@/ui';

/**
 * The text has to stay at the left margin, since Markdown takes four leading spaces for a code
 * block. The two spaces before the numbered items nest them under the second bullet.
 */
const page = `
## After your vaccine

:regular-infoCircle: Side effects are **common** and pass by themselves. [Call us](tel:+15550100) if they don’t.

- Rest, and drink plenty
- Take something against fever, if you need it
  1. read the leaflet
  2. keep to the dose

| Dose | After |
|---|---|
| First | 0 weeks |
| Second | 8 weeks |

Read [the page on vaccines](Composition/vaccines), [the news](https://health.example) or [a help text](modal/help).
[This one](javascript:alert(1)) leads nowhere.

<u>Underlined by the editor</u><script>alert(1)</script>
`;

export default function Markdown() {
  return (
    <Stack component="section" spacing={2} useFlexGap>
      <Heading2 text="Markdown" />
      <Heading3 text="MarkdownRenderer" />
      <MarkdownRenderer source={page} escapeHtml={false} openLinksInNewTab />
      <Heading3 text="MarkdownContent" />
      <MarkdownContent
        overflowEllipsis
        source="Choose a clinic, **or type your own** if you don’t find it among the many clinics that we know"
      />
      <Heading3 text="ContentParser" />
      <ContentParser
        startingHeadingLevel={3}
        content={
          '# Before you come\n\nBring your *health card* and read [the rules](https://health.example).'
        }
      />
    </Stack>
  );
}
