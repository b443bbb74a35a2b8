/*
 * Shows headings, running text, alerts and a select with fixed content, and keeps no state. Some
 * texts are plain strings, while others are entries of `appCommonMessages`, and MessageTypography
 * takes a message object with an id and a default text as its child. The `<strong>` in that
 * message is part of the text and not JSX.
 */
import Stack from '@mui/material/Stack';
import {
  Alert,
  appCommonMessages,
  BodyText,
  CaptionText,
  Divider,
  glyphs,
  Heading2,
  Heading3,
  Label,
  MessageTypography,
  NativeSelect,
  provinceOptions,
  SectionTitle,
  SmallText,
} from '@/ui';

/**
 * Built once, when the module loads. Each province's code becomes the value and its message the
 * label, passed on without being formatted here. The options follow the order of
 * `provinceOptions`.
 */
const regions = Object.values(provinceOptions).map(({ code, message }) => ({
  value: code,
  label: message,
}));

/**
 * The label and the select are tied together by the id `kit-region`, so change it in both. The
 * select gets no value and its handler is empty, so the choice is not kept here.
 */
export default function Texts() {
  return (
    <Stack component="section" spacing={2} useFlexGap>
      <Heading2 text="Texts and fields" />
      <Heading3 text="Look after yourself at home" />
      <Heading3 text="A heading in regular weight" regular />
      <BodyText text="Most people recover within two weeks. Rest, drink plenty, and keep away from others until your fever has been gone for a day." />
      <BodyText text={appCommonMessages.pleaseTryAgain} bold />
      <SmallText text="Updated this morning by your public-health office." light />
      <CaptionText text="5 minutes to read" />
      <MessageTypography variant="body2" gutterBottom>
        {{
          id: 'kit.strong',
          defaultMessage: 'Your answers stay <strong>on this device</strong>.',
        }}
      </MessageTypography>
      <Divider />
      <SectionTitle
        title="Let’s get started"
        subtitle="1 of 3"
        description={['Choose your region.', 'You can change it later.']}
        faIcon={glyphs.mapMarker}
        showDivider
      />

      <Alert severity="error" title="You are offline" message="We could not load the updates." />
      <Alert severity="warning" message={appCommonMessages.pleaseTryAgain} />
      <Alert severity="success" title="Your answers were saved" />
      <Alert severity="info" message="Results take up to two days." />

      <Label text="Region" htmlFor="kit-region" />
      <NativeSelect
        id="kit-region"
        options={regions}
        onChange={() => {}}
        placeholder="Choose your region"
      />
    </Stack>
  );
}
