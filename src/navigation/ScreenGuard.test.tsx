import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OverlayRoot } from '@/components/ui/overlay/Overlay';
import { Screen, Sheet } from '@/components/ui';
import { logProblem } from '@/services/log';
import { store } from '@/store/store';
import { ScreenGuard } from './ScreenGuard';

jest.mock('@/services/log');

const Stack = createNativeStackNavigator();

function Breaks(): never {
  throw new TypeError();
}

test.each([
  [
    'load',
    <Screen key="load" load={Breaks}>
      {null}
    </Screen>,
  ],
  [
    'sheet',
    <Sheet key="sheet" label="Details" visible onClose={() => {}}>
      <Breaks />
    </Sheet>,
  ],
])(
  "a throw in a screen's %s ends that screen alone",
  async (_, content) => {
    // React reports what a boundary has caught.
    jest.spyOn(console, 'error').mockImplementation(() => {});
    jest.mocked(logProblem).mockClear();
    render(
      <Provider store={store}>
        <OverlayRoot>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="Clinics">{() => <ScreenGuard>{content}</ScreenGuard>}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </OverlayRoot>
      </Provider>,
    );
    expect(await screen.findByText('Sorry, this screen could not be shown.')).toBeTruthy();
    expect(logProblem).toHaveBeenCalledWith('A screen broke', expect.any(TypeError), { route: 'Clinics' });
  },
  30_000,
);
