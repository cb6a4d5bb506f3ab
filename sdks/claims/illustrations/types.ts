export interface DrawingProps {
  /** The whole width of the parent by default. The height follows. */
  width?: number;
}
