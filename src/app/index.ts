import './startUp';
import { LogBox } from 'react-native';
import { launch } from '@/platform/launch';
import { AppRoot } from './AppRoot';

const app = { name: 'OstrelGenericNativeApp', displayName: 'OstrelGenericNativeApp' };

// Routes take callbacks as parameters on purpose; the navigation state is never stored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

launch(app.name, AppRoot);
