import {
  type FormHTMLAttributes,
  type ReactNode,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { trackPresses } from './afterPress';
import { type FieldPath, resolvePath } from './fieldPath';
import { FormScopeContext, useFormScope } from './formScope';
import { selectForm } from './formSelectors';
import { createFormReducer, formOf } from './formState';
import { createFormStore, type FormSource, type FormStore } from './formStore';
import { flushPendingChanges } from './pendingWrites';
import type { Validators } from './validation';

type FormProps = {
  /** Called with the form's value when every validator passes. */
  onSubmit?: (value: unknown) => void;
  /** Called with the paths of the invalid fields. */
  onSubmitFailed?: (paths: FieldPath[]) => void;
  /** Validators of the form's value as a whole. */
  validators?: Validators;
  children: ReactNode;
} & Omit<FormHTMLAttributes<HTMLElement>, 'onSubmit'>;

/**
 * A form whose state is in the store at `model`, kept by a reducer from `createFormReducer`.
 * Inside another form, a relative `model` makes a subform that validates and submits on its own.
 */
export function Form({ model, ...props }: FormProps & { model: FieldPath }) {
  return model.startsWith('.') ? (
    <FormPart model={model} {...props} />
  ) : (
    <StoredForm key={model} model={model} {...props} />
  );
}

function StoredForm({ model, ...props }: FormProps & { model: FieldPath }) {
  const store = useStore();
  const [form] = useState(() => createFormStore(model, createStoredSource(store, model)));
  return <FormElement store={form} base={model} {...props} />;
}

/** A form whose state is local to its component; its absolute paths begin with `name`. */
export function LocalForm({
  name,
  initialValue = {},
  ...props
}: FormProps & { name: string; initialValue?: unknown }) {
  const [form] = useState(() => createFormStore(name, createLocalSource(name, initialValue)));
  return <FormElement store={form} base={name} {...props} />;
}

function FormPart({ model, ...props }: FormProps & { model: FieldPath }) {
  const { store, base } = useFormScope();
  return <FormElement store={store} base={resolvePath(base, model)} {...props} />;
}

/** Makes the relative paths of its children resolve against `model`. */
export function Fieldset({ model, children }: { model: FieldPath; children: ReactNode }) {
  const scope = useFormScope();
  const base = resolvePath(scope.base, model);
  const inner = useMemo(() => ({ ...scope, base }), [scope, base]);
  return <FormScopeContext value={inner}>{children}</FormScopeContext>;
}

function FormElement({
  store,
  base,
  onSubmit,
  onSubmitFailed,
  validators,
  children,
  ...attributes
}: FormProps & { store: FormStore; base: FieldPath }) {
  // HTML does not allow nested form elements.
  const isInner = useContext(FormScopeContext) !== null;
  useEffect(trackPresses, []);
  useEffect(
    () => (validators ? store.addValidators(base, validators) : undefined),
    [store, base, validators],
  );

  const submit = () => {
    flushPendingChanges();
    const failing = store.validate(base);
    if (failing.length > 0) onSubmitFailed?.(failing);
    else onSubmit?.(store.valueAt(base));
  };
  const newestSubmit = useRef(submit);
  useEffect(() => {
    newestSubmit.current = submit;
  });
  // Memoised, or every field of a long page would re-render with the form.
  const scope = useMemo(
    () => ({ store, base, submit: () => newestSubmit.current() }),
    [store, base],
  );

  return (
    <FormScopeContext value={scope}>
      {isInner ? (
        <div {...attributes}>{children}</div>
      ) : (
        <form
          noValidate
          {...attributes}
          onSubmit={(event) => {
            event.preventDefault();
            submit();
          }}
        >
          {children}
        </form>
      )}
    </FormScopeContext>
  );
}

function createStoredSource(
  { getState, dispatch, subscribe }: Store,
  model: FieldPath,
): FormSource {
  let root = getState();
  let state = selectForm(root, model);
  return {
    read: () => {
      // Every control of a page calls `read`, so the form is looked up only once per root state.
      if (root !== getState()) {
        root = getState();
        state = selectForm(root, model);
      }
      return state;
    },
    dispatch,
    subscribe,
  };
}

function createLocalSource(name: string, initialValue: unknown): FormSource {
  const reduce = createFormReducer(name, initialValue);
  const listeners = new Set<() => void>();
  let state = formOf(initialValue);
  return {
    read: () => state,
    dispatch: (action) => {
      state = reduce(state, action);
      for (const listener of [...listeners]) listener();
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
