/*
 * The help tooltip, mirrored for right-to-left themes, as the default export that `HelpIcon` loads
 * lazily.
 */
import { styled } from '@mui/material/styles';
import { HelpTooltip } from '@/ui';
import { turnedInRtl } from './turnedInRtl';

export default styled(HelpTooltip)(turnedInRtl);
