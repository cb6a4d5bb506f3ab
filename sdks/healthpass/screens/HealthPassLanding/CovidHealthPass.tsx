/*
 * Composes the COVID-19 card on the landing screen from the member header, the vaccine details and
 * the photos. The hook supplies the data and handlers, and sideSelected decides whether the
 * enlarged view is open.
 */
import { Icon } from '@core/models';
import { Button } from '@ui';

import { HealthPassCard } from '../../components/HealthPassCard';
import { UserInfoHeader } from '../../components/UserInfoHeader';
import { VaccineCardImageContainer } from '../../components/VaccineCardImageContainer';
import { type CovidHealthPassProps, useCovidHealthPass } from './useCovidHealthPass';
import { VaccineDetails } from './VaccineDetails';
import { ZoomableHealthPass } from './ZoomableHealthPass';

export function CovidHealthPass(props: CovidHealthPassProps) {
  const {
    cardImages,
    content,
    doses,
    getIcon,
    hasPhotos,
    onAddPhotoPress,
    onEditPress,
    onImagePress,
    selfReportEnabled,
    setSideSelected,
    sideSelected,
  } = useCovidHealthPass(props);

  // With photos the tiles show, and a missing face invites one only if self-reporting is enabled.
  // Without photos an add button takes their place, or nothing when self-reporting is off. In the
  // enlarged view, pressing a face switches to it, and the icon clears the side, which closes the
  // view.
  return (
    <HealthPassCard onEditPress={onEditPress} title={content.title}>
      <UserInfoHeader />
      <VaccineDetails doses={doses} />
      {hasPhotos && (
        <VaccineCardImageContainer
          cameraGuides={selfReportEnabled}
          cardImages={cardImages}
          onImagePress={onImagePress}
        />
      )}
      {!hasPhotos && selfReportEnabled && (
        <Button
          icon={getIcon(Icon.CAMERA)}
          onPress={onAddPhotoPress}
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
