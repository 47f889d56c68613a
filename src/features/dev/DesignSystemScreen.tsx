import { useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import * as designV1 from '@/design/v1';
import { KeyboardAwareScrollView } from '@/platform/keyboard';

import { Button } from './v1/Button';
import { CodeSection, FormSection, SwitcherSection } from './older/FormSections';
import {
  BannerSection,
  ButtonSection,
  CardSection,
  ChipSections,
  ProgressSection,
  StateSections,
  StatSection,
} from './older/PieceSections';
import { PricingChips, type PricingChoice } from './older/pricing-models';
import { Section } from './older/Section';
import { BrandSections, ColorSections, IconSection, TypographySection } from './older/TokenSections';
import { Input, Textarea } from './v1/Input';

/** Everything that the older kit draws with, on one page. */
export function DesignSystemScreen() {
  const [pricing, setPricing] = useState('Per hour');
  const [asks, setAsks] = useState(false);
  const sheetRef = useRef<designV1.SheetHandle>(null);
  const openSheet = () => sheetRef.current?.open();
  return (
    <>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        bottomOffset={designV1.spacing.lg}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <View style={styles.intro}>
          <designV1.Text variant="h1">Design system</designV1.Text>
          <designV1.Text variant="bodySm" tone="subtle">
            Mobile foundations lifted from the Norvelith codebase — one consistent language across
            professional, local-work and employer surfaces.
          </designV1.Text>
        </View>
        <BrandSections />
        <ColorSections />
        <TypographySection />
        <ButtonSection />
        <ChipSections pricing={pricing} setPricing={setPricing} />
        <CardSection />
        <FormSection pricing={pricing} openSheet={openSheet} />
        <CodeSection />
        <SwitcherSection />
        <ProgressSection />
        <StatSection />
        <BannerSection />
        <Section title="Overlays">
          <Button label="Open sheet" variant="secondary" onPress={openSheet} />
          <Button label="Open dialog" variant="secondary" onPress={() => setAsks(true)} />
        </Section>
        <StateSections />
        <IconSection />
      </KeyboardAwareScrollView>
      <ServiceSheet sheetRef={sheetRef} pricing={pricing} setPricing={setPricing} />
      <RemovalDialog visible={asks} onClose={() => setAsks(false)} />
    </>
  );
}

function ServiceSheet({
  sheetRef,
  ...choice
}: PricingChoice & { sheetRef: RefObject<designV1.SheetHandle | null> }) {
  const close = () => sheetRef.current?.close();
  return (
    <designV1.Sheet
      ref={sheetRef}
      title="Add a service"
      caption="Step 2 · Services & pricing"
      footer={
        <>
          <Button label="Cancel" variant="ghost" fullWidth={false} onPress={close} style={styles.cancel} />
          <Button label="Save service" onPress={close} style={styles.share} />
        </>
      }
    >
      <Input label="Service title" placeholder="Home rewiring & repairs" />
      <Textarea label="Description" placeholder="Fault-finding, socket & lighting installs…" />
      <PricingChips {...choice} />
    </designV1.Sheet>
  );
}

const RemovalDialog = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <designV1.Modal
    visible={visible}
    onClose={onClose}
    title="Remove this service?"
    caption="This removes the service from your public profile."
    footer={
      <>
        <Button label="Keep it" variant="ghost" size="md" onPress={onClose} style={styles.share} />
        <Button label="Remove" variant="accent" size="md" onPress={onClose} style={styles.share} />
      </>
    }
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: designV1.colors.background },
  content: { gap: designV1.spacing.xl, padding: 20, paddingBottom: 48 },
  intro: { gap: designV1.spacing.sm },
  cancel: { width: 110 },
  share: { flex: 1 },
});
