import { useSyncExternalStore } from 'react';

import type { BehaviorSubject } from '@core/events';
import { useBehaviorSubject } from '@core/hooks';

import type { AbstractViewModel, ScrollRef } from './AbstractViewModel';
import { getViewModel, viewModelCache } from './ViewModelCache';
import type { ViewModels } from './viewModels';

type ViewModelName = Extract<keyof ViewModels, string>;
type ViewModelOf<Name extends ViewModelName> = InstanceType<ViewModels[Name]>;
type StateOf<ViewModel> = ViewModel extends { uiState: BehaviorSubject<infer State> } ? State : never;

export function useViewModelState<State extends object>(viewModel: AbstractViewModel<State>): State {
  return useBehaviorSubject(viewModel.uiState)[0];
}

const onClear = (listener: () => void) => viewModelCache.onClear.subscribe(listener);

/** A screen's view model and its state, which draws the screen anew whenever it changes. */
export function useViewModel<Name extends ViewModelName>(
  name: Name,
): [viewModel: ViewModelOf<Name>, state: StateOf<ViewModelOf<Name>>];
export function useViewModel(name: string): [viewModel: object, state: object] {
  const viewModel = useSyncExternalStore(onClear, () => getViewModel(name));
  return [viewModel, useViewModelState(viewModel)];
}

/** A view model by its name, for code that draws nothing. */
export function viewModelOf<Name extends ViewModelName>(name: Name): ViewModelOf<Name>;
export function viewModelOf(name: string): object {
  return getViewModel(name);
}

/** Hands a screen's scroll view to its view model. */
export function useRootScrollRef(name: ViewModelName): (ref: ScrollRef) => void {
  const viewModel = useSyncExternalStore(onClear, () => getViewModel(name));
  return viewModel.setScrollViewRef;
}
