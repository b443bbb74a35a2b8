import type { ComponentType } from 'react';
import { type RootState, useAppDispatch, useAppSelector, withInjectedReducer } from '@/core/store';
import { makeModalActions, modalsReducer } from './modalsReducer';

type RegistryProps = { show: boolean; handleHide: () => void };

/**
 * Connects a dialog to the store under a name. While the returned component is mounted, the action
 * `show` opens the dialog. Props of the action override those of the component.
 */
export function connectModalWithActions<Props extends RegistryProps>(
  name: string,
  Modal: ComponentType<Props>,
) {
  const actions = makeModalActions(name);

  function ConnectedModal(pageProps: Partial<Omit<Props, keyof RegistryProps>>) {
    const dispatch = useAppDispatch();
    const modal = useAppSelector((root: RootState) => root.get('modals')?.[name]);
    if (!modal) return null;
    const registry: RegistryProps = {
      show: modal.show,
      handleHide: () => dispatch(actions.hide()),
    };
    return <Modal {...({ ...pageProps, ...modal.props, ...registry } as Props)} />;
  }

  const Connected = withInjectedReducer({ key: 'modals', reducer: modalsReducer }, ConnectedModal);
  return Object.assign(Connected, { actions });
}
