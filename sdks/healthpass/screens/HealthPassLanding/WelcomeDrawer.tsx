/*
 * Holds the bodies of the two welcome steps: the doses on record, then the invitation to add
 * photos. The first moves the surrounding two-level modal on by itself; the second leaves both of
 * its buttons to callbacks from its parent. Texts and styles come from the health pass context.
 */
import { View } from 'react-native';

import { Button, Text, useLevelTwoModalContext } from '@ui';

import { AddPhotoIllustration } from '../../components/AddPhotoIllustration';
import { DoseRow } from '../../components/DoseRow';
import { HealthPassCard } from '../../components/HealthPassCard';
import { UserInfoHeader } from '../../components/UserInfoHeader';
import { useHealthPassContext } from '../../HealthPassContext';
import type { Dose } from '../../services/types';
import { HEALTH_PASS_TAGS } from '../../tags';

export function WelcomeDrawerContent({ doses }: { doses: Dose[] }) {
  const {
    content: { healthPassNestedWelcomeDrawer: content },
    metrics,
    styles,
  } = useHealthPassContext();
  // The level comes from the modal's context, so this content has to be rendered inside a
  // LevelTwoModal.
  const { changeLevel, level } = useLevelTwoModalContext();
  const onNextPress = () => {
    // Needs a further level after this one, which FirstVisitDrawer provides by listing the photo
    // step second whenever it shows this one.
    changeLevel(level + 1);
    metrics.trackAction(HEALTH_PASS_TAGS.ACTIONS.HEALTH_PASS_WELCOME_MODAL_CLAIMS_NEXT_BUTTON);
  };

  // A dose without a manufacturer still gets its row, with the notAvailable text in place of the
  // name.
  return (
    <View style={styles.welcomeDrawer.body}>
      <Text>{content.subtitle}</Text>
      <UserInfoHeader inverted />
      <View>
        {doses.map(({ manufacturer }, index) => (
          <DoseRow key={index}>
            <Text bodySmall>{content.vaccination}</Text>
            <Text h5>{manufacturer ?? content.notAvailable}</Text>
          </DoseRow>
        ))}
      </View>
      <Button onPress={onNextPress} testID="healthPass.welcomeDrawer.next" title={content.primaryButtonTitle} />
    </View>
  );
}

/**
 * Tracks nothing itself: the callbacks made in useFirstVisitDrawer record the press and close the
 * drawer.
 */
export function WelcomeDrawer({
  onAddPhotosPress,
  onNotNowPress,
}: Record<'onAddPhotosPress' | 'onNotNowPress', () => void>) {
  const {
    content,
    styles: { welcomeDrawer: styles },
  } = useHealthPassContext();
  const { covidPass, description } = content.healthPassNestedWelcomeDrawer;
  return (
    <View style={styles.body}>
      <Text>{description}</Text>
      <HealthPassCard title={covidPass}>
        <View style={styles.picture} testID="healthPass.welcomeDrawer.addPhotoImage">
          <AddPhotoIllustration width={220} />
        </View>
      </HealthPassCard>
      <View>
        <Button
          onPress={onAddPhotosPress}
          testID="healthPass.welcomeDrawer.addPhoto"
          title={content.noHealthPassesDrawer.addPhotos}
        />
        <Button
          inverted
          onPress={onNotNowPress}
          testID="healthPass.welcomeDrawer.notNow"
          title={content.noHealthPassesDrawer.notNow}
        />
      </View>
    </View>
  );
}
