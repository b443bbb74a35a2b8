/*
 * Renders its children as they are, without a wrapping element.
 */
import type { ReactNode } from 'react';

type Props = { onRefresh?: () => unknown; children?: ReactNode };

export const PullToRefresh = ({ children }: Props) => children;
