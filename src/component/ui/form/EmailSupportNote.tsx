/*
 * Shows a sentence followed by a phone number that starts a call when tapped. `callNumber` runs
 * during render, and what it returns serves as the press handler. The number to dial and the
 * number on display are two separate constants, so they have to be changed together.
 */
import { StyleSheet, View } from 'react-native';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontSize, Spacing } from '@/component/ui/theme/tokens';
import { callNumber } from '@/store/appActions/callNumber';
import { GENERAL_CONTACT_PHONE_NUMBER, GENERAL_CONTACT_PHONE_NUMBER_FORMATTED } from '@/util/domain/links';

/** An e-mail address is changed by the support, not in the app. */
export const EmailSupportNote = () => (
  <View style={styles.note} testID="input_disable_email_temporary">
    <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} testID="input_disable_email_temporary_text">
      {'To update your email address call '}
    </TextContentDetail>
    <TappableTextContent
      onPress={callNumber('Profile_email', { number: GENERAL_CONTACT_PHONE_NUMBER })}
      style={styles.phone}
      testID="input_disable_email_temporary_phone"
    >
      {GENERAL_CONTACT_PHONE_NUMBER_FORMATTED}
    </TappableTextContent>
  </View>
);

/**
 * Sentence and number are separate elements in a wrapping row, so on a narrow screen the number
 * can move to the next line.
 */
const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: Spacing.InterElementVertical,
    marginLeft: 10,
  },
  phone: { fontSize: FontSize.ContentDetail, lineHeight: 21 },
});
