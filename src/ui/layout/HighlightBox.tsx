/*
 * Offers one box for each tint: the variants share the raised look, the column layout and 10px of
 * padding, and differ only in background colour.
 */
import { styled } from '@mui/material/styles';
import { tints } from '../theme/tints';
import { raisedBox } from './raisedBox';

const Box = styled('div')({ ...raisedBox, flexDirection: 'column', padding: '10px' });

export const HighlightBox = {
  Green: styled(Box)({ backgroundColor: tints.green }),
  Yellow: styled(Box)({ backgroundColor: tints.yellow }),
  Purple: styled(Box)({ backgroundColor: tints.purple }),
  Red: styled(Box)({ backgroundColor: tints.red }),
  Blue: styled(Box)({ backgroundColor: tints.blue }),
};
