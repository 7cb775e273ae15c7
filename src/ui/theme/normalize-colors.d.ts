declare module '@react-native/normalize-colors' {
  /** A colour as 0xrrggbbaa, or null when the text is none. */
  export default function normalizeColor(color: unknown): number | null;
}
