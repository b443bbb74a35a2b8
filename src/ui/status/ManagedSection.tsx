import { selectIsDeveloperOrSupport } from '@/core/appState';
import { useAppSelector } from '@/core/store';
import { SectionOverlay, type SectionOverlayProps } from './SectionOverlay';

/** Lies over the whole window while a section is loading or has failed; its children stand else. */
export const ManagedSection = (props: SectionOverlayProps) => (
  <SectionOverlay {...props} isSuperUserRole={useAppSelector(selectIsDeveloperOrSupport())} />
);
