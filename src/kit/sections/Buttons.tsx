/*
 * Lays out examples of buttons, icon buttons, links and an accordion under one heading per kind.
 * The section holds no state and passes no click handlers; the examples that lead somewhere do so
 * through `to` or `href`. The `Button` examples take their labels from `appCommonMessages`, while
 * the other groups use literal English text.
 */
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import {
  Accordion,
  appCommonMessages,
  BackButton,
  BodyText,
  BsStyleButton,
  Button,
  ButtonGroup,
  ExternalLink,
  glyphs,
  Heading2,
  Heading3,
  IconButton,
  LinkButton,
  PlainExternalLink,
  RoundBackButton,
  TextLink,
  UnderlinedLinkButton,
} from '@/ui';

/**
 * This has to stay the default export, because `KitPage` imports only `default` from the files in
 * this folder. The file name, without its extension, becomes the section's name in the select and
 * in the address.
 */
export default function Buttons() {
  // With `useFlexGap` the stack spaces its children by CSS gap and leaves their own margins alone.
  // In the sentence with links, the explicit `{' '}` pieces are needed because JSX drops white
  // space that contains a line break; without them a link would touch the next word. The last full
  // stop relies on the same rule to sit right behind its link. In the accordion, `pb` follows `p`
  // so that the zero bottom padding wins over the general one.
  return (
    <Stack component="section" spacing={2} useFlexGap>
      <Heading2 text="Buttons and links" />
      <Heading3 text="Button" />
      <ButtonGroup justifyContent="start">
        <Button.Primary text={appCommonMessages.getStarted} />
        <Button.Secondary text={appCommonMessages.askMeLater} />
        <Button.Primary text={appCommonMessages.submit} disabled />
      </ButtonGroup>
      <ButtonGroup>
        <Button.Secondary text={appCommonMessages.cancel} />
        <Button.Primary text={appCommonMessages.save} />
      </ButtonGroup>
      <Button.Primary
        centered
        text={appCommonMessages.continue}
        endIcon={<Button.Icon icon={glyphs.arrowRight} />}
      />
      <Button.Secondary
        fullWidth
        text={appCommonMessages.shareButton}
        startIcon={<Button.Icon icon={glyphs.share} />}
        to="/home"
      />

      <Heading3 text="BsStyleButton" />
      <ButtonGroup justifyContent="start">
        <BsStyleButton bsStyle="primary">Check my symptoms</BsStyleButton>
        <BsStyleButton bsStyle="primary" flat>
          Flat
        </BsStyleButton>
        <BsStyleButton>Not now</BsStyleButton>
        <BsStyleButton disabled to="/home">
          Disabled link
        </BsStyleButton>
      </ButtonGroup>

      <Heading3 text="IconButton" />
      <div style={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center' }}>
        <IconButton.Primary aria-label="Notifications" badgeVisible badgeLabel="New notifications">
          <IconButton.PrimaryIcon icon={glyphs.bell} />
        </IconButton.Primary>
        <IconButton.Secondary aria-label="Search">
          <IconButton.SecondaryIcon icon={glyphs.search} />
        </IconButton.Secondary>
        <IconButton.Primary aria-label="Settings" disabled>
          <IconButton.PrimaryIcon icon={glyphs.cog} />
        </IconButton.Primary>
        <RoundBackButton aria-label="Back" />
        <RoundBackButton aria-label="Close" timesIcon />
        <BackButton edge={false} />
      </div>

      <Heading3 text="Links" />
      <BodyText
        text={
          <>
            Read the <ExternalLink href="https://health.example">advice on isolation</ExternalLink>,{' '}
            <LinkButton>open the help</LinkButton>, or{' '}
            <UnderlinedLinkButton>change your region</UnderlinedLinkButton>.{' '}
            <TextLink to="/home">A link in the text’s colour</TextLink> and{' '}
            <PlainExternalLink href="https://health.example">
              one that leaves the app
            </PlainExternalLink>
            .
          </>
        }
      />

      <Heading3 text="Accordion" />
      <div>
        <Accordion title="Can I get the vaccine if I have had COVID-19?">
          <Box sx={{ p: 1.25, pb: 0 }}>
            <BodyText text="Yes. Wait until you feel better and your isolation has ended." />
          </Box>
        </Accordion>
      </div>
    </Stack>
  );
}
