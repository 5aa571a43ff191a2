import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { App } from '@/navigation/App';

// Native shells look the app up by this name; the toolkit's own ask for "main".
AppRegistry.registerComponent('vorhalHelper', () => App);
registerRootComponent(App);
