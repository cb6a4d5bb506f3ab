import { AndroidConfig, withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

const { addMetaDataItemToMainApplication, getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest;

const ACTIVITY = 'com.tavrin.android.PrivacyPolicyActivity';
const QUESTION = 'androidx.health.ACTION_SHOW_PERMISSIONS_RATIONALE';

/**
 * Health Connect asks for the privacy policy before a member shares data. Its library has the question answered by the main
 * activity, which would show whatever the member had open last.
 */
export const withPrivacyPolicy: ConfigPlugin<string> = (base, address) =>
  withAndroidManifest(base, (mod) => {
    const application = getMainApplicationOrThrow(mod.modResults);
    const main = getMainActivityOrThrow(mod.modResults);
    const filters = main['intent-filter'] ?? [];
    const questions = filters.filter(({ action = [] }) => action.some(({ $ }) => $?.['android:name'] === QUESTION));
    // Since Android 14 it asks by this name.
    const alias = application['activity-alias']?.find(({ $ }) => $?.['android:name'] === 'ViewPermissionUsageActivity');
    if (!alias?.$ || questions.length === 0) throw new Error('The library no longer answers for Health Connect');

    addMetaDataItemToMainApplication(application, 'com.tavrin.android.PRIVACY_POLICY', address);
    alias.$['android:targetActivity'] = ACTIVITY;
    main['intent-filter'] = filters.filter((filter) => !questions.includes(filter));
    const others = application.activity?.filter(({ $ }) => $['android:name'] !== ACTIVITY) ?? [];
    application.activity = [
      ...others,
      {
        $: {
          'android:name': ACTIVITY,
          'android:excludeFromRecents': 'true',
          'android:exported': 'true',
          'android:taskAffinity': '',
          'android:theme': '@android:style/Theme.NoDisplay',
        },
        'intent-filter': questions,
      },
    ];
    return mod;
  });
