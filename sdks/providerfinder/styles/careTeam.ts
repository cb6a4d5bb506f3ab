/*
 * Merges the care team and PCP assignment styles into one object for a theme.
 */
import type { Theme } from '@core/host';

import { careTeamPeopleStyles } from '../components/CareTeam/careTeamStyles';
import { assignPcpStyles } from '../screens/AssignPcp/assignPcpStyles';

/**
 * On a shared key, `assignPcpStyles` would win.
 */
export const careTeamStyles = (theme: Theme) => ({ ...careTeamPeopleStyles(theme), ...assignPcpStyles(theme) });
