import { Screen } from '../contract';
import { usePharmacyContext } from '../PharmacyContext';

/** Gives the press handler for the order list or an `AppUrl`, or nothing when the app has no such destination. */
export function usePharmacyLinks() {
  const { navigation, navigationHandler } = usePharmacyContext();
  return (path: string, params?: object): (() => void) | undefined => {
    if (path === Screen.ORDER_STATUS) return () => navigation.navigate(Screen.ORDER_STATUS);
    if (!navigationHandler.canLinkTo(path)) return undefined;
    return () => navigationHandler.linkTo({ action: path, backToPrevious: true, params });
  };
}
