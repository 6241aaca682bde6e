import {
  getChildren,
  NOTIFICATION_OVERRIDE_VALUE,
  type NotificationGroup,
  type Override,
  type Selection,
  selectionOf,
} from '#/features/notifications/preferences';

export interface PreferenceState {
  /** As the service has them; `null` while they are not known. */
  groups: NotificationGroup[] | null;
  selectedNotification: Selection;
  changesMade: boolean;
  /** The master switch. It mirrors the permission, except while the sheet asks about changing that. */
  isMasterOn: boolean;
  /** What the system said last. */
  isPermitted: boolean;
  isSheetOpen: boolean;
  /** The permission has changed, and the service is being told. */
  override: Override;
}

export type PreferenceAction =
  /** `wasOn`: the master switch as the device remembers it. */
  | { type: 'loaded'; groups: NotificationGroup[] | null; wasOn: boolean }
  | { type: 'permissionChecked'; isPermitted: boolean }
  | { type: 'groupToggled'; slug: string }
  | { type: 'masterToggled' }
  | { type: 'sheetClosed' }
  /** `sent`: the switches as they stood when the saving began. */
  | { type: 'saved'; groups: NotificationGroup[]; sent: Selection }
  | { type: 'saveFailed' };

export const initialState: PreferenceState = {
  groups: null,
  selectedNotification: {},
  changesMade: false,
  isMasterOn: false,
  isPermitted: false,
  isSheetOpen: false,
  override: '',
};

const showing = (groups: NotificationGroup[] | null, value?: boolean) => ({
  groups,
  selectedNotification: selectionOf(groups ?? [], value),
  changesMade: false,
});

export function preferenceReducer(state: PreferenceState, action: PreferenceAction): PreferenceState {
  switch (action.type) {
    case 'loaded':
      return {
        ...initialState,
        ...showing(action.groups),
        isMasterOn: action.wasOn,
        isPermitted: action.wasOn,
      };

    case 'permissionChecked': {
      const { isPermitted } = action;
      if (state.isSheetOpen || isPermitted === state.isMasterOn) return { ...state, isPermitted };
      const { ENABLED, DISABLED } = NOTIFICATION_OVERRIDE_VALUE;
      // Without the groups there are no ids to send: the service is told once they have been loaded.
      const override = state.groups ? (isPermitted ? ENABLED : DISABLED) : '';
      return { ...state, isPermitted, isMasterOn: isPermitted, override };
    }

    case 'groupToggled': {
      const { selectedNotification, groups } = state;
      const value = !selectedNotification[action.slug];
      const children = selectionOf(getChildren(groups ?? [], action.slug), value);
      return {
        ...state,
        selectedNotification: { ...selectedNotification, [action.slug]: value, ...children },
        changesMade: true,
      };
    }

    case 'masterToggled': {
      // A second tap may come before the sheet covers the switch.
      if (state.isSheetOpen) return state;
      const isMasterOn = !state.isMasterOn;
      return { ...state, ...showing(state.groups, isMasterOn), isMasterOn, isSheetOpen: true };
    }

    case 'sheetClosed':
      return { ...state, ...showing(state.groups), isMasterOn: state.isPermitted, isSheetOpen: false };

    case 'saved': {
      const saved = showing(action.groups);
      const since = Object.entries(state.selectedNotification).filter(
        ([slug, isOn]) => Boolean(isOn) !== Boolean(action.sent[slug]),
      );
      return {
        ...state,
        ...saved,
        selectedNotification: { ...saved.selectedNotification, ...Object.fromEntries(since) },
        changesMade: since.length > 0,
        override: '',
      };
    }

    case 'saveFailed':
      return { ...state, override: '' };
  }
}
