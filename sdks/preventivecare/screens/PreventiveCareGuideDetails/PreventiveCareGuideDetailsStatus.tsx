import { Icon, PreventiveCareGuide } from '@core/models';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import { BandColumn } from './BandColumn';

const { MARK_AS_DONE, PENDING } = PreventiveCareGuide.ServiceStatusCode;

interface PreventiveCareGuideDetailsStatusProps {
  onMarkAsDonePress: () => void;
  status: PreventiveCareGuide.ServiceStatusCode;
}

export function PreventiveCareGuideDetailsStatus({ onMarkAsDonePress, status }: PreventiveCareGuideDetailsStatusProps) {
  const { content, theme } = usePreventiveCareGuideContext();
  const { dataVis2, primary, utility4 } = theme.colorScheme;
  const title = content.serviceStatus[status];

  if (status === MARK_AS_DONE)
    return <BandColumn color={primary} icon={Icon.OK} onPress={onMarkAsDonePress} title={title} />;
  if (status === PENDING) return <BandColumn color={utility4} icon={Icon.PAST} title={title} />;
  return <BandColumn color={dataVis2} icon={Icon.OK} title={title} />;
}
