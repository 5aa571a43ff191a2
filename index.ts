import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { App, isGallery } from '@/navigation/App';
import { startUp } from '@/navigation/startUp';

// Native shells look the app up by this name; the toolkit's own ask for "main".
AppRegistry.registerComponent('vorhalHelper', () => App);
registerRootComponent(App);
if (!isGallery) void startUp();
