import { styled } from '@mui/material/styles';
import { KitLink } from './KitLink';
import { textLinkLook } from './textLinkLook';

/** A link inside the app that looks like the text around it. */
export const TextLink = styled(KitLink)(textLinkLook);
