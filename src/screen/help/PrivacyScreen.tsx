import { ListDetailItem } from '@/component/ui/badge/ListDetailItem';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { T, t } from '@/i18n/t';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const entries = [
  { title: T.termsAndConditions.privacyPolicyTitle, route: NavigationRoutes.PrivacyPolicy },
  { title: T.deleteAccountScreen.deleteAccount, route: NavigationRoutes.DeleteAccount },
] as const;

export const PrivacyScreen = () => (
  <ScrollableScreenView>
    {entries.map(({ title, route }) => (
      <ListDetailItem
        key={route}
        onPress={() => NavigateUtil.navigator.push(route)}
        testID={`privacy_item_${t(title)}`}
        text={t(title)}
      />
    ))}
  </ScrollableScreenView>
);
