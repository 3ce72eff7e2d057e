import { HeaderOverflowMenu } from '@/component/ui/list/OverflowMenu';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { userLogout } from '@/store/appActions/signOut';

/** The way out of the steps that a new user must take. */
export const OverflowMenuSignOut = () => (
  <HeaderOverflowMenu
    colorRipple={ColorGroup.RIPPLE_GREEN}
    containerStyle={{ marginTop: 4 }}
    items={[{ name: t(T.moreScreen.signout.signout), onPress: userLogout }]}
    testID="overflow_menu_signout"
  />
);
