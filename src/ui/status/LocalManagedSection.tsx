import { styled } from '@mui/material/styles';
import { SectionOverlay, type SectionOverlayProps } from './SectionOverlay';

const Section = styled('div')({ height: 'inherit' });

/** Like `ManagedSection`, but it covers no more than the positioned element around it. */
export const LocalManagedSection = (props: SectionOverlayProps) => (
  <Section>
    <SectionOverlay local {...props} />
  </Section>
);
