import { View } from 'react-native';

import { formatPhoneNumber } from '@core/format';
import { AppUrl } from '@core/models';
import { Button, PhoneLink, ScrollView, Text } from '@ui';

import { HealthSystemLink } from './HealthSystemLink';
import { HealthSystemProvider } from './HealthSystemProvider';
import { useHealthSystemsInfo } from './useHealthSystemsInfo';

/** What the practice of the member's doctor belongs to. */
export function HealthSystemsInfo() {
  const { content, healthSystem, memberServicePhone, navigationHandler, onBackToCareTeamPress, styles, testId } =
    useHealthSystemsInfo();
  const { links = [], name, searches = [] } = healthSystem;
  const shownLinks = links.filter(
    ({ externalLink, nurseProgramId }) =>
      externalLink || navigationHandler.canLinkTo(nurseProgramId ? AppUrl.PROGRAMS_DETAILS : AppUrl.CONTACT_US),
  );

  return (
    <ScrollView contentContainerStyle={styles.content}>
      {memberServicePhone && (
        <View style={styles.memberServicesContainer}>
          <Text h5 style={styles.cardHeaderText}>
            {content.memberServices}
          </Text>
          <PhoneLink
            displayNumber={formatPhoneNumber(memberServicePhone)}
            icon
            phoneNumber={memberServicePhone}
            style={styles.callButton}
          />
        </View>
      )}
      {shownLinks.length > 0 && (
        <Text h3 role="heading" style={styles.mainCardHeaderText}>
          {content.help}
        </Text>
      )}
      {shownLinks.map(({ description, externalLink, label, nurseProgramId }) => (
        <HealthSystemLink
          description={description}
          externalLink={externalLink}
          founderName={name}
          isContactUs={!nurseProgramId}
          isExternalLink={Boolean(externalLink)}
          isNurseLineProgramId={Boolean(nurseProgramId)}
          key={label}
          label={label}
          nurseProgramId={nurseProgramId}
        />
      ))}
      {searches.map((search) => (
        <HealthSystemProvider key={search.subHeader} {...search} />
      ))}
      <Button
        inverted
        onPress={onBackToCareTeamPress}
        styles={styles.button}
        testID={testId`back`}
        title={content.backToCareTeam}
      />
    </ScrollView>
  );
}
