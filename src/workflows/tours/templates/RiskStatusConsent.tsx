/*
 * Shows the meaning of both colours as a definition list, followed by the consent text and two
 * buttons. It keeps no state of its own: continuing calls `done` and cancelling calls `onCancel`,
 * both supplied by the tour.
 */
import {
  appCommonMessages,
  BodyText,
  FormButtonBar,
  glyphs,
  InheritColourIcon,
  KitText,
} from '@/ui';
import type { StepContentProps } from '../tourTemplate';
import { checkInMessages as messages } from './publicTourMessages';
import { IconLine } from './stepParts';

/** Explains the green and red risk status, and asks to share the status with the organisation. */
export function RiskStatusConsent({ orgName, done, onCancel }: StepContentProps) {
  // The consent text has a placeholder for the name, so it needs a value in any case. If the name
  // is null or undefined, the translated word "Organization" takes its place.
  const values = { orgName: orgName ?? <KitText text={messages.organization} /> };
  return (
    <>
      <BodyText text={messages.introduction} />
      <dl>
        <dt>
          <KitText text={messages.green} />
        </dt>
        <dd>
          <KitText text={messages.greenText} />
        </dd>
        <dt>
          <KitText text={messages.red} />
        </dt>
        <dd>
          <KitText text={messages.redText} />
        </dd>
      </dl>
      <IconLine>
        <InheritColourIcon icon={glyphs.lock} />
        <span>
          <KitText text={{ ...messages.consent, values }} />
        </span>
      </IconLine>
      <FormButtonBar
        showCancel
        onCancel={onCancel}
        type="button"
        confirmText={appCommonMessages.continue}
        onSubmit={done}
      />
    </>
  );
}
