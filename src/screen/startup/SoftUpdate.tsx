/*
 * Draws the update offer shared by the modal and the wizard. It does no navigation itself: the
 * later button calls onLeave directly, and the update button goes through useOpenUpdate, which
 * gets the same callback.
 */
import { StyleSheet } from 'react-native';
import { Button, OutlinedButton } from '@/component/ui/button/Button';
import { useSelector } from '@/component/ui/hooks/store';
import { UpdateAvailableIllustration } from '@/component/ui/icon/illustration/messages';
import { FullScreenBase } from '@/component/ui/message/FullScreenBase';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { useOpenUpdate } from './useOpenUpdate';

const { checkVersion } = T.general;

/** Offers a newer version of the app. `onLeave` leads back to where the user was. */
export const SoftUpdate = ({ onLeave }: { onLeave: () => void }) => {
  // Without a link there is nothing to open, so the update button is left out and only the later
  // button remains.
  const updateLink = useSelector(({ status }) => status.updateLink);
  // Returns a function that takes the link and gives back the press handler; calling it while
  // rendering, as below, therefore only prepares the handler.
  const openUpdate = useOpenUpdate(onLeave);
  const update = t(checkVersion.updateNowButton);
  const later = t(checkVersion.laterButton);
  // The buttons are passed as an array, which is why they carry keys. Its first entry is a falsy
  // value when there is no link.
  return (
    <FullScreenBase
      buttons={[
        updateLink && (
          <Button
            accessibilityLabel={update}
            containerStyle={styles.update}
            key="update"
            onPress={openUpdate(updateLink)}
            testID="update"
            title={update}
          />
        ),
        <OutlinedButton
          accessibilityLabel={later}
          containerStyle={styles.later}
          key="later"
          onPress={onLeave}
          testID="later"
          title={later}
        />,
      ]}
      image={<UpdateAvailableIllustration />}
      subtitle={t(checkVersion.softUpdate.content)}
      title={t(checkVersion.softUpdate.title)}
    />
  );
};

const styles = StyleSheet.create({
  update: { width: '100%', marginTop: Spacing.DoubleInterSection },
  later: { width: '100%', marginTop: Spacing.InterSection },
});
