/*
 * Holds the state and handlers of the COVID-19 card: which face is enlarged, and what pressing
 * edit, add or a face does. Taking the photo itself is left to the caller's onAddPhoto.
 */
import { useState } from 'react';

import { HealthPass } from '@core/models';

import { Screen } from '../../contract';
import { useHealthPassContext } from '../../HealthPassContext';
import { useSelfReportEnabled } from '../../hooks/useSelfReportEnabled';
import { type CovidPass, sideOf } from '../../services/types';
import { HEALTH_PASS_TAGS } from '../../tags';

const { ACTIONS } = HEALTH_PASS_TAGS;
const { BACK, FRONT } = HealthPass.CardFace;

export interface CovidHealthPassProps {
  healthPass?: CovidPass;
  onAddPhoto: (face: HealthPass.CardFace) => void;
}

export function useCovidHealthPass({ healthPass, onAddPhoto }: CovidHealthPassProps) {
  const {
    content: { covidHealthPass: content },
    getIcon,
    metrics,
    navigation,
  } = useHealthPassContext();
  const [sideSelected, setSideSelected] = useState<HealthPass.CardFace>();
  // Without a pass the card works with no photos and no doses, so nothing below has to check for
  // undefined.
  const { cardImages = {}, doses = [] }: Partial<CovidPass> = healthPass ?? {};
  const selfReportEnabled = useSelfReportEnabled();
  // A photo that failed to load is held as an error object and counts here too.
  const hasPhotos = [FRONT, BACK].some((face) => cardImages[sideOf(face)]);

  const addPhoto = (face: HealthPass.CardFace) => {
    metrics.trackAction(ACTIONS.LANDING_ADD_PHOTO_BUTTON);
    onAddPhoto(face);
  };
  const edit = () => {
    metrics.trackAction(ACTIONS.LANDING_EDIT_LINK);
    navigation.navigate(Screen.EDIT_HEALTH_PASS);
  };

  return {
    cardImages,
    content,
    doses,
    getIcon,
    hasPhotos,
    onAddPhotoPress: () => addPhoto(FRONT),
    onEditPress: hasPhotos || doses.length > 0 ? edit : undefined,
    // One handler serves both cases: a face with an entry is enlarged, an empty one starts adding
    // a photo of that face.
    onImagePress: (face: HealthPass.CardFace) => (cardImages[sideOf(face)] ? setSideSelected(face) : addPhoto(face)),
    selfReportEnabled,
    setSideSelected,
    sideSelected,
  };
}
