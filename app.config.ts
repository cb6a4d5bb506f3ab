// Lets this file import the app's own TypeScript.
import 'tsx/cjs';
import { copyFileSync, existsSync, mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  IOSConfig,
  withAndroidManifest,
  withAndroidStyles,
  withDangerousMod,
  withXcodeProject,
  type ConfigPlugin,
} from 'expo/config-plugins';

import { version } from './package.json';
import { checkSettings } from './scripts/checkSettings';
import { checkApplicationId } from './scripts/nativeProjects/checkApplicationId';
import { withGuardedWebViews } from './scripts/nativeProjects/withGuardedWebViews';
import { withJavaClasses } from './scripts/nativeProjects/withJavaClasses';
import { withKeptSession } from './scripts/nativeProjects/withKeptSession';
import { withPrivacyPolicy } from './scripts/nativeProjects/withPrivacyPolicy';
import { claimedPaths } from './src/app/navigation/links/linkTables';
import { appLinks } from './src/platform/links/appLinks';
import { outsideUrl, ownUrl } from './src/platform/settings';
import { visitSites } from './src/platform/webview/visitSites';

checkSettings(process.env);

const APP_ID = process.env.APPLICATION_ID || 'com.tavrin.health';
// What Gradle and Xcode run for the scripts of their app.
if (process.argv.includes('export:embed')) checkApplicationId(__dirname, APP_ID);

/** The stores refuse a second build with the same number. */
const BUILD_NUMBER = Number(process.env.BUILD_NUMBER || 1);
const BRAND_COLOR = '#286CE2';
const MARK = './assets/icon-mark.png';
const HANDED_ON_SCHEMES = ['tel', 'telprompt', 'mailto', 'sms', 'geo', 'maps'];

/** The App Store asks what an app that could ask for tracking needs it for. */
const isTracking = existsSync(path.join(__dirname, 'node_modules/expo-tracking-transparency'));
const trackingText = (NSUserTrackingUsageDescription: string) => (isTracking ? { NSUserTrackingUsageDescription } : {});

const permissionTexts = {
  en: {
    NSCameraUsageDescription: 'The camera is used for video visits, and to photograph your cards and documents.',
    NSFaceIDUsageDescription: 'Face ID lets you log in without your password.',
    NSHealthShareUsageDescription:
      'Your steps, sleep, weight and meals from Apple Health count toward your health goals.',
    NSLocationWhenInUseUsageDescription: 'Your location is used to find care and services near you.',
    NSMicrophoneUsageDescription: 'The microphone lets your doctor hear you during a video visit.',
    NSPhotoLibraryAddUsageDescription: 'You can save pictures from documents and web pages to your photos.',
    NSPhotoLibraryUsageDescription: 'You can attach your photos to claims and messages.',
    ...trackingText('This tells us which of our messages and links brought you to the app.'),
  },
  es: {
    NSCameraUsageDescription: 'La cámara se usa en las visitas por video y para fotografiar tarjetas y documentos.',
    NSFaceIDUsageDescription: 'Face ID le permite iniciar sesión sin su contraseña.',
    NSHealthShareUsageDescription: 'Sus pasos, sueño, peso y comidas de Apple Health cuentan para sus metas de salud.',
    NSLocationWhenInUseUsageDescription: 'Su ubicación se usa para encontrar atención y servicios cerca de usted.',
    NSMicrophoneUsageDescription: 'El micrófono permite que su médico le escuche durante una visita por video.',
    NSPhotoLibraryAddUsageDescription: 'Puede guardar en sus fotos imágenes de documentos y páginas web.',
    NSPhotoLibraryUsageDescription: 'Puede adjuntar sus fotos a reclamaciones y mensajes.',
    ...trackingText('Así sabemos cuáles de nuestros mensajes y enlaces le trajeron a la aplicación.'),
  },
};

/** Android says that a link can be opened only for the schemes that the manifest asks about. */
const withLinkQueries: ConfigPlugin = (base) =>
  withAndroidManifest(base, (mod) => {
    mod.modResults.manifest.queries.push({
      intent: HANDED_ON_SCHEMES.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    });
    return mod;
  });

/** The screens are light on a dark phone too, where a text or field without a color of its own would turn white. */
const withLightTheme: ConfigPlugin = (base) =>
  withAndroidStyles(base, (mod) => {
    const theme = mod.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The Android project has no AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return mod;
  });

/** On a phone set to Arabic or Hebrew every screen would be mirrored, but not the app's texts. It has them in neither. */
const withLeftToRight: ConfigPlugin = (base) =>
  withAndroidManifest(base, (mod) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults).$['android:supportsRtl'] = 'false';
    return mod;
  });

const networkRules = (rules: string) =>
  `<?xml version="1.0" encoding="utf-8"?>\n<network-security-config>${rules}</network-security-config>\n`;

/** By build type. A debug build also loads its scripts from the developer's machine. */
const networkConfigs = {
  debug: networkRules('<base-config cleartextTrafficPermitted="true" />'),
  main: networkRules(
    '<base-config cleartextTrafficPermitted="false" />' +
      '<domain-config cleartextTrafficPermitted="true"><domain>127.0.0.1</domain></domain-config>',
  ),
};

/** The page that connects a device ends at the app's own port on this phone, without encryption. */
const withLoopbackTraffic: ConfigPlugin = (base) => {
  const withRules = withDangerousMod(base, [
    'android',
    (mod) => {
      for (const [buildType, rules] of Object.entries(networkConfigs)) {
        const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src', buildType, 'res/xml');
        mkdirSync(folder, { recursive: true });
        writeFileSync(path.join(folder, 'network_security_config.xml'), rules);
      }
      return mod;
    },
  ]);
  return withAndroidManifest(withRules, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['android:networkSecurityConfig'] = '@xml/network_security_config';
    return mod;
  });
};

/** Packages whose terms ask that every copy of the app comes with their license. */
const LICENSED = ['fhirpath', '@lhncbc/ucum-lhc'];

function copyLicenses(projectRoot: string, folder: string): string[] {
  mkdirSync(folder, { recursive: true });
  return LICENSED.map((name) => {
    const file = path.join(folder, `LICENSE-${path.basename(name)}.md`);
    copyFileSync(path.join(projectRoot, 'node_modules', name, 'LICENSE.md'), file);
    return file;
  });
}

const withLicenses: ConfigPlugin = (base) => {
  const withAssets = withDangerousMod(base, [
    'android',
    (mod) => {
      const { platformProjectRoot, projectRoot } = mod.modRequest;
      copyLicenses(projectRoot, path.join(platformProjectRoot, 'app/src/main/assets/licenses'));
      return mod;
    },
  ]);
  return withXcodeProject(withAssets, (mod) => {
    const { platformProjectRoot, projectName = '', projectRoot } = mod.modRequest;
    for (const file of copyLicenses(projectRoot, path.join(platformProjectRoot, projectName, 'Licenses'))) {
      IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath: path.relative(platformProjectRoot, file),
        groupName: projectName,
        isBuildFile: true,
        project: mod.modResults,
      });
    }
    return mod;
  });
};

const config: ExpoConfig = {
  name: 'Tavrin Health',
  slug: 'tavrin-health',
  version,
  orientation: 'portrait',
  icon: './assets/icon.png',
  scheme: appLinks.scheme,
  locales: { en: { ios: permissionTexts.en }, es: { ios: permissionTexts.es } },
  android: {
    package: APP_ID,
    // What the app stores is encrypted with keys that never leave the phone.
    allowBackup: false,
    adaptiveIcon: { foregroundImage: MARK, monochromeImage: MARK, backgroundColor: BRAND_COLOR },
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
    versionCode: BUILD_NUMBER,
    permissions: [
      'android.permission.POST_NOTIFICATIONS',
      // A video visit in the web view sets the volume of a call, and `expo-camera` asks for the microphone itself.
      'android.permission.MODIFY_AUDIO_SETTINGS',
      ...['NUTRITION', 'SLEEP', 'STEPS', 'WEIGHT'].map((type) => `android.permission.health.READ_${type}`),
    ],
    blockedPermissions: [
      'android.permission.READ_MEDIA_IMAGES',
      // Only the developer's error overlay draws over other apps, and the debug manifest asks for it there.
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: appLinks.hosts.flatMap((host) => claimedPaths.map((path) => ({ scheme: 'https', host, path }))),
      },
    ],
  },
  ios: {
    bundleIdentifier: APP_ID,
    buildNumber: String(BUILD_NUMBER),
    appleTeamId: process.env.APPLE_TEAM_ID || undefined,
    userInterfaceStyle: 'light',
    associatedDomains: appLinks.hosts.map((host) => `applinks:${host}`),
    infoPlist: {
      ...permissionTexts.en,
      CFBundleAllowMixedLocalizations: true,
      // Only what the App Store exempts: HTTPS, and a member's own data on the phone.
      ITSAppUsesNonExemptEncryption: false,
      LSApplicationQueriesSchemes: HANDED_ON_SCHEMES,
    },
  },
  web: { output: 'single', favicon: './assets/icon.png' },
  // Otherwise whatever two lazy scripts share is loaded at start.
  experiments: { chunking: { mode: 'granular' } },
  plugins: [
    // Health Connect needs Android 8.
    ['expo-build-properties', { android: { minSdkVersion: 26 } }],
    'expo-camera',
    'expo-image-picker',
    'expo-local-authentication',
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-notifications',
      {
        icon: MARK,
        color: BRAND_COLOR,
        defaultChannel: 'PINPOINT.NOTIFICATION',
        mode: process.env.EXPO_PUBLIC_RELEASE === '1' ? 'production' : 'development',
      },
    ],
    ['expo-secure-store', { configureAndroidBackup: false }],
    ['expo-splash-screen', { image: MARK, imageWidth: 200, backgroundColor: BRAND_COLOR }],
    'expo-video',
    'react-native-health-connect',
    [
      '@kingstinct/react-native-healthkit',
      {
        NSHealthShareUsageDescription: permissionTexts.en.NSHealthShareUsageDescription,
        NSHealthUpdateUsageDescription: false,
        background: false,
      },
    ],
    // Without any key, the first map would end the app. With a wrong one it stays blank.
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.ANDROID_MAPS_API_KEY || 'none' }],
  ],
};

const ownPlugins: ConfigPlugin[] = [
  withLightTheme,
  withLeftToRight,
  withLinkQueries,
  withLoopbackTraffic,
  withLicenses,
  withKeptSession,
  withJavaClasses,
  (base) => withGuardedWebViews(base, visitSites),
  (base) => withPrivacyPolicy(base, outsideUrl(ownUrl('/privacy'))),
];

export default ownPlugins.reduce((base, plugin) => plugin(base), config);
