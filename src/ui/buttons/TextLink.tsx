import { styled } from '@mui/material/styles';
import { Link } from 'react-router';
import { textLinkLook } from './textLinkLook';

/** A link inside the app that looks like the text around it. */
export const TextLink = styled(Link)(textLinkLook);
