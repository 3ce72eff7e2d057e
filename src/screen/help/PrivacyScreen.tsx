/*
 * Lists the privacy topics from a fixed table, and a tap pushes the screen of the row.
 */
import { ListDetailItem } from '@/component/ui/badge/ListDetailItem';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * The route is the React key and has to be unique. The test ID is built from the translated title,
 * so it changes with the wording and the language.
 */
const entries = [
  { title: T.termsAndConditions.privacyPolicyTitle, route: NavigationRoutes.PrivacyPolicy },
  { title: T.deleteAccountScreen.deleteAccount, route: NavigationRoutes.DeleteAccount },
] as const;

export const PrivacyScreen = () => {
  const navigation = useNavigation();
  return (
    <ScrollableScreenView>
      {entries.map(({ title, route }) => (
        <ListDetailItem
          key={route}
          onPress={() => navigatePush(navigation, route)}
          testID={`privacy_item_${t(title)}`}
          text={t(title)}
        />
      ))}
    </ScrollableScreenView>
  );
};
