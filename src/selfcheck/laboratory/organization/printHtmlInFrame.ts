export type FetchLabelHtml = (orderId: string) => Promise<string>;

const frameId = 'printWindow';

/** Fetches the label of a laboratory order and opens the print dialog for the label. */
export async function printHtmlInFrame(
  orderId: string,
  fetchLabelHtml: FetchLabelHtml,
): Promise<void> {
  const frame = document.createElement('iframe');
  frame.id = frameId;
  frame.style.cssText = 'position: absolute; display: none;';
  // Forbids scripts. The frame has the app's origin, where scripts could read access tokens.
  frame.setAttribute('sandbox', 'allow-same-origin allow-modals');
  frame.srcdoc = await fetchLabelHtml(orderId);

  // The previous frame may still be there, since not every browser fires `afterprint`.
  document.getElementById(frameId)?.remove();
  await new Promise((resolve) => {
    frame.addEventListener('load', resolve);
    document.body.append(frame);
  });
  const label = frame.contentWindow;
  if (!label) throw new Error('The frame of the label has no window');
  label.addEventListener('afterprint', () => frame.remove());
  label.focus();
  label.print();
}
