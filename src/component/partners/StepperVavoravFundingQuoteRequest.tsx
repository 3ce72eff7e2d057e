/*
 * Draws one funding row: a heading with an info button, then the detail text beside the action and
 * the date of the last request. It keeps no state and reads no store; what it shows and what its
 * two buttons do come in through the props.
 */
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '@/component/ui/button/InfoButton';
import { DollarIcon } from '@/component/ui/icon/money';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { LeftColumn, RightColumn, StepContentRow } from '@/component/ui/layout/stepContents';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { TextBody, TextContentDetailBold } from '@/component/ui/text/texts';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { formatDateDotSeparated } from '@/util/date/format';

/**
 * The parent decides what a press means, so the same row can send, retry or open a promotion with
 * nothing changed here but `actionTitle`.
 */
type Props = {
  /**
   * Also added to the labels of both buttons, so a screen reader can tell rows apart: an action
   * "Send request" with the title "Fuel advance" is read as "Send request: Fuel advance".
   */
  title: string;
  detail: string;
  /**
   * While true, a spinner stands in place of the action, so it can't be pressed a second time. The
   * date below stays visible.
   */
  isLoading: boolean;
  /**
   * Blocks the action alone; the info button can still be pressed.
   */
  isDisabled: boolean;
  /** Of the load's last request. */
  lastSeenDate?: string;
  /** "Send request" when left out. */
  actionTitle?: string;
  onSendRequest: () => void;
  onInformationPress: () => void;
  /**
   * Set on the outermost view. The ids inside are the same in both rows, so a test has to look for
   * them within this one.
   */
  testID: string;
};

/** A load's way to money, as a row of its progress. */
export const StepperVavoravFundingQuoteRequest = ({
  title,
  detail,
  isLoading,
  isDisabled,
  lastSeenDate,
  actionTitle = t(T.loadDetails.loadStatusScreen.sendRequest),
  onSendRequest,
  onInformationPress,
  testID,
}: Props) => (
  <View testID={testID}>
    <View style={styles.heading}>
      <SvgWrapper height={17} stroke={ColorGroup.MAIN_GREEN} Svg={DollarIcon} width={17} />
      <TextContentDetailBold>{title}</TextContentDetailBold>
      <InfoButton
        accessibilityLabel={`${t(T.loadGeneric.moreInfo)}: ${title}`}
        onPress={onInformationPress}
        testID="request_info"
      />
    </View>
    <StepContentRow>
      <LeftColumn>
        <TextBody color={ColorGroup.SUBTEXT_GRAY}>{detail}</TextBody>
      </LeftColumn>
      <RightColumn>
        {isLoading ? (
          <View style={styles.loading}>
            <ActivityIndicator size="small" testID="loading" />
          </View>
        ) : (
          <TappableTextContent
            accessibilityLabel={`${actionTitle}: ${title}`}
            disabled={isDisabled}
            onPress={onSendRequest}
            testID="send_request"
          >
            {actionTitle}
          </TappableTextContent>
        )}
        {lastSeenDate ? (
          <TextBody color={ColorGroup.SUBTEXT_GRAY} testID="last_request">
            {`Sent: ${formatDateDotSeparated(lastSeenDate)}`}
          </TextBody>
        ) : null}
      </RightColumn>
    </StepContentRow>
  </View>
);

/**
 * The spinner's box is given the height of a button and centres the spinner in it, so its size
 * does not depend on the small indicator.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontalSmall },
  loading: { height: ElementSize.ButtonHeight, justifyContent: 'center' },
});
