import { DashboardFeatures } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import { GenAiChatbot } from './GenAiChatbotBanner';
import { GenAiMaintenanceMessage } from './GenAiMaintenanceMessage';
import { GenAiGreeting } from './greeting/GenAiGreeting';
import { GenAiQuery } from './query/GenAiQuery';

/** What the assistant's own home and its section on the widget home have in common. */
export function GenAiConversationArea() {
  const { features } = useDashboardContextOnly();
  return (
    <>
      <GenAiGreeting />
      {features.isEnabled(DashboardFeatures.GENERATIVE_AI_MAINTENANCE) ? (
        <GenAiMaintenanceMessage />
      ) : (
        <>
          <GenAiQuery />
          <GenAiChatbot />
        </>
      )}
    </>
  );
}
