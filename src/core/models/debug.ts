export enum RecordPlayOptions {
  PLAY = 'Play',
  RECORD = 'Record',
}
