export { ProfileContext, type ProfileSDKConfig } from './ProfileContext';
export { ProfileSDK } from './ProfileSDK';
export { CommercialProfileService } from './services/CommercialProfileService';
export { TolvaProfileService } from './services/TolvaProfileService';
export { BiometricLoginProvider, useBiometricLoginContext } from './components/Biometrics/BiometricLoginContext';
export { BiometricLoginDrawer } from './components/Biometrics/BiometricLoginDrawer';
export { useBiometricInvitation } from './components/Biometrics/useBiometricInvitation';
export { AppHotStateLanguage } from './screens/AppHotStateLanguage/AppHotStateLanguage';
export { ManageAccount } from './screens/ManageAccount/ManageAccount';
export {
  getDeleteDigitalAccountServiceCommercial,
  getDeleteDigitalAccountServiceTolva,
} from './services/deleteDigitalAccount';
