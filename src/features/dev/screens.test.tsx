import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Slot } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import { AuthProvider } from '@/core/session/AuthProvider';
import { setItem } from '@/platform/secure-store';
import { withBackend } from '../../../test/with-backend';
import { DesignSystemScreen } from './DesignSystemScreen';
import { SessionScreen } from './SessionScreen';
import { SystemStatesScreen } from './SystemStatesScreen';

const backend = withBackend();

const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
const pages = {
  _layout: () => (
    <QueryClientProvider client={client}>
      <AuthProvider>
        <Slot />
      </AuthProvider>
    </QueryClientProvider>
  ),
  session: SessionScreen,
  'system-states': SystemStatesScreen,
  'design-system': DesignSystemScreen,
};

const open = async (page: string) => {
  renderRouter(pages, { initialUrl: `/${page}` });
  await act(async () => {});
};

test('the session page shows that there are tokens, but no character of them, and signs out', async () => {
  const { access_token, refresh_token } = await backend.signIn(2);
  const record = {
    accessToken: access_token,
    refreshToken: refresh_token,
    accessTokenExpiresAt: Date.now() + 60_000,
  };
  await setItem('norvelith.session.v1', JSON.stringify(record));
  await open('session');
  await screen.findByText('JOB_SEEKER');
  await screen.findByText(/· last used/);
  screen.getByText(/^expires in \d+s$/);
  const shown = JSON.stringify(screen.toJSON());
  for (const token of [access_token, refresh_token]) expect(shown).not.toContain(token.slice(0, 12));

  fireEvent.press(screen.getByRole('button', { name: 'Sign out' }));
  await screen.findByText('signed-out');
  await screen.findByText('No session in memory.');
  screen.getByText('Loading…');
});

test('the samples of system states change with both controls and follow the network', async () => {
  await open('system-states');
  screen.getByText('No applications yet');
  fireEvent.press(screen.getByRole('tab', { name: 'Validation' }));
  expect(screen.getAllByRole('tab', { selected: true })).toHaveLength(1);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  fireEvent.press(screen.getByRole('tab', { name: 'Offline' }));
  screen.getByText(/^Currently online/);
  act(() => onlineManager.setOnline(false));
  screen.getByText(/^You are offline right now/);
  act(() => onlineManager.setOnline(true));
});

test('a pricing model chosen in the sheet is chosen everywhere on the page', async () => {
  await open('design-system');
  fireEvent.press(screen.getByRole('button', { name: 'Pricing model' }));
  fireEvent.press(screen.getAllByRole('button', { name: 'Fixed' }).at(-1)!);
  expect(screen.getByRole('button', { name: 'Pricing model' })).toHaveAccessibilityValue({ text: 'Fixed' });
  const selected = screen.getAllByRole('button', { selected: true });
  expect(selected.map((chip) => chip.props.accessibilityLabel ?? 'Fixed')).toEqual(['Fixed', 'Fixed']);
});
