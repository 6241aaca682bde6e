import type { Store, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';

/**
 * The whole central state. Each slice adds its own key next to its reducer:
 *
 *     declare module '#/core/state/hooks' {
 *       interface RootState { toastState: ToastState }
 *     }
 *
 * so that code below the store can be typed by it without importing it.
 */
export interface RootState {}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<Store<RootState> & { dispatch: AppDispatch }>();
