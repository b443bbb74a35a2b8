/** Whether a write to the local storage failed because the browser gives the app no more space. */
export function isStorageFull(error: unknown): boolean {
  const names = ['QuotaExceededError', 'NS_ERROR_DOM_QUOTA_REACHED'];
  return error instanceof DOMException && names.includes(error.name);
}
