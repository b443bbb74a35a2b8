import type { SliceReducer } from '@/core/store';

/** The dialogs that have been shown, by name. */
type ModalsState = Readonly<Record<string, { show: boolean; props: object }>>;

declare module '@/core/store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    /** Absent until a component from `connectModalWithActions` is mounted. */
    modals?: ModalsState;
  }
}

export const makeModalActions = (name: string) => ({
  show: (props: object = {}) => ({ type: 'modals/show', name, props }) as const,
  hide: () => ({ type: 'modals/hide', name }) as const,
  destroy: () => ({ type: 'modals/destroy', name }) as const,
});

type ModalActions = ReturnType<typeof makeModalActions>;
type ModalAction = ReturnType<ModalActions[keyof ModalActions]>;

export const modalsReducer: SliceReducer<ModalsState, ModalAction> = (modals = {}, action) => {
  switch (action.type) {
    case 'modals/show':
      return { ...modals, [action.name]: { show: true, props: action.props } };
    case 'modals/hide': {
      const shown = modals[action.name];
      // Keep the props, because the dialog still shows them while it fades out.
      return shown ? { ...modals, [action.name]: { ...shown, show: false } } : modals;
    }
    case 'modals/destroy': {
      const { [action.name]: _destroyed, ...others } = modals;
      return others;
    }
    default:
      return modals;
  }
};
