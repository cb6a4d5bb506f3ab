import { accountRecoveryEndpoints } from './accountRecovery/endpoints';
import { accountSetupEndpoints } from './accountSetup/endpoints';
import { loginEndpoints } from './login/endpoints';
import { registrationEndpoints } from './registration/endpoints';
import { termsOfUseEndpoints } from './termsOfUse/endpoints';

export const authEndpoints = {
  ...loginEndpoints,
  ...termsOfUseEndpoints,
  ...accountRecoveryEndpoints,
  ...accountSetupEndpoints,
  ...registrationEndpoints,
};
