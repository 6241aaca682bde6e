export { Account } from './Account';
export { NotificationPreference } from './NotificationPreference';
export { Notifications } from './Notifications';
export { SelectUserPermission } from './SelectUserPermission';
export { SettingsScreen } from './Settings';
export { UserInfoForm } from './UserInfoForm';
export { UserProfiles } from './UserProfiles';
