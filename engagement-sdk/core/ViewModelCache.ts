import { createEmitter } from '@platform/emitter';

import type { AbstractViewModel } from './AbstractViewModel';
import { type Engagement, getEngagement } from './Engagement';
import { isShallowEqual } from './records';

type AnyViewModel = AbstractViewModel<object>;

/** One view model of each name, for as long as the member's services stay the same. */
export class ViewModelCache {
  readonly map = new Map<string, AnyViewModel>();
  readonly onClear = createEmitter<void>();
  engagement?: Engagement;

  clear(): void {
    this.map.clear();
    this.onClear.emit();
  }

  getOrPutViewModel(name: string, build: () => AnyViewModel): AnyViewModel {
    const held = this.map.get(name);
    if (held) return held;
    const viewModel = build();
    this.map.set(name, viewModel);
    return viewModel;
  }

  /** Follows the first state holder that it is given. */
  setEngagement(engagement: Engagement): void {
    if (this.engagement) return;
    this.engagement = engagement;
    let last = engagement.dynamicConfig.getValue();
    engagement.dynamicConfig.subscribe((config) => {
      // The host's own services are new in another language too, and what the member has typed must outlast that.
      const hasNewLanguage = config.language !== last.language;
      const isSame =
        isShallowEqual(config.serviceParams, last.serviceParams) &&
        (hasNewLanguage || isShallowEqual(config.serviceOverrides, last.serviceOverrides)) &&
        isShallowEqual(config.viewModelOverrides, last.viewModelOverrides);
      last = config;
      if (!isSame) this.clear();
    });
  }
}

export const viewModelCache = new ViewModelCache();

export function getViewModel(name: string): AnyViewModel {
  const engagement = getEngagement();
  viewModelCache.setEngagement(engagement);
  return viewModelCache.getOrPutViewModel(name, () => {
    const ViewModel = engagement.viewModels.getValue()[name];
    if (!ViewModel) throw new Error(`There is no view model "${name}"`);
    return new ViewModel(engagement);
  });
}
