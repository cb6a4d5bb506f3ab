import { DeviceSourceCardViewModel } from './cards/DeviceSourceCardViewModel';
import { ProgressGraphViewModel } from './graph/ProgressGraphViewModel';

export const deviceViewModels = {
  deviceSourceCard: () => DeviceSourceCardViewModel,
  progressGraph: () => ProgressGraphViewModel,
};
