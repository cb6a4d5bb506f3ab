import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Tavrin Health',
  slug: 'tavrin-health',
  version: '1.0.0',
  orientation: 'portrait',
  android: { package: 'com.tavrin.health' },
  ios: { bundleIdentifier: 'com.tavrin.health' },
  web: { output: 'single' },
};

export default config;
