import { AssignPcpStack } from '../screens/AssignPcp/AssignPcpStack';
import { HealthSystemsInfo } from '../screens/HealthSystemsInfo/HealthSystemsInfo';
import { MyCareTeam } from '../screens/MyCareTeam/MyCareTeam';
import { Screen } from './routes';
import type { ProviderFinderScreens } from './types';

export const careTeamScreens = {
  [Screen.MY_CARETEAM]: { getComponent: () => MyCareTeam, title: ({ content }) => content.myCareTeam.title },
  [Screen.HEALTH_SYSTEM]: {
    getComponent: () => HealthSystemsInfo,
    title: (_context, { params }) => params.healthSystem.name,
  },
  [Screen.ASSIGN_PCP]: { getComponent: () => AssignPcpStack, header: 'none' },
} satisfies ProviderFinderScreens;
