/*
 * Draws a question with radio options and a submit button, holding no state of its own. A tap goes
 * up through onChoose, the parent returns it as choice, and submitting hands that choice to
 * onSubmit.
 */
import { StyleSheet } from 'react-native';
import { RadioList } from '@/component/ui/selection/selectLists';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t, type TextKey } from '@/i18n/t';
import { VerificationPointsSubmissionLayout } from './layouts';

type Props = {
  title: string;
  content: string;
  /**
   * The value also serves as the list key and is compared with choice to mark the selection, so
   * values must be unique within one question.
   */
  options: readonly (readonly [value: string, label: TextKey])[];
  choice?: string;
  onChoose: (value: string) => void;
  onSubmit: (value: string) => void;
  isSending: boolean;
  testID: string;
};

/** A question with one answer of several. */
export const ChoiceTask = ({
  title,
  content,
  options,
  choice,
  onChoose,
  onSubmit,
  isSending,
  testID,
}: Props) => {
  const submit = t(T.common.submit);
  return (
    <VerificationPointsSubmissionLayout
      containerProps={{
        buttonProps: {
          title: submit,
          accessibilityLabel: submit,
          disabled: !choice || isSending,
          isLoading: isSending,
          // The check narrows choice from possibly undefined to a string for onSubmit. It also
          // means that an option with an empty value could never be submitted.
          onPress: () => choice && onSubmit(choice),
          testID: 'submit_button',
        },
        testID,
      }}
      content={content}
      title={title}
    >
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.select}>
        {t(T.common.select)}
      </TextContentDetail>
      <RadioList
        isTextOnTheRight
        onSelectionChange={onChoose}
        options={options.map(([value, label]) => ({ key: value, value, displayValue: t(label) }))}
        selectedKey={choice}
      />
    </VerificationPointsSubmissionLayout>
  );
};

const styles = StyleSheet.create({ select: { marginBottom: Spacing.InterElementVertical } });
