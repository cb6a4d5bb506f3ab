/*
 * Hands passes to the platform's pass sheet on iOS and rejects on other systems before an address
 * or path is used.
 */
import { system } from '../system';
import { passSheet } from './passSheet';

function assertCanAddPasses() {
  if (!system.isIOS) throw new Error("Android can't add passes");
}

export const wallet = {
  canAddPasses: async (): Promise<boolean> => system.isIOS,
  async showAddPassControllerFromURL(url: string): Promise<void> {
    assertCanAddPasses();
    if (!/^https?:\/\//i.test(url)) throw new Error('A pass comes from a web address');
    await passSheet.fromUrl(url);
  },
  /** The file's name must end in ".pkpass". */
  async showAddPassControllerFromFile(path: string): Promise<void> {
    assertCanAddPasses();
    await passSheet.fromFile(path);
  },
  async showViewControllerWithMultiplePasses(paths: string[]): Promise<void> {
    // Each file is awaited before the next, so a failure stops the rest. An empty list resolves on
    // every system.
    for (const path of paths) await wallet.showAddPassControllerFromFile(path);
  },
};
