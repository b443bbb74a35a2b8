import { styled } from '@mui/material/styles';
import { type ReactNode, useId } from 'react';
import { ContentParser } from '../markdown/ContentParser';
import { FieldErrorText } from '../text/FieldErrorText';
import { kitTextClass } from '../text/kitTextClass';
import { isIntlMessage, type TextOrMessage } from '../text/message';
import { BodyText, SmallText } from '../text/Paragraphs';
import { HelpTooltip } from './HelpTooltip';

const sixths = 6;

const Field = styled('div')<{ $span: number }>(({ $span }) => ({
  flexShrink: 1,
  minWidth: 0,
  width: $span < sixths ? `calc(${($span / sixths) * 100}% - 1rem)` : '100%',
  marginBottom: '1rem',
}));

const LabelRow = styled('div')({ display: 'flex', gap: '0.5rem' });

const LabelBlock = styled('div')({
  minWidth: 0,
  [`& .${kitTextClass}`]: { marginBottom: '0.5rem' },
});

type Props = {
  /** A string is rendered as markdown. */
  label?: TextOrMessage;
  helpText?: TextOrMessage;
  requiredText?: TextOrMessage;
  errorText?: TextOrMessage;
  /** How many sixths of the row the field takes. */
  layoutProps?: { columnSpan?: number };
  children: (control: { ariaLabelledby: string }) => ReactNode;
};

/**
 * A control with its label, note and error, which together are its accessible name. These texts
 * have `aria-hidden`, so that screen readers do not read them twice. If the label may contain a
 * link, the texts are not hidden, since the link must stay reachable.
 */
export function LabelledField(props: Props) {
  const { label, helpText, requiredText, errorText, layoutProps, children } = props;
  const id = `form-field-${useId()}`;
  return (
    <Field $span={layoutProps?.columnSpan || sixths}>
      <LabelRow>
        <LabelBlock id={id} aria-hidden={!mayHoldLink(label)}>
          {typeof label === 'string' ? (
            <ContentParser content={label} />
          ) : (
            <BodyText text={label} />
          )}
          {requiredText && <SmallText light text={requiredText} />}
          {errorText && (
            <FieldErrorText
              text={errorText}
              id={`form-validation-error-${id}`}
              data-qa-id="form-field-error"
            />
          )}
        </LabelBlock>
        {helpText && <HelpTooltip>{helpText}</HelpTooltip>}
      </LabelRow>
      {children({ ariaLabelledby: id })}
    </Field>
  );
}

function mayHoldLink(label: TextOrMessage): boolean {
  if (typeof label === 'string') return /\]\(|<\S+[:@]\S+>/.test(label);
  return isIntlMessage(label) ? Boolean(label.values) : Boolean(label);
}
