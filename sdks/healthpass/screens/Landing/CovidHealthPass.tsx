/*
 * Draws the COVID-19 card with the member's details, doses and photos. Doses and photos come in
 * with the pass, while the visibility of the details is read from the context. Pressing a face
 * either enlarges it in ZoomableHealthPass or asks the parent, through onAddPhoto, to take a photo
 * of it.
 */
import { useState } from 'react';

import { formatDate, formatLabel } from '@core/format';
import { HealthPass, Icon } from '@core/models';
import { Accordion, Button, Text } from '@ui';

import { DoseRow } from '../../components/DoseRow';
import { HealthPassCard } from '../../components/HealthPassCard';
import { UserInfoHeader } from '../../components/UserInfoHeader';
import { VaccineCardImageContainer } from '../../components/VaccineCardImageContainer';
import { HealthPassFeatures, Screen } from '../../contract';
import { useHealthPassContext } from '../../HealthPassContext';
import { type CovidPass, type Dose, sideOf } from '../../services/types';
import { HEALTH_PASS_TAGS } from '../../tags';
import { ZoomableHealthPass } from './ZoomableHealthPass';

const { ACTIONS } = HEALTH_PASS_TAGS;
const { BACK, FRONT } = HealthPass.CardFace;

/**
 * Checks for missing doses before checking visibility, so a member without doses is not told that
 * something is hidden.
 */
function VaccineDetails({ doses }: { doses: Dose[] }) {
  const {
    content: { covidHealthPass: content },
    metrics,
    state,
    styles,
  } = useHealthPassContext();
  const { muted } = styles.healthPassLanding;
  if (doses.length === 0)
    return (
      <Text bodySmall style={muted}>
        {content.noDoses}
      </Text>
    );
  if (!state.isHealthPassVisible)
    return (
      <Text bodySmall style={muted}>
        {content.hidden}
      </Text>
    );

  // The list has no ids, so the position serves as key and, plus one, as the dose number: the
  // first entry is dose 1. A missing date, manufacturer or provider is filtered out before
  // joining, so no lone separator is left.
  return (
    <Accordion
      expanded
      label={content.details}
      onVisibilityToggle={(expanded) => expanded && metrics.trackAction(ACTIONS.LANDING_EXPAND_DETAIL_ICON)}
    >
      {doses.map(({ date, manufacturer, provider }, index) => (
        <DoseRow key={index}>
          <Text h5>
            {[formatLabel(content.dose, { number: index + 1 }), formatDate(date)].filter(Boolean).join(' · ')}
          </Text>
          <Text bodySmall style={muted}>
            {[manufacturer, provider].filter(Boolean).join(' · ')}
          </Text>
        </DoseRow>
      ))}
    </Accordion>
  );
}

export function CovidHealthPass({
  healthPass,
  onAddPhoto,
}: {
  healthPass?: CovidPass;
  /**
   * Gets the face to photograph; the tracking is already done when it is called.
   */
  onAddPhoto: (face: HealthPass.CardFace) => void;
}) {
  const {
    content: { covidHealthPass: content },
    features,
    getIcon,
    metrics,
    navigation,
  } = useHealthPassContext();
  // Undefined means that no face is enlarged, and closing the enlarged view sets it back to that.
  const [sideSelected, setSideSelected] = useState<HealthPass.CardFace>();
  // The defaults let the card render for a member without a pass, with no doses and no photos.
  const { cardImages = {}, doses = [] }: Partial<CovidPass> = healthPass ?? {};
  const selfReportEnabled = features.isEnabled(HealthPassFeatures.HEALTHPASS_SELF_REPORT);
  // One face is enough. A HealthPassImageError is an object and so counts, which keeps the photo
  // area in place when a fetch has failed.
  const hasPhotos = [FRONT, BACK].some((face) => cardImages[sideOf(face)]);

  const addPhoto = (face: HealthPass.CardFace) => {
    metrics.trackAction(ACTIONS.LANDING_ADD_PHOTO_BUTTON);
    onAddPhoto(face);
  };
  const edit = () => {
    metrics.trackAction(ACTIONS.LANDING_EDIT_LINK);
    navigation.navigate(Screen.EDIT_HEALTH_PASS);
  };

  // Editing is offered once there is a dose or a photo. With one photo the container is shown and
  // pressing the empty side adds the other; with none, the add button takes its place if
  // self-reporting is on, and starts with the front.
  return (
    <HealthPassCard onEditPress={hasPhotos || doses.length > 0 ? edit : undefined} title={content.title}>
      <UserInfoHeader />
      <VaccineDetails doses={doses} />
      {hasPhotos && (
        <VaccineCardImageContainer
          cameraGuides={selfReportEnabled}
          cardImages={cardImages}
          onImagePress={(face) => (cardImages[sideOf(face)] ? setSideSelected(face) : addPhoto(face))}
        />
      )}
      {!hasPhotos && selfReportEnabled && (
        <Button
          icon={getIcon(Icon.CAMERA)}
          onPress={() => addPhoto(FRONT)}
          testID="healthPass.covidPass.addPhoto"
          title={content.addPhoto}
        />
      )}
      {sideSelected && (
        <ZoomableHealthPass
          cardImages={cardImages}
          onIconPress={() => setSideSelected(undefined)}
          onImagePress={setSideSelected}
          sideSelected={sideSelected}
        />
      )}
    </HealthPassCard>
  );
}
