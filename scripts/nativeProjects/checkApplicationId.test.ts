/*
 * Writes one generated file per platform into a temporary project, and expects the check to accept
 * its id and to name file and id when asked for another.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { checkApplicationId } from './checkApplicationId';

// Gradle's line has single quotes and no equals sign, Xcode's has both differently.
test.each([
  ['android/app/build.gradle', "    applicationId 'com.operator.app'\n"],
  ['ios/App.xcodeproj/project.pbxproj', '\t\t\t\tPRODUCT_BUNDLE_IDENTIFIER = "com.operator.app";\n'],
])('the scripts of another app don’t get into %s', (file, content) => {
  const root = mkdtempSync(path.join(tmpdir(), 'project-'));
  mkdirSync(path.join(root, path.dirname(file)), { recursive: true });
  writeFileSync(path.join(root, file), content);

  expect(() => checkApplicationId(root, 'com.operator.app')).not.toThrow();
  expect(() => checkApplicationId(root, 'com.tavrin.health')).toThrow(`${file} was generated for com.operator.app`);
  rmSync(root, { recursive: true });
});
