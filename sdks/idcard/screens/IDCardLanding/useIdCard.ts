/*
 * Gathers what the landing page needs: the selected cards, the users to toggle between, the zoomed
 * image and what the member may do. It also shows success messages left by other screens and
 * reloads when no card is there to show.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useRefocusEffect } from '@core/hooks';
import { AppUrl } from '@core/models';
import { usePageAlert } from '@ui';

import { IDCardFeatures, type IDCardParamList, type Screen } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';
import { getSelectedCards, getUsers, hasCardToShow } from '../../utils/selection';

/** The other screens leave their good news in the state or the route; it is shown once. */
function useSuccessAlerts() {
  const { content, navigation, setState, state } = useIDCardContext();
  const { params } = useRoute<RouteProp<IDCardParamList, Screen.LANDING_NAV>>();
  const { addAlert, clearAlerts } = usePageAlert();
  // The route flag wins over a title in the state.
  const title = params?.showDownloadSuccessAlert
    ? content.savedCard.saved
    : state.shareIdCardSuccessAlertDetails?.title;

  // Both sources are cleared once the alert is added. The title then turns undefined and the next
  // run stops at the first check; left in place, the message could appear again on a later mount.
  useEffect(() => {
    if (!title) return;
    clearAlerts();
    addAlert({ title, type: 'success' });
    setState({ shareIdCardSuccessAlertDetails: undefined });
    navigation.setParams({ showDownloadSuccessAlert: undefined });
  }, [addAlert, clearAlerts, navigation, setState, title]);
}

export function useIdCard() {
  const { content, features, loadIdCards, navigationHandler, state, styles } = useIDCardContext();
  const [fullScreenImage, setFullScreenImage] = useState('');
  useSuccessAlerts();

  const idCards = getSelectedCards(state);
  const hasCard = hasCardToShow(idCards);
  // Cards already on show are not fetched again on return.
  useRefocusEffect(() => {
    if (!hasCard) loadIdCards();
  });

  const users = getUsers(state.memberIdCards);
  const canGoDigital =
    features.isEnabled(IDCardFeatures.GO_DIGITAL_EXPERIENCE) && navigationHandler.canLinkTo(AppUrl.PROFILE);
  // The user list is filled only with two or more users and the feature on; one user gives an
  // empty list.
  return {
    // A representative's phone keeps nothing of the members they act for.
    canKeepCards: !state.memberContext.emulation,
    content: content.idCard,
    features,
    fullScreenImage,
    hasCard,
    idCards,
    onGoDigitalPress: canGoDigital ? () => navigationHandler.linkTo({ action: AppUrl.PROFILE }) : undefined,
    setFullScreenImage,
    styles: styles.idCard,
    users: users.length > 1 && features.isEnabled(IDCardFeatures.IDCARD_MULTIPLE_USERS) ? users : [],
  };
}
