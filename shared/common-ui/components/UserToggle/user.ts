export interface ToggleUser {
  /** Shown as given. */
  dateOfBirth?: string;
  firstName: string;
  isDisabled?: boolean;
  /** Stands for the whole family. */
  isFamily?: boolean;
  lastName: string;
  userId: string;
}

export interface UserChoice<User extends ToggleUser> {
  onUserChange: (user: User) => void;
  primaryUserId?: string;
  selectedUserId?: string;
  users: readonly User[];
}
