/*
 * Renders a paragraph as a row of icon and text if it begins with a known icon token, else as a
 * plain paragraph.
 */
import { styled } from '@mui/material/styles';
import { Children, type ReactNode } from 'react';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { paragraphIcons } from './paragraphIcons';

const IconRow = styled('p')({ display: 'flex', gap: 5 });

const RowIcon = styled(InheritColourIcon)({ width: '1.25em', marginTop: '0.2em' });

const iconToken = /^:((?:regular|solid)-[A-Za-z]+):/;

/** A paragraph may begin with an icon, written as ":regular-infoCircle:". */
export function MarkdownParagraph({ children }: { children?: ReactNode }) {
  const [first, ...others] = Children.toArray(children);
  // For ":regular-infoCircle: Note", `token` is ":regular-infoCircle:" and `name` is
  // "regular-infoCircle". A paragraph that begins with an element, such as bold text, has no
  // token.
  const [token = '', name = ''] = (typeof first === 'string' && iconToken.exec(first)) || [];
  const icon = paragraphIcons.get(name);
  // An unknown name leaves the token visible in the text.
  if (!icon) return <p>{children}</p>;
  return (
    <IconRow>
      <RowIcon icon={icon} />
      <span>
        {String(first).slice(token.length)}
        {others}
      </span>
    </IconRow>
  );
}
