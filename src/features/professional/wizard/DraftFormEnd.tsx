import { DistrictPicker } from '@/components/DistrictPicker';
import { FormErrorSummary } from '@/components/FormErrorSummary';
import { TitlePicker } from '@/components/TitlePicker';
import type { TitleOption } from '@/data/taxonomy/records';
import type { ErrorSummaryProps } from '@/design/base/ErrorSummary';
import { useTranslate } from '@/i18n/LocaleProvider';

import { titleIn, useProfessionalDraft } from './professional-draft';
import { WorkHistoryEditor } from './WorkHistoryEditor';

/** Which list a form has opened. */
export type Picking = 'title' | 'districts' | null;

interface DraftFormEndProps {
  titles: TitleOption[];
  picking: Picking;
  onClose: () => void;
  /** For a form that offers only the skills of the chosen title. */
  titleClearsSkills?: boolean;
  /** What keeps the profile back. */
  problems: ErrorSummaryProps;
}

/** What both forms have in common: the work history of a CV, what is missing, and the lists to choose from. */
export function DraftFormEnd({ titles, picking, onClose, titleClearsSkills, problems }: DraftFormEndProps) {
  const t = useTranslate();
  const { draft, update } = useProfessionalDraft();
  return (
    <>
      <WorkHistoryEditor
        experiences={draft.experiences}
        educations={draft.educations}
        onChangeExperiences={(experiences) => update({ experiences })}
        onChangeEducations={(educations) => update({ educations })}
      />
      <FormErrorSummary {...problems} />
      <TitlePicker
        visible={picking === 'title'}
        titles={titles}
        selected={titleIn(titles, draft)?.id ?? null}
        searchPlaceholder={t('proOnboarding.searchTitles')}
        onSelect={({ id, title }) => {
          update({ title, categoryId: id, ...(titleClearsSkills && { skillIds: [] }) });
          onClose();
        }}
        onClose={onClose}
      />
      <DistrictPicker
        visible={picking === 'districts'}
        selected={draft.districts}
        onChange={(districts) => update({ districts })}
        onClose={onClose}
      />
    </>
  );
}
