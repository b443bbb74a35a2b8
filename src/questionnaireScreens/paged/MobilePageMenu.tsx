import { useIntl } from 'react-intl';
import { NativeSelect } from '@/ui';
import { PercentComplete } from '../topNav/PercentComplete';
import { MobileProgressHeader } from './MobileProgressHeader';
import { pagedMessages } from './pagedMessages';
import { type PageMenuProps, usePageEntries } from './usePageEntries';

// Characters instead of icons, because the options of a native select can only contain text.
const marks = { complete: '✓', incomplete: '●' };

/** The completion percentage and a select with all pages, for phones. */
export function MobilePageMenu(props: PageMenuProps) {
  const { formatMessage } = useIntl();
  const options = usePageEntries(props).map(({ title, status }, page) => ({
    value: String(page),
    label: status ? `${marks[status]} ${title}` : title,
  }));
  return (
    <MobileProgressHeader>
      <PercentComplete form={props.form} message={pagedMessages.percentComplete} />
      <NativeSelect
        id="questionnaireMenu"
        aria-label={formatMessage(pagedMessages.goToPage)}
        options={options}
        value={String(props.currentPage)}
        onChange={(page) => props.changePage(Number(page))}
      />
    </MobileProgressHeader>
  );
}
