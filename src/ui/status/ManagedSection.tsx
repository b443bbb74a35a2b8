import { selectIsDeveloperOrSupport } from '@/core/appState';
import { useAppSelector } from '@/core/store';
import { SectionOverlay, type SectionOverlayProps } from './SectionOverlay';

/**
 * Covers the whole window while a section is loading or has failed, and renders its children
 * otherwise.
 */
export const ManagedSection = (props: SectionOverlayProps) => (
  <SectionOverlay {...props} isSuperUserRole={useAppSelector(selectIsDeveloperOrSupport())} />
);
