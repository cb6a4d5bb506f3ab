import { ActionItemsContextWrapper } from '../../actionItems/ActionItemsContext';
import { ActionItemsWidget } from '../../actionItems/ActionItemsWidget';
import { WelcomeBanner } from './WelcomeBanner';

export interface WidgetLayoutProps {
  onDigitalCareGuideDrawerOpen?: () => void;
}

export function WidgetLayout(_props: WidgetLayoutProps) {
  return (
    <ActionItemsContextWrapper>
      <WelcomeBanner />
      <ActionItemsWidget />
    </ActionItemsContextWrapper>
  );
}
