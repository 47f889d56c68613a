import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import * as designV1 from '@/design/v1';

import { Checkbox } from '../v1/Checkbox';
import { Input, Textarea } from '../v1/Input';
import { OtpInput } from '../v1/OtpInput';
import { Select } from '../v1/Select';
import { SegmentedControl, UnderlineTabs } from '../v1/tabs';
import { Section } from './Section';

export const FormSection = ({ pricing, openSheet }: { pricing: string; openSheet: () => void }) => (
  <Section title="Form controls">
    <Input label="Full name" placeholder="Jean-Paul Habimana" />
    <Input
      label="Phone number"
      prefix="+250"
      keyboardType="phone-pad"
      placeholder="788 123 456"
      hint="Choose from the trade list, or type your own"
      hintIcon="list-check-linear"
    />
    <Input label="Price" prefix="RWF" suffix="/ hour" error="Enter an amount to continue" />
    <Select label="Pricing model" value={pricing} onPress={openSheet} />
    <Select label="Service title" placeholder="Choose a service" onPress={openSheet} />
    <Textarea label="Short bio" optional placeholder="Licensed electrician with 8 years' experience…" />
    <ChoiceControls />
  </Section>
);

function ChoiceControls() {
  const [sharesArea, setSharesArea] = useState(false);
  const [available, setAvailable] = useState(true);
  const [serviceRadius, setServiceRadius] = useState(8);
  const [distance, setDistance] = useState(12);
  return (
    <>
      <Checkbox
        checked={sharesArea}
        onChange={setSharesArea}
        label="Share my service area"
        caption="We only use your area — never your exact home address"
      />
      <View style={styles.row}>
        <designV1.Text variant="bodyStrong" style={styles.fill}>
          Available for work
        </designV1.Text>
        <designV1.Switch value={available} onChange={setAvailable} accessibilityLabel="Available for work" />
      </View>
      <designV1.NumberStepper
        value={serviceRadius}
        onChange={setServiceRadius}
        suffix="km"
        accessibilityLabel="Service radius"
      />
      <View>
        <designV1.Text variant="micro" tone="subtle">
          {`Search distance · ${distance} km`}
        </designV1.Text>
        <designV1.Slider
          value={distance}
          onChange={setDistance}
          max={50}
          accessibilityLabel="Search distance"
        />
      </View>
    </>
  );
}

export function CodeSection() {
  const [code, setCode] = useState('250');
  return (
    <Section title="Verification code">
      <OtpInput value={code} onChange={setCode} autoFocus={false} />
    </Section>
  );
}

export function SwitcherSection() {
  const [lane, setLane] = useState<'local' | 'pro'>('local');
  const [tab, setTab] = useState<'applications' | 'bookings'>('applications');
  return (
    <Section title="Switchers">
      <SegmentedControl
        options={[
          { value: 'local', label: 'Local workers' },
          { value: 'pro', label: 'Professionals' },
        ]}
        value={lane}
        onChange={setLane}
      />
      <UnderlineTabs
        options={[
          { value: 'applications', label: 'Applications' },
          { value: 'bookings', label: 'Bookings' },
        ]}
        value={tab}
        onChange={setTab}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
});
