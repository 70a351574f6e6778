export { DevSettingsButtons } from './DevSettingsButtons';
