export interface Album {
  /** Saves a picture, local or remote, and returns its name in the album. Fails with a text for the player. */
  savePicture(uri: string): Promise<string>;
  /** Downloads a picture to a file of the app's own and returns its URI. */
  downloadPicture(uri: string): Promise<string>;
}
