/*
 * Keeps the dashboard's scroll view in a field of its own and holds no state to draw.
 */
import { AbstractViewModel, type ScrollRef } from '../core/AbstractViewModel';
import type { Engagement } from '../core/Engagement';

export class DashboardViewModel extends AbstractViewModel<object> {
  dashboardScrollViewRef?: ScrollRef;

  constructor(engagement: Engagement) {
    super(engagement);
    // Bound as an arrow function, because useRootScrollRef returns this function detached from its
    // view model.
    this.setScrollViewRef = (ref) => {
      this.dashboardScrollViewRef = ref;
    };
  }

  getInitialState() {
    return {};
  }
}
