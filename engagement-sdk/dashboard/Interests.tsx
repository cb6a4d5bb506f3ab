/*
 * Draws the interests component that the engagement context supplies, as a dashboard card.
 */
import { useEngagementContextOnly } from '../EngagementContext';

export function Interests() {
  // Renamed with a capital, since JSX takes a lowercase tag for a built-in element.
  const { interests: Card } = useEngagementContextOnly();
  return <Card />;
}
