import { Fragment, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LoadingRegion } from '@/design/LoadingRegion';
import { colors, controlHeight, radius, spacing, tints } from '@/design/tokens';

import {
  A,
  B,
  Bar,
  Card,
  Circle,
  FeatureCard,
  Lines,
  Pill,
  PreferenceRows,
  Row,
  RuledFooter,
  Split,
  times,
} from './skeleton-parts';

// What stands in a screen while a list or block loads, in the shape of what will take its place.

interface PlaceholderProps {
  /** What assistive technology reads; "Loading…" when absent. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}
interface ListProps extends PlaceholderProps {
  count?: number;
}
/** With `lead` the first of the cards is the big one. */
type LedListProps = ListProps & { lead?: boolean };
type HeadedListProps = ListProps & { heading?: boolean };

export const JobCardSkeleton = ({ count = 3, lead, ...list }: LedListProps) => (
  <List {...list} before={lead && <FeatureCard />} count={lead ? count - 1 : count} row={jobCard} />
);
const jobCard = (i: number) => (
  <Card style={styles.largeCard}>
    <Row>
      <Circle size={50} />
      <Lines widths={[A(i), B(i)]} height={14} gap={7} />
    </Row>
    <Row top={14} style={styles.pills}>
      <Pill w={78} />
      <Pill w={64} />
    </Row>
    <Bar w={132} h={14} style={{ marginTop: 10 }} />
  </Card>
);

export const LocalJobCardSkeleton = ({ count = 3, lead, ...list }: LedListProps) => (
  <List {...list} before={lead && <FeatureCard />} count={lead ? count - 1 : count} row={localJobCard} />
);
const localJobCard = (i: number) => (
  <Card>
    <Bar w={A(i)} h={15} style={{ marginTop: 3 }} />
    <Bar w="40%" h={11} style={{ marginTop: 10 }} />
    <Row top={12} style={{ minHeight: 17 }}>
      <Circle size={14} />
      <Bar w="32%" h={11} />
    </Row>
    <RuledFooter>
      <Bar w={92} h={15} />
      <Bar w={52} h={10} />
    </RuledFooter>
  </Card>
);

interface CompactProps extends HeadedListProps {
  lead?: 'circle' | 'square';
}
export const CompactRowSkeleton = ({ count = 2, lead = 'circle', heading, ...list }: CompactProps) => (
  <List
    {...list}
    count={count}
    before={heading && <Bar w="42%" h={16} style={styles.heading} />}
    row={(i) => (
      <Card style={styles.compactCard}>
        <Row>
          {lead === 'circle' ? <Circle size={46} /> : <Bar w={40} h={40} r={11} />}
          <Lines widths={[A(i), B(i), B(i + 1)]} height={13} gap={9} />
          <Bar w={40} h={22} r={8} />
        </Row>
      </Card>
    )}
  />
);

export const NotificationRowSkeleton = ({ count = 5, ...list }: ListProps) => (
  <List {...list} count={count} container={null} row={notificationRow} />
);
const notificationRow = (i: number) => (
  <>
    {i > 0 && <View style={styles.notificationRule} />}
    <Row style={styles.notification}>
      <Bar w={44} h={44} r={14} />
      <View style={styles.column}>
        <Split>
          <Bar w={A(i)} h={13} style={styles.shrinking} />
          <Bar w={32} h={10} />
        </Split>
        <Lines widths={['92%', B(i)]} gap={8} style={{ marginTop: 8 }} />
      </View>
    </Row>
  </>
);

export const ConversationRowSkeleton = ({ count = 5, ...list }: ListProps) => (
  <List {...list} count={count} container={styles.conversations} row={conversationRow} />
);
const conversationRow = (i: number) => (
  <Card style={[styles.compactCard, styles.largeCard]}>
    <Row>
      <Circle size={48} />
      <View style={styles.column}>
        <Split>
          <Bar w={B(i)} h={13} style={styles.shrinking} />
          <Bar w={34} h={10} />
        </Split>
        <Bar w={A(i + 1)} h={11} style={{ marginTop: 6 }} />
        <Pill w={B(i + 1)} h={25} style={{ marginTop: 6 }} />
      </View>
    </Row>
  </Card>
);

export const ChatSkeleton = ({ label, style }: PlaceholderProps) => (
  <LoadingRegion label={label} style={[styles.chat, style]}>
    {CHAT_BUBBLES.map(([side, width, height], index) => (
      <Bar key={index} w={width} h={height} r={radius.cardLg} style={styles[side]} />
    ))}
  </LoadingRegion>
);
const CHAT_BUBBLES = [
  ['incoming', '62%', 44],
  ['incoming', '46%', 44],
  ['outgoing', '58%', 64],
  ['incoming', '70%', 64],
  ['outgoing', '40%', 44],
] as const;

export const ApplicationCardSkeleton = ({ count = 4, ...list }: ListProps) => (
  <List {...list} count={count} row={applicationCard} />
);
const applicationCard = (i: number) => (
  <Card>
    <Row>
      <Circle size={46} />
      <Lines widths={[A(i), B(i)]} height={13} gap={6} />
      <Pill w={72} h={24} />
    </Row>
  </Card>
);

export const ActivityCardSkeleton = ({ count = 4, ...list }: ListProps) => (
  <List {...list} count={count} row={activityCard} />
);
const activityCard = (i: number) => (
  <Card>
    <Split style={styles.top}>
      <Lines widths={[A(i), B(i), A(i + 1)]} height={13} gap={10} />
      <Pill w={72} h={24} />
    </Split>
    <RuledFooter>
      <Bar w="46%" h={11} />
      <Bar w={56} h={11} />
    </RuledFooter>
  </Card>
);

export const PreferenceListSkeleton = ({ count = 4, label, style }: ListProps) => (
  <LoadingRegion label={label} style={[styles.list, style]}>
    <PreferenceRows count={1} />
    <Bar w="30%" h={12} style={{ marginLeft: 4, marginTop: 8 }} />
    <PreferenceRows count={count} />
  </LoadingRegion>
);

export const TalentCardSkeleton = ({ count = 4, ...list }: ListProps) => (
  <List {...list} count={count} row={talentCard} />
);
const talentCard = (i: number) => (
  <Card>
    <Row>
      <Circle size={54} />
      <Lines widths={[B(i), A(i), '34%']} height={13} gap={10} />
    </Row>
    <RuledFooter>
      <Bar w={96} h={15} />
      <Bar w={72} h={12} />
    </RuledFooter>
  </Card>
);

export const PostedJobRowSkeleton = ({ count = 3, heading, ...list }: HeadedListProps) => (
  <List
    {...list}
    count={count}
    before={heading && <Bar w="38%" h={16} style={styles.heading} />}
    row={postedJobRow}
  />
);
const postedJobRow = (i: number) => (
  <Card>
    <Split style={styles.top}>
      <Lines widths={[A(i), B(i + 1), B(i)]} height={13} gap={10} />
      <Pill w={72} h={24} />
    </Split>
    <RuledFooter>
      <Row style={styles.pills}>
        <Bar w={44} h={11} />
        <Bar w={74} h={11} />
      </Row>
      <Bar w={70} h={14} />
    </RuledFooter>
  </Card>
);

export const BookingRowSkeleton = ({ count = 3, ...list }: ListProps) => (
  <List {...list} count={count} row={(i) => personCard(i, 40, [88, 15], [80, 12])} />
);
export const ApplicantRowSkeleton = ({ count = 2, ...list }: ListProps) => (
  <List {...list} count={count} row={(i) => personCard(i, 44, [84, 11], [64, 14])} />
);
type Size = [width: number, height: number];
const personCard = (i: number, photo: number, [leftW, leftH]: Size, [rightW, rightH]: Size) => (
  <Card>
    <Row>
      <Circle size={photo} />
      <Lines widths={[B(i), A(i)]} gap={6} />
      <Pill w={72} h={24} />
    </Row>
    <RuledFooter>
      <Bar w={leftW} h={leftH} />
      <Bar w={rightW} h={rightH} />
    </RuledFooter>
  </Card>
);

export const PeopleMosaicSkeleton = ({ label }: { label?: string }) => (
  <LoadingRegion label={label} style={styles.mosaic}>
    {times(3, (column) => (
      <View key={column} style={styles.mosaicColumn}>
        {times(4, (tile) => (
          <Bar key={tile} h={MOSAIC_HEIGHTS[(tile + column) % 4]!} r={radius.xl} style={styles.mosaicTile} />
        ))}
      </View>
    ))}
  </LoadingRegion>
);
const MOSAIC_HEIGHTS = [184, 160, 212, 172];

interface FormProps extends PlaceholderProps {
  fields?: readonly ('input' | 'area')[];
}
export const FormSkeleton = ({ fields = ['input', 'input', 'area', 'input'], label, style }: FormProps) => (
  <LoadingRegion label={label} style={[styles.form, style]}>
    {fields.map((field, i) => (
      <View key={i} style={styles.field}>
        <Bar w={B(i)} h={11} />
        <Bar h={field === 'area' ? 112 : controlHeight.xl} r={radius.lg} />
      </View>
    ))}
  </LoadingRegion>
);

export const CtaSkeleton = () => <Pill h={controlHeight.cta} />;

interface ListOfRowsProps extends ListProps {
  before?: ReactNode;
  row: (index: number) => ReactElement;
  container?: StyleProp<ViewStyle>;
}

const List = ({ count = 0, label, style, before, row, container = styles.list }: ListOfRowsProps) => (
  <LoadingRegion label={label} style={[container, style]}>
    {before}
    {times(count, (index) => (
      <Fragment key={index}>{row(index)}</Fragment>
    ))}
  </LoadingRegion>
);

const styles = StyleSheet.create({
  list: { gap: spacing.sm + 3 },
  heading: { marginTop: 5 },
  top: { alignItems: 'flex-start' },
  pills: { gap: 8 },
  column: { flexGrow: 1, flexShrink: 1, gap: 6 },
  shrinking: { flexShrink: 1 },

  largeCard: { borderRadius: radius.cardLg },
  compactCard: { padding: 14, borderColor: colors.border },

  notification: { alignItems: 'flex-start', gap: 13, paddingHorizontal: 20, paddingVertical: 14 },
  notificationRule: { height: 1, marginLeft: 77, backgroundColor: colors.borderSoft },
  conversations: { gap: 10, paddingHorizontal: 16, paddingTop: 6 },

  chat: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 14,
    paddingBottom: 8,
  },
  incoming: { alignSelf: 'flex-start', borderBottomLeftRadius: 6 },
  outgoing: { alignSelf: 'flex-end', borderBottomRightRadius: 6 },

  mosaic: { flex: 1, flexDirection: 'row', gap: 10, overflow: 'hidden', paddingHorizontal: 16 },
  mosaicColumn: { flex: 1, gap: 10 },
  mosaicTile: { backgroundColor: tints.ink08 },

  form: { gap: 20 },
  field: { gap: 11, paddingTop: 5 },
});
