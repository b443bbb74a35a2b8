/**
 * A ref for the alert of a failed request, which needs `tabIndex={-1}`. Scrolls to the alert,
 * because the pressed button may be far away. Also focuses the alert if the button lost the focus
 * when it was disabled during the request.
 */
export function revealFailure(alert: HTMLElement | null): void {
  if (!document.activeElement?.matches('input, button:enabled')) alert?.focus();
  alert?.scrollIntoView({ block: 'center' });
}
