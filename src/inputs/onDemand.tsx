/*
 * Wraps an input in a table row that fetches the input's code when it is needed. `onDemand` turns
 * the loaded module into a component, and `OnDemandInput` renders it as soon as it is there. Until
 * then, or for good if loading fails, `PendingInput` takes its place with the same props, so the
 * field stays part of the form's validation.
 */
import { styled } from '@mui/material/styles';
import { type ComponentType, type ReactNode, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { useField } from '@/core/forms';
import { useLoadedComponent } from '@/core/routing';
import { appCommonMessages } from '@/ui';
import { MissingCodeNotice } from './basics/MissingCodeNotice';
import type { InputProps } from './inputProps';
import type { InputRow } from './inputRow';
import { ValidationErrors } from './ValidationErrors';

/**
 * `onDemand` supplies the two omitted members itself, so a caller cannot pass them.
 */
type RowSettings = Omit<InputRow, 'render' | 'preload'>;

/** Creates an `InputRow` whose code is loaded when the input is first rendered. */
export function onDemand<Module>(
  load: () => Promise<Module>,
  render: (module: Module, props: InputProps) => ReactNode,
  settings: RowSettings = {},
): InputRow {
  // Created once per row and not per render, so `OnDemandInput` gets the same function each time.
  // The module is wrapped as a `default` export because the loader expects that shape.
  const loadInput = async () => {
    const module = await load();
    return { default: (props: InputProps) => render(module, props) };
  };
  const { showsOwnMessages } = settings;
  return {
    ...settings,
    preload: load,
    // `showsOwnMessages` is passed on because the placeholder has to render the errors while the
    // input that normally does so is absent.
    render: (props) => (
      <OnDemandInput load={loadInput} input={props} showsOwnMessages={showsOwnMessages} />
    ),
  };
}

type Props = Pick<RowSettings, 'showsOwnMessages'> & {
  load: () => Promise<{ default: ComponentType<InputProps> }>;
  input: InputProps;
};

function OnDemandInput({ load, input, showsOwnMessages }: Props) {
  const [isMissing, setIsMissing] = useState(false);
  // The callback switches the placeholder from the loading text to the notice about missing code.
  const Input = useLoadedComponent(load, () => setIsMissing(true));
  return Input ? (
    <Input {...input} />
  ) : (
    <PendingInput {...input} showsOwnMessages={showsOwnMessages} isMissing={isMissing} />
  );
}

const Placeholder = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  minHeight: 44,
  color: theme.palette.text.secondary,
}));

type PendingProps = InputProps & Pick<RowSettings, 'showsOwnMessages'> & { isMissing: boolean };

/**
 * Rendered until the input's code is loaded. It registers the validators, so that the form cannot
 * be submitted without them.
 */
function PendingInput(props: PendingProps) {
  const { model, validators, showValidation, showsOwnMessages, isMissing } = props;
  // Called only for its registration, so the result is ignored. Without it, a required but empty
  // field would pass while its code is loading or missing.
  useField(model, { validators });
  return (
    <>
      {isMissing ? (
        <MissingCodeNotice />
      ) : (
        <Placeholder>
          <FormattedMessage {...appCommonMessages.loadingDotDotDot} />
        </Placeholder>
      )}
      {showsOwnMessages && <ValidationErrors model={model} showValidation={showValidation} />}
    </>
  );
}
