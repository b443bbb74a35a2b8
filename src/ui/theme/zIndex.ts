/**
 * The same level as MUI's default for its own modals.
 */
export const zIndex = { modal: 1300 };
