/*
 * Offers a bid on a load, as a button or as a link, if the load allows it. A press needs the
 * user's company: once that is known a dialog opens at once, otherwise the press is remembered
 * while the company loads. The effect then finishes the press, with a dialog on success and a
 * toast on failure. A company with a DOT number leads to the bid form, one without it to the
 * question for the number.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '@/component/ui/button/Button';
import { useDispatch } from '@/component/ui/hooks/store';
import { BidIcon } from '@/component/ui/icon/money';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { T, t } from '@/i18n/t';
import { getCompanyInfo } from '@/store/company/actions';
import { displayToast } from '@/store/toast/actions';
import { getIsBidAllowed } from '@/util/bids/parade';
import type { Load } from '@/util/domain/load';
import { showParadeBidDialog } from './ParadeBidDialog';
import { showDotNumberDialog } from './ParadeDOTUpdatedDialog';
import { useOwnCompany } from './useOwnCompany';

type Props = {
  load: Load;
  /** As a word among others instead of a button. */
  link?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Opens the form once it is known who bids. */
const useBidding = (load: Load) => {
  const dispatch = useDispatch();
  const { company, isLoadingCompany, didRetrieveCompanyDetailsSuccessfully } = useOwnCompany();
  const [isWaiting, setWaiting] = useState(false);
  // A load that succeeded without finding a company counts as known as well; the press then goes
  // on to the question for the DOT number.
  const isKnown = company !== undefined || didRetrieveCompanyDetailsSuccessfully === true;

  const open = () => dispatch(company?.usdotNumber ? showParadeBidDialog(load) : showDotNumberDialog(load));
  useEffect(() => {
    // Runs when the waiting begins and when the loading flag changes, but acts only once there is
    // a waiting press and no loading.
    if (!isWaiting || isLoadingCompany) return;
    // Reset before acting, so one press has one outcome even if the company is loaded again later.
    setWaiting(false);
    if (isKnown) open();
    else dispatch(displayToast(t(T.general.genericErrorPage.title), Date.now()));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only the end of the loading is news
  }, [isWaiting, isLoadingCompany]);

  const press = () => {
    if (isKnown) {
      open();
      return;
    }
    // A request already running is not repeated; the press just waits for it. The request goes out
    // before the waiting is set, because the effect reads a lowered loading flag during waiting as
    // the end of the loading.
    if (!isLoadingCompany) dispatch(getCompanyInfo());
    setWaiting(true);
  };
  return { press, isWaiting };
};

/**
 * Separate from ParadeBidButton so that these hooks run only for loads that allow a bid.
 */
const Control = ({ load, link, containerStyle }: Props) => {
  const { press, isWaiting } = useBidding(load);
  // A quote changes the title but does not disable the control: a further press opens the dialog
  // again.
  const title = t(load.parade?.quote ? T.common.parade.bidSent : T.common.load.Bid);
  const common = { accessibilityLabel: t(T.common.parade.bid), onPress: press };
  return link ? (
    <TappableTextContent {...common} disabled={isWaiting} isLine testID="parade_bid_link">
      {title}
    </TappableTextContent>
  ) : (
    <Button
      {...common}
      buttonStyle={styles.content}
      containerStyle={[styles.button, containerStyle]}
      iconStyle={styles.icon}
      icon={({ stroke }) => <BidIcon height={20} stroke={stroke} width={20} />}
      isLoading={isWaiting}
      testID="parade_bid_button"
      textStyle={styles.title}
      title={title}
    />
  );
};

/** For loads whose poster asks for one price and answers by phone or e-mail. */
export const ParadeBidButton = (props: Props) =>
  getIsBidAllowed(props.load.parade) ? <Control {...props} /> : null;

const styles = StyleSheet.create({
  button: { flex: 1, width: 'auto' },
  content: { flex: 1 },
  icon: { marginRight: 0 },
  title: { marginHorizontal: 8 },
});
