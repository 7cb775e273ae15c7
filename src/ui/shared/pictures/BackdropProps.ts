export type BackdropProps = {
  /** A picture that comes with the app, or one by its address. */
  source: string | number | { uri?: string };
  width: number;
  height: number;
};
