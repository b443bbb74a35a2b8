/*
 * Defines the dialogs for web, phone and email links. Each one splits the current link into field
 * values when it mounts, keeps them as strings in `useFields`, and builds a new draft from them on
 * each render. The draft goes to `LinkDialogFrame`, or null while the fields are invalid, and the
 * frame does the inserting.
 */
import { useId, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { typeValidators } from '@/questionnaire/validators';
import { NativeSelect, RadioGroup } from '@/ui';
import {
  DialogField,
  DialogTextField,
  LinkDialogFrame,
  type LinkDialogProps,
} from './LinkDialogFrame';
import { isWebAddress, readPhoneTarget, resourcePrefix, writePhoneTarget } from './linkTargets';
import type { LinkableResource } from './richTextConfig';
import { richTextMessages as messages } from './richTextMessages';

/** Returns the fields' values, and a function that gives a field its `value` and `onChange`. */
function useFields<Fields extends Record<string, string>>(initial: Fields) {
  // `initial` counts only on the first render, so a later change of the current link does not
  // overwrite what the user has typed.
  const [fields, setFields] = useState(initial);
  const bind = (name: keyof Fields & string) => ({
    name,
    value: fields[name],
    // Builds on the latest values instead of those of this render, so two changes in quick
    // succession do not undo each other.
    onChange: (value: string) => setFields((others) => ({ ...others, [name]: value })),
  });
  return [fields, bind] as const;
}

const linkModes = [
  { value: 'web', label: messages.toUrl },
  { value: 'internal', label: messages.toResource },
];

type WebProps = LinkDialogProps & { linkableResources?: readonly LinkableResource[] };

function WebLinkDialog({ currentState, linkableResources = [], ...frame }: WebProps) {
  const current = currentState.linkTarget.startsWith(resourcePrefix) ? currentState.linkTarget : '';
  const [{ linkType, linkText, linkTarget, resource }, bind] = useFields({
    linkType: current ? 'internal' : 'web',
    linkText: currentState.linkText,
    linkTarget: current ? '' : currentState.linkTarget,
    resource: current,
  });
  const modesId = useId();
  const isInternal = linkType === 'internal';
  // The address and the resource are separate fields, so switching the mode back and forth loses
  // neither. Only the one of the current mode ends up in the link.
  const target = isInternal ? resource : linkTarget.trim();
  // Blank link text is invalid here, unlike in the phone and email dialogs, which have a number or
  // an address to fall back on. A resource needs no further check than being chosen.
  const isValid = linkText.trim() && (isInternal ? resource : isWebAddress(target));

  const resources = linkableResources.map(({ code, display }) => ({ value: code, label: display }));
  // An existing link may point to a resource that is not among the configured ones. It is added
  // with its code as the label, so that the select can show it and keep it. The array comes from
  // `map`, so the configuration is not changed.
  if (current && !resources.some(({ value }) => value === current)) {
    resources.unshift({ value: current, label: current });
  }

  return (
    <LinkDialogFrame
      {...frame}
      title={messages.link}
      link={isValid ? { linkText, linkTarget: target } : null}
    >
      {linkableResources.length > 0 && (
        <div>
          <span id={modesId} hidden>
            <FormattedMessage {...messages.linkType} />
          </span>
          <RadioGroup {...bind('linkType')} options={linkModes} aria-labelledby={modesId} />
        </div>
      )}
      <DialogTextField {...bind('linkText')} label={messages.linkText} />
      {isInternal ? (
        <DialogField label={messages.linkedResource}>
          <NativeSelect {...bind('resource')} options={resources} placeholder=" " />
        </DialogField>
      ) : (
        <DialogTextField
          {...bind('linkTarget')}
          label={messages.linkTarget}
          inputMode="url"
          autoCapitalize="none"
          placeholder="https://"
        />
      )}
    </LinkDialogFrame>
  );
}

const phoneModes = [
  { value: 'tel', label: messages.phone },
  { value: 'sms', label: messages.sms },
];

// Three digits are enough, since short codes such as 811 are phone numbers too.
const phonePattern = '.*\\d{3}.*';

function PhoneLinkDialog({ currentState, ...frame }: LinkDialogProps) {
  // For a new link the target is empty, and `readPhoneTarget` then supplies the mode 'tel', an
  // empty number and an empty message.
  const [fields, bind] = useFields({
    ...readPhoneTarget(currentState.linkTarget),
    linkText: currentState.linkText,
  });
  // Blank text falls back to the number as typed, while the target is normalised: '+47 123' gives
  // the text '+47 123' and the target 'tel:+47123'. A message typed before switching back to 'tel'
  // stays in the fields, but `writePhoneTarget` leaves it out.
  const link = {
    linkText: fields.linkText.trim() ? fields.linkText : fields.phoneNumber,
    linkTarget: writePhoneTarget(fields),
  };
  // Uses the same pattern as the input's `pattern` attribute. That attribute must match the whole
  // value, hence the `.*` at both ends.
  const isValid = new RegExp(phonePattern).test(fields.phoneNumber);
  return (
    <LinkDialogFrame {...frame} title={messages.phoneLink} link={isValid ? link : null}>
      <DialogTextField
        {...bind('phoneNumber')}
        label={messages.phoneNumber}
        type="tel"
        autoComplete="tel-national"
        pattern={phonePattern}
        required
      />
      <DialogTextField {...bind('linkText')} label={messages.displayText} />
      <DialogField label={messages.mode}>
        <NativeSelect {...bind('mode')} options={phoneModes} />
      </DialogField>
      {fields.mode === 'sms' && (
        <DialogTextField {...bind('smsMessage')} label={messages.message} />
      )}
    </LinkDialogFrame>
  );
}

function EmailLinkDialog({ currentState, ...frame }: LinkDialogProps) {
  // The field shows the address without its scheme, which is put back when the link is built.
  const [{ email, linkText }, bind] = useFields({
    email: currentState.linkTarget.replace(/^mailto:/, ''),
    linkText: currentState.linkText,
  });
  const address = email.trim();
  const link = { linkText: linkText.trim() ? linkText : address, linkTarget: `mailto:${address}` };
  // An empty address is ruled out before the validator is asked.
  const isValid = address && typeValidators.email(address);
  return (
    <LinkDialogFrame {...frame} title={messages.emailLink} link={isValid ? link : null}>
      <DialogTextField {...bind('email')} label={messages.emailAddress} type="email" required />
      <DialogTextField {...bind('linkText')} label={messages.displayText} />
    </LinkDialogFrame>
  );
}

/** The link dialogs, keyed by `LinkType`. */
export const linkDialogs = { link: WebLinkDialog, phone: PhoneLinkDialog, email: EmailLinkDialog };
