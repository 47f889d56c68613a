import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/design/Button';
import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';
import { ChangeListener } from '@/design/Touchable';
import { Sheet, type SheetHandle } from '@/design/v1/Sheet';

interface FilterSheetProps<Filters> {
  ref: Ref<SheetHandle>;
  title: string;
  caption?: string;
  snapPoints?: `${number}%`[];
  /** Without these two there is only the main button. */
  resetLabel?: string;
  /** What "reset" puts in the fields. */
  unfiltered?: Filters;
  applyLabel: string;
  /** What the list is filtered by. */
  value: Filters;
  /** The caller closes the sheet. */
  onApply: (filters: Filters) => void;
  /** The fields, and the pickers that they open. */
  children: (draft: Filters, change: (part: Partial<Filters>) => void) => ReactNode;
}

/** Changes nothing in the list before its main button is pressed. */
export function FilterSheet<Filters extends object>({
  ref,
  title,
  caption,
  snapPoints = ['78%'],
  resetLabel,
  applyLabel,
  value,
  unfiltered,
  onApply,
  children,
}: FilterSheetProps<Filters>) {
  const [applied, setApplied] = useState(value);
  const [draft, setDraft] = useState(value);
  if (applied !== value) {
    setApplied(value);
    setDraft(value);
  }
  return (
    <Sheet
      ref={ref}
      title={title}
      caption={caption}
      snapPoints={snapPoints}
      footer={
        <>
          {resetLabel && unfiltered && (
            <Button
              variant="soft"
              size="lg"
              label={resetLabel}
              onPress={() => setDraft(unfiltered)}
              style={styles.reset}
            />
          )}
          <Button size="lg" label={applyLabel} onPress={() => onApply(draft)} style={styles.apply} />
        </>
      }
    >
      {/* What was chosen outlasts a closing: a touch beside the sheet may close it. */}
      <ChangeListener value={undefined}>
        {children(draft, (part) => setDraft((now) => ({ ...now, ...part })))}
      </ChangeListener>
    </Sheet>
  );
}

/** A row of chips under a title. */
export const FilterSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text variant="titleSm">{title}</Text>
    <View style={styles.chips}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.sm, rowGap: 12 },
  // As wide as its words need, so that they take one line; the main button gets what is left.
  reset: { flexShrink: 1 },
  apply: { flexGrow: 1, flexShrink: 1 },
});
