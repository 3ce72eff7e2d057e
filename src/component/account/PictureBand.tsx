import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CircleTouchableIconView } from '@/component/ui/button/CircleTouchableIconView';
import { ColoredBorder, ColoredView } from '@/component/ui/container/containers';
import { AvatarPlaceholder, DeleteIcon, EditIcon } from '@/component/ui/icon/illustration/avatars';
import { TextContent, TextTitleBold } from '@/component/ui/text/texts';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, FontFamily, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { Picture } from '@/store/companyAvatar/types';

type PictureBandProps = {
  /**
   * Used as the image's address. Whether it is there also decides the button: with a picture it
   * deletes, without one it edits. To replace a picture the user therefore has to delete it first.
   */
  picture: Picture;
  /** On its way to the service, or being deleted there. */
  isChanging: boolean;
  /**
   * Shows the error text below the frame. It is independent of isChanging, so the parent has to
   * reset it when a new attempt begins.
   */
  hasFailed: boolean;
  /**
   * Called only while there is no picture.
   */
  onEdit: () => void;
  /**
   * Called straight from the tap; if the user is to confirm, the parent has to ask.
   */
  onDelete: () => void;
};

/**
 * While a change runs, the button is disabled and shows a spinner, but its label and test ID still
 * follow the picture.
 */
const PictureBand = ({
  picture,
  isChanging,
  hasFailed,
  onEdit,
  onDelete,
  children,
}: PictureBandProps & { children: ReactNode }) => (
  <ColoredView backgroundColor={ColorGroup.BACKGROUND} style={styles.band} testID="picture_band">
    <View style={styles.frame}>
      {children}
      <View style={styles.button}>
        <CircleTouchableIconView
          accessibilityLabel={t(picture ? T.general.delete : T.common.edit)}
          disabled={isChanging}
          onPress={picture ? onDelete : onEdit}
          testID={picture ? 'delete_picture' : 'edit_picture'}
        >
          {isChanging ? <ActivityIndicator size="small" /> : picture ? <DeleteIcon /> : <EditIcon />}
        </CircleTouchableIconView>
      </View>
    </View>
    {hasFailed && (
      <TextContent color={ColorGroup.ERROR_RED} style={styles.error} testID="picture_error">
        {t(T.common.myDocuments.error.invalidImageTypePopUpContent)}
      </TextContent>
    )}
  </ColoredView>
);

/** The user's own picture, in the round. */
export const ProfileAvatarContainer = (props: PictureBandProps) => (
  <PictureBand {...props}>
    {props.picture ? (
      <Image accessibilityLabel="userAvatar" source={{ uri: props.picture }} style={styles.round} />
    ) : (
      <AvatarPlaceholder />
    )}
  </PictureBand>
);

/** The logo of his company, whole. */
export const CompanyProfileAvatarContainer = (props: PictureBandProps) => (
  <PictureBand {...props}>
    <ColoredBorder
      backgroundColor={ColorGroup.BLACK_WHITE}
      borderColor={ColorGroup.BORDER_GRAY}
      style={styles.square}
    >
      {props.picture ? (
        <Image
          accessibilityLabel="companyAvatar"
          resizeMode="contain"
          source={{ uri: props.picture }}
          style={styles.filling}
        />
      ) : (
        <TextTitleBold color={ColorGroup.WHITE_GRAY} style={styles.placeholder}>
          {t(T.common.avatar.companyAvatarPlaceholderText)}
        </TextTitleBold>
      )}
    </ColoredBorder>
  </PictureBand>
);

/**
 * The button sticks out 5 beyond the frame's lower right corner. Clipping therefore belongs to the
 * square inside and not to the frame, which would cut the button off. The band has a minimum
 * height only, so that it can grow with the error text.
 */
const styles = StyleSheet.create({
  band: { minHeight: 210, width: '100%', alignItems: 'center', justifyContent: 'center' },
  frame: { width: ElementSize.ProfileAvatar, height: ElementSize.ProfileAvatar },
  button: { position: 'absolute', right: -5, bottom: -5 },
  round: {
    width: ElementSize.ProfileAvatar,
    height: ElementSize.ProfileAvatar,
    borderRadius: BorderRadius.ProfileAvatarRadius,
  },
  square: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: BorderRadius.CompanyAvatarRadius,
    overflow: 'hidden',
  },
  filling: { width: '100%', height: '100%' },
  placeholder: { width: 110, textAlign: 'center' },
  error: {
    fontFamily: FontFamily.Bold,
    textAlign: 'center',
    marginVertical: Spacing.InterSection,
    paddingHorizontal: Spacing.ScreenSide,
  },
});
