import { StyleSheet, View } from 'react-native';

import { answerTo, type Answers } from '@/data/applications/screening-answers';
import type { ScreeningQuestion } from '@/data/jobs/records';
import { Banner } from '@/design/Banner';
import { RadioRow } from '@/design/RadioRow';
import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { screeningWarning } from './screening-warning';

interface ScreeningQuizProps {
  questions: readonly ScreeningQuestion[];
  answers: Answers;
  onAnswer: (question: ScreeningQuestion, value: string) => void;
}

/** The employer's questions; each answer can be changed until the application is sent. */
export function ScreeningQuiz({ questions, answers, onAnswer }: ScreeningQuizProps) {
  const t = useTranslate();
  return (
    <View style={styles.quiz}>
      <View style={styles.heading}>
        <Text variant="title">{t('jobs.screening.title')}</Text>
        <Text variant="caption" tone="subtle">
          {t('jobs.screening.caption')}
        </Text>
      </View>
      <Banner tone="warning" message={screeningWarning(questions.length, t)} />
      {questions.map((item, index) => (
        <View
          key={index}
          accessibilityRole="radiogroup"
          accessibilityLabel={item.question}
          style={styles.question}
        >
          <Text variant="bodyStrong">{`${index + 1}. ${item.question}`}</Text>
          {item.options.map(({ value, label }) => (
            <RadioRow
              key={value}
              label={label}
              selected={answerTo(item, answers) === value}
              onPress={() => onAnswer(item, value)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  quiz: { gap: 18 },
  heading: { gap: 2 },
  question: { gap: spacing.sm },
});
