import { goBack } from '../navigation';
import { SettingsMenu } from './SettingsMenu';

export const SettingsScreen = () => <SettingsMenu onBack={goBack} />;
