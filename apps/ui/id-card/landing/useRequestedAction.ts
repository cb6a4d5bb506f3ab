import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { RequestKind } from '../actions/useActionButtons';
import type { IdCardParamList } from '../paths';

/** The buttons that answer to each name in a link. */
const kindsOf = new Map<string, readonly RequestKind[]>([
  ['download', ['download', 'downloadColdState']],
  ['email', ['email']],
  ['fax', ['fax']],
  ['mail', ['mailToMe']],
]);

/** Presses, once, the button that a link has asked for along with the cards. One that isn't offered is left alone. */
export function useRequestedAction(offered: readonly RequestKind[], press: (kind: RequestKind) => void): void {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<IdCardParamList, 'IdCardLanding'>>();
  const action = params?.action;

  const onRequest = useEffectEvent((name: string) => {
    navigation.setParams({ action: undefined });
    const kind = kindsOf.get(name)?.find((each) => offered.includes(each));
    if (kind) press(kind);
  });
  useEffect(() => {
    if (action) onRequest(action);
  }, [action]);
}
