/*
 * Fills the place of a preview that could not be loaded with a centred broken-image icon and,
 * after a space, a short translated message.
 */
import { FormattedMessage } from 'react-intl';
import * as glyphs from '../icons/glyphs';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { CenteringBox } from '../layout/CenteringBox';
import { mediaMessages } from './mediaMessages';

export const FilePreviewFailed = () => (
  <CenteringBox hCenter vCenter textCenter>
    <span>
      <InheritColourIcon icon={glyphs.imageBroken} />{' '}
      <FormattedMessage {...mediaMessages.failedToLoad} />
    </span>
  </CenteringBox>
);
