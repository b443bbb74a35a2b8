/*
 * Shows the PDF named by the `file` query parameter in a PDF.js viewer. The viewer and its link
 * service are wired together first, then `show` checks the address, loads the document and hands
 * it to both. A failure in any of these steps rejects the promise of `show` and is reported to the
 * parent window.
 */
import { AnnotationMode, GlobalWorkerOptions, getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
import PdfWorker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?worker';
import { EventBus, PDFLinkService, PDFViewer } from 'pdfjs-dist/legacy/web/pdf_viewer.mjs';
import 'pdfjs-dist/legacy/web/pdf_viewer.css';
import { isAllowedDocument } from './isAllowedDocument';
import { PictureDecoders } from './PictureDecoders';
import { viewerFailed } from './viewerFailed';

// PDF.js parses documents in this worker, so the port has to be set before the first call of
// `getDocument`.
GlobalWorkerOptions.workerPort = new PdfWorker();

const container = document.querySelector<HTMLDivElement>('#container') as HTMLDivElement;
const eventBus = new EventBus();
const linkService = new PDFLinkService({ eventBus, externalLinkTarget: 2 });
// `PDFViewer` gets no scripting manager, so that scripts in a document do not run.
const viewer = new PDFViewer({
  container,
  eventBus,
  linkService,
  annotationMode: AnnotationMode.ENABLE,
});
linkService.setViewer(viewer);
// The scale can be applied only when the viewer has its pages. The listener is registered before
// `setDocument` runs, so it cannot miss the event.
eventBus.on('pagesinit', () => {
  viewer.currentScaleValue = 'page-width';
});

async function show(file: string): Promise<void> {
  // The check precedes `getDocument`, so nothing is requested from a refused address. A relative
  // address is refused too, because `new URL` throws without a base.
  if (!isAllowedDocument(file, window.environment?.API_ENDPOINT)) {
    throw new Error('The document lies elsewhere than the settings allow');
  }
  // With `useWorkerFetch` off, the main thread gets the decoder files through `PictureDecoders`
  // instead of the worker fetching them itself.
  const pdf = await getDocument({
    url: file,
    isEvalSupported: false,
    useWorkerFetch: false,
    BinaryDataFactory: PictureDecoders,
  }).promise;
  viewer.setDocument(pdf);
  linkService.setDocument(pdf);
}

show(new URLSearchParams(window.location.search).get('file') ?? '').catch((error) => {
  console.error(error);
  // The target origin limits delivery to a parent of the same origin as this page.
  window.parent.postMessage(viewerFailed, window.location.origin);
});
