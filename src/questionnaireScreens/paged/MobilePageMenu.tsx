import { useIntl } from 'react-intl';
import { NativeSelect } from '@/ui';
import { PercentComplete } from '../topNav/PercentComplete';
import { MobileProgressHeader } from './MobileProgressHeader';
import { pagedMessages } from './pagedMessages';
import { type PageMenuProps, usePageEntries } from './usePageEntries';

// The list is the device's own, which shows nothing but text.
const marks = { complete: '✓', incomplete: '●' };

/** All pages in a list that opens, beside the progress. */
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
