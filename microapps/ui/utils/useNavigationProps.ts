import { isWebPage } from '@microapps/runtime/device';
import {
  getActionFromState,
  getStateFromPath,
  LinkingContext,
  useLinkProps,
  type ParamListBase,
} from '@react-navigation/native';
import { use } from 'react';

/** The properties of a link to a screen, which can be given by its name or by its path. */
export function useNavigationProps({ params, screen }: { params?: object; screen: string }) {
  const { options } = use(LinkingContext);
  const state = options && (options.getStateFromPath ?? getStateFromPath)(screen, options.config);
  const action = state && getActionFromState(state, options.config);
  const linkProps = useLinkProps<ParamListBase>({ action, params, screen });
  return { linkProps, platformProps: isWebPage() ? linkProps : undefined };
}
