import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { navigate, navigationRef } from '@/navigation/navigation';
import { stackRouter } from '@/navigation/routers';
import { files } from '@/platform/files';
import { StoreProvider } from '@/store';
import { PdfViewer } from './PdfViewer';

jest.mock('@/api/appNotification');
jest.mock('@/platform/permissions', () => ({}));
jest.mock('@/platform/files', () => ({
  files: { load: jest.fn(), remove: jest.fn(), share: jest.fn(), download: jest.fn() },
}));
jest.mock('@/platform/PdfView', () => ({
  PdfView: ({ path }: { path: string }) => {
    const { Text: Line } = jest.requireActual('react-native');
    return <Line>{path}</Line>;
  },
}));

const Stack = createNativeStackNavigator();
const document = { source: { uri: 'https://files.example/1' }, fileName: 'P/12' };
const load = jest.mocked(files.load);
const download = jest.mocked(files.download);

beforeEach(async () => {
  jest.resetAllMocks();
  load.mockResolvedValue('/copy');
  jest.mocked(files.remove).mockResolvedValue();
  jest.mocked(files.share).mockResolvedValue();
  render(
    <StoreProvider>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator UNSTABLE_router={stackRouter}>
          <Stack.Screen name="Dashboard">{() => <Text>home</Text>}</Stack.Screen>
          <Stack.Screen name="PdfViewer" component={PdfViewer} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );
});

const open = (params: object = document) => act(async () => navigate('PdfViewer', params));
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));

test('one copy, named as a PDF, serves the view and every share; it goes with the visit, and the next loads anew', async () => {
  await open();
  expect(screen.getByText('/copy')).toBeTruthy();
  await press('Share');
  await press('Share');
  expect(load.mock.calls.map(([, name]) => name)).toEqual(['P_12.pdf']);
  expect(files.share).toHaveBeenCalledTimes(2);
  expect(files.remove).not.toHaveBeenCalled();

  await act(async () => navigationRef.navigate('Dashboard'));
  expect(files.remove).toHaveBeenCalledWith('/copy');
  await open();
  expect(load).toHaveBeenCalledTimes(2);
});

test('a document that does not come says so, and "Retry" asks again', async () => {
  load.mockRejectedValueOnce(new Error('403'));
  await open();
  await press('Retry');
  expect(screen.getByText('/copy')).toBeTruthy();
});

test('"Download" keeps a copy of its own, and says so only once the copy is there', async () => {
  await open();
  download.mockRejectedValueOnce(new Error('403'));
  await press('Download');
  expect(appNotification).not.toHaveBeenCalled();
  await press('Download');
  expect(appNotification).toHaveBeenCalledWith('success', 'Document downloaded succesfully', '');
  expect(load).toHaveBeenCalledTimes(1);
});

test('without an address the screen goes back', async () => {
  await open({ fileName: 'policy document' });
  expect(navigationRef.getCurrentRoute()?.name).toBe('Dashboard');
  expect(load).not.toHaveBeenCalled();
});
