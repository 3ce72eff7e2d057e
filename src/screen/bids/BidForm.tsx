import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BidInput, type BidInputState } from '@/component/bids/BidInput';
import type { ValidatedInputRef } from '@/component/ui/input/ValidatedTextInput';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

type Props = {
  amount: BidInputState;
  onChange: (amount: BidInputState) => void;
  onSubmit: (text: string) => void;
  isPosting: boolean;
  previousBidValue?: number;
  /** Above the texts, from edge to edge. */
  banner?: ReactNode;
  children: ReactNode;
  testID: string;
};

/** One price and the button that sends it. */
export const BidForm = ({
  amount,
  onChange,
  onSubmit,
  isPosting,
  previousBidValue,
  banner,
  children,
  testID,
}: Props) => {
  const field = useRef<ValidatedInputRef>(null);
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.general.submit),
        accessibilityLabel: t(T.general.submit),
        isLoading: isPosting,
        disabled: isPosting,
        onPress: () => {
          if (amount.value && amount.isValid) onSubmit(amount.value);
          else field.current?.performValidation();
        },
        testID: 'submit_bid',
      }}
      testID={testID}
    >
      {banner}
      <View style={styles.form}>
        {children}
        <BidInput
          changeParameterState={onChange}
          disabled={isPosting}
          isInteractiveBid
          isRequired
          label={t(T.common.parade.placeBid.flatRate)}
          previousBidValue={previousBidValue}
          ref={field}
          testID="bid_amount"
          value={amount.value}
        />
      </View>
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({
  form: { padding: Spacing.ScreenSide, gap: Spacing.InterElementVertical },
});
