import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

/** Of the projects that were generated. */
function findProjectFiles(root: string): string[] {
  const ios = path.join(root, 'ios');
  const xcodeProjects = existsSync(ios) ? readdirSync(ios).filter((name) => name.endsWith('.xcodeproj')) : [];
  return [
    path.join(root, 'android/app/build.gradle'),
    ...xcodeProjects.map((name) => path.join(ios, name, 'project.pbxproj')),
  ].filter((file) => existsSync(file));
}

/**
 * A shell without the settings, as that of another terminal or of an Xcode from the Dock, would put the sample app, debug
 * menu and all, into an operator's own.
 */
export function checkApplicationId(root: string, applicationId: string): void {
  for (const file of findProjectFiles(root)) {
    const [, generated] =
      /(?:applicationId|PRODUCT_BUNDLE_IDENTIFIER)[\s=]+["']?([\w.-]+)/.exec(readFileSync(file, 'utf8')) ?? [];
    if (generated !== applicationId)
      throw new Error(
        `${path.relative(root, file)} was generated for ${generated}, but this shell has the settings of ${applicationId}.`,
      );
  }
}
