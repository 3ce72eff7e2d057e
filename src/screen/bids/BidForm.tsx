/*
 * Takes one price and hands it on when the user submits. The amount belongs to the parent: it
 * comes in as a prop, and each edit goes back through onChange. The form itself remembers only
 * whether the field was touched, and keeps a reference to it for showing what is wrong.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BidInput, type BidInputState } from '@/component/bids/BidInput';
import { BidsLoadInfo } from '@/component/bids/BidsLoadInfo';
import type { ValidatedInputRef } from '@/component/ui/input/ValidatedTextInput';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { BidLoadInfo } from '@/util/bids/bid';

type Props = {
  amount: BidInputState;
  onChange: (amount: BidInputState) => void;
  /**
   * Gets the text as the field holds it, not a number, and only if it is non-empty and valid.
   */
  onSubmit: (text: string) => void;
  /**
   * Locks both the field and the button, so a price cannot be edited or sent again meanwhile.
   */
  isPosting: boolean;
  previousBidValue?: number;
  /** What the price is for. */
  loadInfo?: BidLoadInfo;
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
  loadInfo,
  banner,
  children,
  testID,
}: Props) => {
  // Lets the button start the validation, which an untouched field ignores.
  const field = useRef<ValidatedInputRef>(null);
  // A counteroffer begins with the price that it is to differ from: nobody has done anything wrong yet.
  const [isTouched, setTouched] = useState(false);
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.general.submit),
        accessibilityLabel: t(T.general.submit),
        isLoading: isPosting,
        disabled: isPosting,
        onPress: () => {
          // A bad price does not disable the button. Pressing it makes the field validate itself,
          // so the user learns why nothing was sent. The first check also catches an empty value.
          if (amount.value && amount.isValid) onSubmit(amount.value);
          else field.current?.performValidation();
        },
        testID: 'submit_bid',
      }}
      testID={testID}
    >
      {banner}
      <View style={styles.form}>
        {loadInfo && <BidsLoadInfo loadInfo={loadInfo} shouldBoldText />}
        {children}
        <BidInput
          changeParameterState={changed => {
            // Never set back: after the first edit the field is validated for as long as the form
            // is mounted.
            setTouched(true);
            onChange(changed);
          }}
          disabled={isPosting}
          ignoreValidation={!isTouched}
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

/**
 * The padding sits on this inner view and not on the scrolling one, which leaves the banner
 * outside it.
 */
const styles = StyleSheet.create({
  form: { padding: Spacing.ScreenSide, gap: Spacing.InterElementVertical },
});
