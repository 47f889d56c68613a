import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { EducationInput, ExperienceInput } from '@/data/professional-profile/records';
import { Button } from '@/design/Button';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

import { EntryCard } from './EntryCard';
import { isSubmittableEducation, isSubmittableExperience, rolePeriod, studyPeriod } from './history';
import { RoleForm } from './RoleForm';
import { SectionLabel } from './SectionLabel';
import { StudyForm } from './StudyForm';

interface WorkHistoryEditorProps {
  experiences: ExperienceInput[];
  educations: EducationInput[];
  /** Get the whole new list. */
  onChangeExperiences: (experiences: ExperienceInput[]) => void;
  onChangeEducations: (educations: EducationInput[]) => void;
}

/** An entry as it is being changed, with its place in its list. */
type Edit = { index: number } & (
  { kind: 'role'; entry: ExperienceInput } | { kind: 'study'; entry: EducationInput }
);

/** The roles and studies that were found in a CV, to be corrected or taken out. */
export function WorkHistoryEditor({
  experiences,
  educations,
  onChangeExperiences,
  onChangeEducations,
}: WorkHistoryEditorProps) {
  const t = useTranslate();
  const sheetRef = useRef<designV1.SheetHandle>(null);
  const [edit, setEdit] = useState<Edit | null>(null);
  const open = (next: Edit) => () => {
    setEdit(next);
    sheetRef.current?.open();
  };
  const save = () => {
    if (edit?.kind === 'role') onChangeExperiences(replaced(experiences, edit.index, edit.entry));
    if (edit?.kind === 'study') onChangeEducations(replaced(educations, edit.index, edit.entry));
    sheetRef.current?.close();
  };

  const isStudy = edit?.kind === 'study';
  return (
    <>
      {experiences.length > 0 && (
        <SectionLabel
          text={t('proOnboarding.history.work')}
          meta={t('proOnboarding.cv.roles', { count: experiences.length })}
        />
      )}
      {experiences.map((entry, index) => (
        <EntryCard
          key={keyOf(entry)}
          title={entry.title || t('proOnboarding.history.untitledRole')}
          caption={`${entry.company} · ${rolePeriod(entry, t)}`}
          problem={isSubmittableExperience(entry) ? undefined : t('proOnboarding.history.roleProblem')}
          monogram={entry.company}
          index={index}
          onEdit={open({ kind: 'role', index, entry })}
          onRemove={() => onChangeExperiences(without(experiences, index))}
        />
      ))}
      {educations.length > 0 && (
        <SectionLabel text={t('proOnboarding.history.education')} meta={String(educations.length)} />
      )}
      {educations.map((entry, index) => (
        <EntryCard
          key={keyOf(entry)}
          title={
            [entry.degree, entry.field].filter(Boolean).join(', ') || t('proOnboarding.history.untitledStudy')
          }
          caption={`${entry.school} · ${studyPeriod(entry, t)}`}
          problem={isSubmittableEducation(entry) ? undefined : t('proOnboarding.history.studyProblem')}
          monogram={entry.school}
          index={index + 1}
          onEdit={open({ kind: 'study', index, entry })}
          onRemove={() => onChangeEducations(without(educations, index))}
        />
      ))}
      <designV1.Sheet
        ref={sheetRef}
        snapPoints={['70%']}
        title={t(isStudy ? 'proOnboarding.history.editStudy' : 'proOnboarding.history.editRole')}
        footer={
          <Button
            label={t(isStudy ? 'proOnboarding.history.saveStudy' : 'proOnboarding.history.saveRole')}
            onPress={save}
            style={styles.save}
          />
        }
        onClose={() => setEdit(null)}
      >
        {edit?.kind === 'role' && (
          <RoleForm value={edit.entry} onChange={(entry) => setEdit({ ...edit, entry })} />
        )}
        {edit?.kind === 'study' && (
          <StudyForm value={edit.entry} onChange={(entry) => setEdit({ ...edit, entry })} />
        )}
      </designV1.Sheet>
    </>
  );
}

const replaced = <Entry,>(entries: Entry[], place: number, entry: Entry) =>
  entries.map((other, index) => (index === place ? entry : other));

const without = <Entry,>(entries: Entry[], place: number) => entries.filter((_, index) => index !== place);

/** Entries of a CV have no id. Each keeps its key, or the next one would count as the one that was removed. */
function keyOf(entry: object): number {
  const key = keys.get(entry) ?? ++lastKey;
  keys.set(entry, key);
  return key;
}
const keys = new WeakMap<object, number>();
let lastKey = 0;

const styles = StyleSheet.create({ save: { flex: 1 } });
