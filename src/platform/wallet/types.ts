/** Apple Wallet. A Google Wallet pass is a link, opened like any other. */
export interface PassSheet {
  fromUrl(url: string): Promise<void>;
  fromFile(path: string): Promise<void>;
}
