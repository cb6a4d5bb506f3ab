// A browser's `import()` needs the loader that Expo installs, which otherwise comes only with the root component.
import 'expo';
