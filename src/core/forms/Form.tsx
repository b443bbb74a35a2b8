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
import { type FieldPath, resolvePath } from './fieldPath';
import { FormScopeContext, useFormScope } from './formScope';
import { selectForm } from './formSelectors';
import { createFormReducer, formOf } from './formState';
import { createFormStore, type FormSource, type FormStore } from './formStore';
import { flushPendingChanges } from './pendingWrites';
import type { Validators } from './validation';

type FormProps = {
  /** Gets the value once every check has passed. */
  onSubmit?: (value: unknown) => void;
  /** Gets the paths of the fields that fail. */
  onSubmitFailed?: (paths: FieldPath[]) => void;
  /** Checks on the whole value. */
  validators?: Validators;
  children: ReactNode;
} & Omit<FormHTMLAttributes<HTMLElement>, 'onSubmit'>;

/**
 * A form whose value lies in the store at `model`, where a reducer of `createFormReducer` keeps
 * it. Inside another form a relative `model` makes a part that is checked and sent by itself.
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

/** A form that lives and dies with its component; its absolute paths begin with `name`. */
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

/** Relative paths inside continue `model`. */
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
  // The browser knows no form inside a form.
  const isInner = useContext(FormScopeContext) !== null;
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
  // The same scope at each render, or all the fields of a long page would render with their form.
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
      // Each control of a page reads, and finds the form in the same root.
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
