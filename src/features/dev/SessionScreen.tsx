import { useQuery } from '@tanstack/react-query';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getApiErrorMessage } from '@/core/api/error-message';
import { getSession, subscribeToSession } from '@/core/api/token-record';
import { queryKeys } from '@/core/query/query-keys';
import { authService } from '@/core/session/auth-service';
import { useSession } from '@/core/session/useSession';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

import { Button } from './v1/Button';
import { Card } from './v1/Card';
import { ListRow } from './v1/ListRow';

/** How the app sees its own sign-in at this moment. */
export function SessionScreen() {
  const session = useSession();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <designV1.Text variant="label">Status</designV1.Text>
      <Card variant="flat">
        <ListRow title="Session status" caption={session.status} />
        <ListRow title="Signed in" caption={String(session.isSignedIn)} />
        <ListRow title="Onboarding step" caption={session.onboardingStep} />
        <ListRow title="Shell" caption={session.shell ?? '—'} />
        <ListRow title="Account type" caption={session.accountType ?? '—'} />
        <ListRow title="Seeker mode" caption={session.seekerMode ?? '—'} />
      </Card>
      <designV1.Text variant="label">Access token</designV1.Text>
      <TokenCard />
      <designV1.Banner message="Reopen this screen to see the token rotate. A refresh fires within 30s of expiry, or on the first 401." />
      <designV1.Text variant="label">Server-side sessions</designV1.Text>
      <ServerSessions isSignedIn={session.isSignedIn} />
      <View style={styles.actions}>
        <Button label="Refetch me" variant="secondary" onPress={() => void session.refetch()} />
        <Button label="Sign out" variant="ghost" onPress={() => void session.signOut()} />
      </View>
    </ScrollView>
  );
}

/** Tells that there are tokens, never what they are. */
function TokenCard() {
  const now = useNow();
  const record = useSyncExternalStore(subscribeToSession, getSession);
  if (!record) return <Note text="No session in memory." />;
  const left = record.accessTokenExpiresAt - now;
  return (
    <Card variant="flat">
      <ListRow title="Access token" caption={record.accessToken ? 'present' : 'missing'} />
      <ListRow title="Refresh token" caption={record.refreshToken ? 'present' : 'missing'} />
      <ListRow title="Expiry" caption={left > 0 ? `expires in ${Math.round(left / 1000)}s` : 'expired'} />
    </Card>
  );
}

function useNow() {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  return now;
}

function ServerSessions({ isSignedIn }: { isSignedIn: boolean }) {
  const t = useTranslate();
  const sessions = useQuery({
    queryKey: queryKeys.auth.sessions(),
    queryFn: ({ signal }) => authService.listSessions(signal),
    enabled: isSignedIn,
  });
  if (sessions.isError)
    return <designV1.Banner tone="error" message={getApiErrorMessage(sessions.error, t)} />;
  if (!sessions.data) return <Note text="Loading…" />;
  if (!sessions.data.length) return <Note text="No active sessions returned." />;
  return (
    <Card variant="flat">
      {sessions.data.map(({ id, userAgent, assuranceLevel, lastUsedAt }) => (
        <ListRow
          key={id}
          title={userAgent ?? id}
          caption={`${assuranceLevel} · last used ${lastUsedAt ?? 'never'}`}
        />
      ))}
    </Card>
  );
}

const Note = ({ text }: { text: string }) => (
  <Card variant="flat">
    <designV1.Text variant="bodySm" tone="subtle">
      {text}
    </designV1.Text>
  </Card>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: designV1.colors.background },
  content: { gap: 10, padding: 20, paddingBottom: 48 },
  actions: { gap: designV1.spacing.sm, marginTop: designV1.spacing.sm },
});
