/**
 * CSS variable with the height of the row in which a screen shows that something loads or has
 * failed. A bar that is fixed at the bottom of the window stands above this row.
 */
export const statusHeight = '--status-height';
