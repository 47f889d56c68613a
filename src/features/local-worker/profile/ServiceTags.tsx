import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chip } from '@/design/Chip';
import { Field } from '@/design/Field';
import { FilterChip } from '@/design/FilterChip';
import { Input } from '@/design/Input';
import { spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { withTag, type ServiceForm } from './service-form';

type Tags = Pick<ServiceForm, 'tags' | 'newTag'>;

/** The words that clients find a service by. */
export function ServiceTags({
  tags,
  newTag,
  onChange,
}: Tags & { onChange: (change: Partial<Tags>) => void }) {
  const t = useTranslate();
  const [isAdding, setAdding] = useState(false);
  const finish = () => {
    onChange({ tags: withTag(tags, newTag), newTag: '' });
    setAdding(false);
  };
  return (
    <Field label={t('onboarding.service.tags')} optional>
      <View style={styles.chips}>
        {tags.map((tag) => (
          <Chip
            key={tag}
            size="md"
            label={tag}
            onRemove={() => onChange({ tags: tags.filter((other) => other !== tag) })}
          />
        ))}
        {!isAdding && (
          <FilterChip
            dashed
            icon="add-circle-linear"
            label={t('onboarding.service.addTag')}
            onPress={() => setAdding(true)}
          />
        )}
      </View>
      {isAdding && (
        <Input
          variant="filled"
          autoFocus
          returnKeyType="done"
          label={t('onboarding.service.newTag')}
          placeholder={t('onboarding.service.tagPlaceholder')}
          value={newTag}
          onChangeText={(text) => onChange({ newTag: text })}
          onSubmitEditing={finish}
          onBlur={finish}
        />
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
});
