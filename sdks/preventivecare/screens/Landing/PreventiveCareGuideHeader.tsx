import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon, PreventiveCareGuide } from '@core/models';
import { Illustration, ProgressBar, ScrollViewContentNoPadding, Text } from '@ui';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import type { PreventiveCareSummary } from '../../services/types';
import { getYearsFromDateTimeUntilNow } from './age';

interface Props {
  services: PreventiveCareSummary[];
}

export function PreventiveCareGuideHeader({ services }: Props) {
  const { content, getIcon, styles: sheets } = usePreventiveCareGuideContext();
  const styles = sheets.preventiveCareGuideHeader;

  return (
    <ScrollViewContentNoPadding top>
      <View style={styles.container}>
        <Illustration icon={getIcon(Icon.TEST_PARTIAL_PASSED)} style={styles.picture} width={150} />
        <Text h1 role="heading" style={styles.heading}>
          {content.preventiveCareGuide.header}
        </Text>
        <Text style={styles.heading}>{content.preventiveCareGuide.description}</Text>
        <PreventiveCareGuideMemberInfo />
        <PreventiveCareProgressBar services={services} />
      </View>
    </ScrollViewContentNoPadding>
  );
}

function PreventiveCareGuideMemberInfo() {
  const { content, state, styles: sheets } = usePreventiveCareGuideContext();
  const styles = sheets.preventiveCareGuideHeader;
  const { dateOfBirth, firstName, lastName } = state.memberContext.profile ?? {};
  const age = dateOfBirth ? getYearsFromDateTimeUntilNow(dateOfBirth) : undefined;

  return (
    <View style={styles.member}>
      <Text bold style={styles.text}>
        {formatLabel(content.memberInfo.name, { firstName, lastName })}
      </Text>
      {age !== undefined && (
        <Text bodySmall style={styles.text}>
          {formatLabel(content.memberInfo.memberAge, { age })}
        </Text>
      )}
    </View>
  );
}

function PreventiveCareProgressBar({ services }: Props) {
  const { content, styles, theme } = usePreventiveCareGuideContext();
  if (services.length === 0) return null;
  const done = services.filter(
    ({ serviceStatusCode }) => serviceStatusCode === PreventiveCareGuide.ServiceStatusCode.DONE,
  ).length;

  return (
    <>
      <ProgressBar color={theme.colorScheme.dataVis2} progress={done / services.length} size="small" />
      <Text h3 aria-live="polite" style={styles.preventiveCareGuideHeader.text}>
        {`${done}/${services.length} ${content.progressBarDescription}`}
      </Text>
    </>
  );
}
