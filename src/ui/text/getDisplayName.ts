/*
 * Names a component, with a fixed name for anonymous ones.
 */
import type { ComponentType } from 'react';

export const getDisplayName = ({ displayName, name }: ComponentType) =>
  displayName || name || 'Component';
