import { useMemo } from 'react';

import { createFeatureStack } from '@core/navigation';
import { EngagementRoutes, EngagementSDK, useEngagementContextOnly } from '@sdks/engagement';

import { useTavrinContext } from '../../state';

function useProgramsContext() {
  const context = useEngagementContextOnly();
  const { programs: titles } = useTavrinContext().content.engagementIntegration;
  return useMemo(() => ({ ...context, titles }), [context, titles]);
}

function getScreen(route: EngagementRoutes) {
  const screen = EngagementSDK.instance?.getStackNavigator()[route];
  if (!screen) throw new Error(`The wellness area has no screen ${route}`);
  return screen.getComponent();
}

export const ProgramsNavigator = createFeatureStack<
  ReturnType<typeof useProgramsContext>,
  { [EngagementRoutes.PROGRAMS_DASHBOARD]: undefined; [EngagementRoutes.PROGRAM_DETAIL]: { programId: string } }
>(useProgramsContext, {
  [EngagementRoutes.PROGRAMS_DASHBOARD]: {
    getComponent: () => getScreen(EngagementRoutes.PROGRAMS_DASHBOARD),
    header: 'landing',
    title: ({ titles }) => titles.title,
  },
  [EngagementRoutes.PROGRAM_DETAIL]: {
    getComponent: () => getScreen(EngagementRoutes.PROGRAM_DETAIL),
    title: ({ titles }) => titles.detailsTitle,
  },
});
