/*
 * Describes a load in two lines, the route and then the pickup date with the reference. Every part
 * of the load may be missing, and the lines are drawn all the same.
 */
import { StyleSheet, View } from 'react-native';
import { TextContentDetail, type ThemedTextProps } from '@/component/ui/text/texts';
import { FontFamily, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { formatDateDDDMMdd } from '@/util/date/format';
import { parseAPIDateWithoutTime } from '@/util/date/serverDates';
import type { ConversationLoad } from '@/util/domain/conversation';
import { stringifyLocation } from '@/util/location/text';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';

type TextProps = ThemedTextProps & { shouldBoldText?: boolean };

/**
 * The caller's style comes after the bold one, so it wins where both set the same property.
 */
const LoadPickupDetailsText = ({ shouldBoldText, style, ...rest }: TextProps) => (
  <TextContentDetail {...rest} style={[shouldBoldText && styles.bold, style]} />
);

type Props = { load?: ConversationLoad; shouldBoldText?: boolean };

/**
 * A missing place is passed on as undefined, so the wording for it is left to stringifyLocation.
 */
const nameOf = (place: ConversationLoad['originLocation']) => stringifyLocation(place?.address).locationName;

/** Which load a conversation is about. */
export const LoadPickupDetails = ({ load, shouldBoldText }: Props) => {
  // The API's value is parsed as a date without a time before it is formatted. No date gives the
  // placeholder.
  const pickup = load?.pickupDateTime
    ? formatDateDDDMMdd(parseAPIDateWithoutTime(load.pickupDateTime))
    : NO_INFORMATION_SYMBOL;
  // The reference is tested with ||, not ??, so an empty one gives the placeholder too.
  return (
    <View>
      <LoadPickupDetailsText shouldBoldText={shouldBoldText} testID="route">
        {`${nameOf(load?.originLocation)} ${t(T.general.to)} ${nameOf(load?.destinationLocation)}`}
      </LoadPickupDetailsText>
      <View style={styles.row}>
        <LoadPickupDetailsText numberOfLines={1} shouldBoldText={shouldBoldText} style={styles.pickup}>
          {`${t(T.common.load.Pickup)}: ${pickup}`}
        </LoadPickupDetailsText>
        <LoadPickupDetailsText shouldBoldText={shouldBoldText}>
          {`${t(T.common.load.Ref)}: ${load?.postReference || NO_INFORMATION_SYMBOL}`}
        </LoadPickupDetailsText>
      </View>
    </View>
  );
};

/**
 * The pickup text takes the spare width and pushes the reference to the right. If both do not fit,
 * the reference wraps onto the next line.
 */
const styles = StyleSheet.create({
  bold: { fontFamily: FontFamily.Bold },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.InterElementHorizontal },
  pickup: { flexGrow: 1 },
});
