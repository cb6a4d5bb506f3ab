import { useEffect } from 'react';

import { Icon } from '@core/models';

import { useCareContext } from '../../CareContext';
import { CareURLConfig } from '../../contract';

/** The virtual visit. It is closed rather than left by a back arrow, which belongs to the vendor's pages. */
export function PVOWebview() {
  const { content, navigation, theme, webview: Webview } = useCareContext();
  const { close } = content.pvoWebview;
  const { setRightIcon } = theme.headers.useSetHeaderIcons();

  useEffect(() => {
    navigation.setOptions({ headerLeft: () => null });
    setRightIcon(Icon.CLOSE_LEFT_RAIL, { accessibilityLabel: close, onPress: () => navigation.goBack() });
  }, [close, navigation, setRightIcon]);

  return <Webview uri={CareURLConfig.VIRTUAL_VISIT} />;
}
