/*
 * Lays out an input with an optional help icon to its right in left-to-right text.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { HelpIcon } from '../basics/HelpIcon';

const Row = styled('div')({
  display: 'flex',
  alignItems: 'start',
  gap: 10,
  marginBottom: 10,
  overflowWrap: 'break-word',
});

/**
 * The height equals the minimum height of the `DropZone` button, which centres the icon beside it.
 */
const HelpCell = styled('div')({ display: 'flex', flex: 'none', alignItems: 'center', height: 44 });

export const InputWithHelp = ({
  content,
  helpText,
}: {
  content: ReactNode;
  helpText?: ReactNode;
}) => (
  <Row>
    {content}
    {helpText && (
      <HelpCell>
        <HelpIcon>{helpText}</HelpIcon>
      </HelpCell>
    )}
  </Row>
);
