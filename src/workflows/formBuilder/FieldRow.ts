/*
 * Lays fields side by side and wraps those that do not fit.
 */
import { styled } from '@mui/material/styles';

export const FieldRow = styled('div')({ display: 'flex', flexWrap: 'wrap', columnGap: '1rem' });
