/*
 * Shows an option as its icon, if it has one, beside its label in markdown; without a label the
 * value is shown as text. The label is cut off with an ellipsis where space runs out.
 */
import { styled } from '@mui/material/styles';
import { Icon, MarkdownContent } from '@/ui';
import { markdownOfOption, type SelectOption } from './selectOption';

const Row = styled('span')({ display: 'flex', alignItems: 'center', gap: 10, minWidth: 0 });

const Picture = styled('img')({ width: 40, objectFit: 'contain' });

export function SelectOptionLabel({ icon, label, value }: SelectOption) {
  return (
    <Row>
      {icon && <Picture src={Icon.getIcon(icon, 'xhdpi')} alt={icon} />}
      <MarkdownContent
        source={markdownOfOption({ label, value })}
        overflowEllipsis
        openLinksInNewTab
      />
    </Row>
  );
}
