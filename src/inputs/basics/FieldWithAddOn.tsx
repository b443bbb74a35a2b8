/*
 * Puts a box with a text or an icon before or after a field, joined to it by one `InputGroup`. The
 * field comes in as `children`. An icon becomes a button only when a click has something to do:
 * `clear` leads to the caller's `onClear`, otherwise the add-on's own `onClick` is used.
 */
import type { CSSProperties, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { appCommonMessages, type Glyph, InheritColourIcon } from '@/ui';
import { IconLabelButton } from './IconLabelButton';
import { AddOn, InputGroup } from './InputGroup';

export type FieldAddOn = {
  text?: ReactNode;
  icon?: Glyph;
  /** A click on the icon clears the field. */
  clear?: boolean;
  onClick?: () => void;
  style?: CSSProperties;
  /** Renders the add-on before the field instead of after it. */
  prepend?: boolean;
};

type Props = { addOn: FieldAddOn; onClear: () => void; children: ReactNode };

export function FieldWithAddOn({ addOn, onClear, children }: Props) {
  // A `text` wins over an `icon`: with both set, the icon is not rendered.
  const box = (
    <AddOn style={addOn.style}>
      {addOn.text ?? (addOn.icon && <AddOnIcon {...addOn} icon={addOn.icon} onClear={onClear} />)}
    </AddOn>
  );
  return (
    <InputGroup>
      {addOn.prepend && box}
      {children}
      {!addOn.prepend && box}
    </InputGroup>
  );
}

type IconProps = Pick<FieldAddOn, 'clear' | 'onClick'> & { icon: Glyph; onClear: () => void };

function AddOnIcon({ icon, clear, onClick, onClear }: IconProps) {
  const { formatMessage } = useIntl();
  // Checked first, so with `clear` set the add-on's `onClick` is not called.
  if (clear) {
    const label = formatMessage(appCommonMessages.clear);
    return <IconLabelButton icon={icon} aria-label={label} onClick={onClear} />;
  }
  return onClick ? (
    <IconLabelButton icon={icon} size="lg" onClick={onClick} />
  ) : (
    <InheritColourIcon icon={icon} />
  );
}
