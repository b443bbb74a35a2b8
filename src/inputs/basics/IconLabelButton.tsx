/*
 * Renders a button with an icon and an optional label after it. Other props go on to the button,
 * so a caller that gives no label should pass an `aria-label`, or screen readers have no name to
 * announce.
 */
import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef, ReactNode } from 'react';
import { type Glyph, InheritColourIcon, LinkButton } from '@/ui';

const Root = styled(LinkButton)(({ theme }) => ({
  display: 'inline-flex',
  alignItems: 'center',
  gap: '0.5em',
  minWidth: 44,
  minHeight: 44,
  '&.icon-only': { justifyContent: 'center', color: theme.palette.text.secondary },
}));

type Props = Omit<ComponentPropsWithRef<'button'>, 'style'> & {
  icon: Glyph;
  label?: ReactNode;
  size?: ComponentPropsWithRef<typeof InheritColourIcon>['size'];
  /** "link" gives the button the look of a link. By default it is a grey icon button. */
  style?: 'link';
};

/**
 * `style` is taken out of the props because it names a look here and is not CSS for the element.
 */
export const IconLabelButton = ({ icon, label, size, style, className = '', ...button }: Props) => (
  <Root className={style === 'link' ? className : `${className} icon-only`} {...button}>
    <InheritColourIcon icon={icon} size={size} />
    {label}
  </Root>
);
