/*
 * Gets the papers of an order for the component that calls the hook: a label to print and a PDF to
 * save. The caller passes in both requests, so the hook knows no endpoints. Both functions await
 * their steps inside a `try`, and a failure at any step ends in `showError`. Their promises
 * resolve even then, so a caller can't tell success from failure by awaiting them.
 */
import { styled } from '@mui/material/styles';
import { useSnackbar } from 'notistack';
import { defineMessages, type MessageDescriptor } from 'react-intl';
import { readDataUrl } from '@/core/browser';
import type { ProcedureRequest } from '@/fhir';
import { useSaveFile } from '@/shell/sharing';
import { glyphs, InheritColourIcon, KitText, UnderlinedLinkButton } from '@/ui';
import { appLogger, commonMessages } from '@/vocabulary';
import { type FetchLabelHtml, printHtmlInFrame } from './printHtmlInFrame';

const messages = defineMessages({
  error: { id: 'app.containers.organization.orderPapers.error', defaultMessage: 'Error' },
  labelFailed: {
    id: 'app.containers.organization.orderPapers.labelFailed',
    defaultMessage: 'The label could not be generated. Please try again.',
  },
  pdfFailed: {
    id: 'app.containers.organization.orderPapers.pdfFailed',
    defaultMessage: 'The order could not be downloaded. Please try again.',
  },
});

const Notice = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: theme.spacing(2),
  '& strong': { display: 'block' },
}));

export type PaperRequests = {
  fetchLabelHtml: FetchLabelHtml;
  fetchPdf: (url: string) => Promise<Blob>;
};

/** Prints an order's label and saves its requisition. A failure shows until it is dismissed. */
export function useOrderPapers({ fetchLabelHtml, fetchPdf }: PaperRequests) {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const saveFile = useSaveFile();

  function showError(error: unknown, text: MessageDescriptor): void {
    appLogger.error(error, 'Failed to get the papers of an order');
    // Without a key this closes all open snackbars, so an earlier failure doesn't stay beside the
    // new one.
    closeSnackbar();
    const notice = (
      <Notice>
        <InheritColourIcon icon={glyphs.exclamationCircle} size="2x" />
        <div>
          <strong>
            <KitText text={messages.error} />
          </strong>
          <KitText text={text} />
        </div>
      </Notice>
    );
    enqueueSnackbar(notice, {
      variant: 'error',
      persist: true,
      // A persistent snackbar has no timeout, so this button has to close it. The `key` limits the
      // closing to this one.
      action: (key) => (
        <UnderlinedLinkButton
          colour="inherit"
          hoverColour="inherit"
          onClick={() => closeSnackbar(key)}
        >
          <KitText text={commonMessages.dismiss} />
        </UnderlinedLinkButton>
      ),
    });
  }

  async function printOrderLabel({ id = '' }: ProcedureRequest, afterPrint?: () => unknown) {
    try {
      await printHtmlInFrame(id, fetchLabelHtml);
      // Skipped if fetching or printing throws. The await also brings a rejection of the callback
      // into the `catch`.
      await afterPrint?.();
    } catch (error) {
      showError(error, messages.labelFailed);
    }
  }

  async function saveOrderPdf(url: string, fileName: string) {
    try {
      const pdf = await fetchPdf(url);
      // `saveFile` takes the PDF as a data URL and as a blob, so the blob is read completely
      // before saving starts.
      await saveFile(await readDataUrl(pdf), pdf, fileName, 'application/pdf');
    } catch (error) {
      showError(error, messages.pdfFailed);
    }
  }

  return { printOrderLabel, saveOrderPdf };
}
