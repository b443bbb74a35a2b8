/*
 * Draws a document viewer and the message for a failed preview under one QueryClientRoot, so that
 * both can use what it provides.
 */
import Stack from '@mui/material/Stack';
import { QueryClientRoot } from '@/core/query';
import { DocumentReferenceViewer, FilePreviewFailed, Heading2 } from '@/ui';

export default function Media() {
  return (
    <QueryClientRoot>
      <Stack component="section" spacing={2} useFlexGap>
        <Heading2 text="Stored files" />
        <DocumentReferenceViewer id="vaccine" altText="A vaccination" />
        <FilePreviewFailed />
      </Stack>
    </QueryClientRoot>
  );
}
