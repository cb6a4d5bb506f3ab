/*
 * Shows a provider's picture beside the facts that help a member choose: network status, tiers,
 * new patients, recognitions, pharmacy features and PCP ids. The provider comes from
 * ProviderDetailsContext, and hooks turn parts of it into words. Sections with nothing to say are
 * left out. Longer lists are cut short here and continue elsewhere: features and recognitions on a
 * page that useInformationLinks opens, PCP ids in a drawer of this component.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Drawer, Link, Text, Tooltip, useHasLargeText } from '@ui';

import { ProviderInformationType } from '../../constants';
import { useAcceptNewPatient } from '../../hooks/useAcceptNewPatient';
import { useNetworkStatus } from '../../hooks/useNetworkStatus';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getAvatar, getPlaceIcon, isIndividual } from '../../utils/providerKinds';
import { ProviderTierInfo } from '../ProviderTierInfo/ProviderTierInfo';
import { useProviderDetailsContext } from './ProviderDetailsContext';
import { useInformationLinks } from './useInformationLinks';
import { usePharmacyFeatures } from './usePharmacyFeatures';

/**
 * Three features fit without a link. A fourth brings up the link to the whole list, while the line
 * still names the first three.
 */
const SHOWN_FEATURES = 3;

/**
 * Takes the bottom margin from a link's container, so that the rowGap of the surrounding styles
 * alone sets the distance.
 */
const inLine = { container: { marginBottom: 0 } };

/** The picture of a provider, beside what decides whether they suit the member. */
export function ProviderGeneralInfo() {
  const { content, getIcon, getIllustration, styles, testId } = useProviderFinderContext('providerGeneralInfo');
  const { providerDetails: provider } = useProviderDetailsContext();
  const [showPcpIds, setShowPcpIds] = useState(false);
  const hasLargeText = useHasLargeText();
  // This hook and the next return functions. The hooks run on each render, as React demands, while
  // the functions they return may be called under a condition further down.
  const describeNetworkStatus = useNetworkStatus();
  const takesNewPatients = useAcceptNewPatient();
  // Holds only features that have words, so the comparison with SHOWN_FEATURES counts what can
  // really be read.
  const features = usePharmacyFeatures(provider);
  const openInformation = useInformationLinks();
  // The defaults let the length checks below work for a provider without these lists.
  const { performance, pcpInfos = [], recognitions = [] } = provider;
  const nameId = (pcpId: string) => formatLabel(content.pcpId, { pcpId });
  // The group is added only where it differs from the provider's own name, which would otherwise
  // appear twice. An id P1 under the provider's own name becomes just the pcpId label, and under
  // another name the partOf label follows it.
  const idsWithGroup = pcpInfos.map(({ affiliationName, id }) =>
    affiliationName === provider.providerName
      ? nameId(id)
      : nameId(id) + formatLabel(content.partOf, { group: affiliationName }),
  );
  // Ids with a group take precedence, and the plain ones are used only if there are none. The two
  // lists are never mixed. If both are empty, pcpIds[0] is undefined and the whole section
  // disappears.
  const pcpIds = idsWithGroup.length > 0 ? idsWithGroup : (provider.pcpIds ?? []).map(nameId);
  const { acceptNewPatients, pcpIds: aboutPcpIds } = content.tooltip;

  // One line with an icon in front. The text sits in a flexible box, so long words wrap beside the
  // icon instead of pushing past the edge.
  const item = (icon: Icon, children: ReactNode) => (
    <View style={styles.generalInfoItem}>
      {getIcon(icon, { style: styles.generalInfoIcon })}
      <View style={styles.generalInfoText}>{children}</View>
    </View>
  );

  // With large text, generalInfoBelow moves the facts under the picture. The drawer lists every
  // PCP id, including the first, which is already on show.
  return (
    <View style={styles.container}>
      <View style={styles.avatarContainer}>
        {isIndividual(provider)
          ? getIllustration(getAvatar(provider), { style: styles.avatar })
          : getIcon(getPlaceIcon(provider), { style: styles.placeIcon })}
      </View>
      <View style={[styles.generalInfo, hasLargeText && styles.generalInfoBelow]}>
        {item(
          provider.inNetwork ? Icon.CHECKMARK : Icon.ATTENTION,
          <Text bodySmall style={!provider.inNetwork && styles.specialNetworkStatus} testID={testId`networkStatus`}>
            {describeNetworkStatus(provider)}
          </Text>,
        )}
        <ProviderTierInfo
          onViewAffiliationPress={() => openInformation(ProviderInformationType.AFFILIATIONS)}
          providerTiers={performance.tiers}
          showTooltip
        />
        {takesNewPatients(provider) &&
          item(
            Icon.PLUS,
            <Tooltip body={acceptNewPatients.description} size="bodySmall" title={acceptNewPatients.title}>
              <Text bodySmall>{content.acceptingNewPatients}</Text>
            </Tooltip>,
          )}
        {recognitions.length > 0 &&
          item(
            Icon.RIBBON,
            <Link
              label={content.recognition}
              onPress={() => openInformation(ProviderInformationType.RECOGNITIONS)}
              small
              styles={inLine}
              testID={testId`recognition`}
            />,
          )}
        {features.length > 0 && (
          <View style={styles.features}>
            <Text bodySmall bold>
              {content.features}
            </Text>
            <Text bodySmall>{features.slice(0, SHOWN_FEATURES).join(', ')}</Text>
            {features.length > SHOWN_FEATURES && (
              <Link
                label={content.viewAllFeatures}
                onPress={() => openInformation(ProviderInformationType.PHARMACY_FEATURES)}
                small
                styles={inLine}
                testID={testId`features`}
              />
            )}
          </View>
        )}
        {pcpIds[0] && (
          <View style={styles.features}>
            <Text bodySmall>{pcpIds[0]}</Text>
            {pcpIds.length > 1 && (
              <Link
                label={content.viewAllPcp}
                onPress={() => setShowPcpIds(true)}
                role="button"
                small
                styles={inLine}
                testID={testId`pcpIds`}
              />
            )}
          </View>
        )}
      </View>
      <Drawer onRequestClose={() => setShowPcpIds(false)} title={aboutPcpIds.title} visible={showPcpIds}>
        <View style={styles.pcpDrawerContent}>
          <Text>{aboutPcpIds.description}</Text>
          {pcpIds.map((pcpId) => (
            <Text bold key={pcpId}>
              {pcpId}
            </Text>
          ))}
        </View>
      </Drawer>
    </View>
  );
}
