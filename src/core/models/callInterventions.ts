export enum InterventionStatus {
  READ = 'READ',
  UNREAD = 'UNREAD',
}
