import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { createCompaniesListNavigationParams } from '@/component/companies/params';
import { ColoredBorder } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { t } from '@/i18n/t';
import {
  fetchBlockedBrokersCount,
  fetchFavoriteBrokersCount,
  fetchOnboardedBrokersCount,
} from '@/store/companies/actions';
import { allFilters } from '@/store/companies/lists';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { textsOfFilter } from './texts';

type RowProps = { title: string; totalCount?: number; onPress: () => void; testID: string };

const CompaniesListItem = ({ title, totalCount, onPress, testID }: RowProps) => {
  const count = totalCount ?? NO_INFORMATION_SYMBOL;
  return (
    <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.border}>
      <Touchable
        accessibilityLabel={`${title} ${count}`}
        backgroundColor={ColorGroup.BLACK_WHITE}
        onPress={onPress}
        testID={testID}
      >
        <View style={styles.row}>
          <TextContent style={styles.title}>{title}</TextContent>
          <TextContentBold color={ColorGroup.MAIN_ORANGE} testID={`${testID}_count`}>
            {count}
          </TextContentBold>
          <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RightCaretIcon} />
        </View>
      </Touchable>
    </ColoredBorder>
  );
};

/** The companies that the user has tagged, by tag. */
export const CompaniesScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const counts = useSelector(state => state.brokers.counts);

  useEffect(() => {
    dispatch(fetchOnboardedBrokersCount());
    dispatch(fetchBlockedBrokersCount());
    dispatch(fetchFavoriteBrokersCount());
  }, [dispatch]);

  return (
    <ScrollableScreenView testID="companies">
      {allFilters.map(filter => (
        <CompaniesListItem
          key={filter}
          onPress={() =>
            navigatePush(
              navigation,
              NavigationRoutes.CompaniesList,
              createCompaniesListNavigationParams(filter),
            )
          }
          testID={`companies_${filter.toLowerCase()}`}
          title={t(textsOfFilter[filter].row)}
          totalCount={counts[filter]}
        />
      ))}
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({
  border: { borderBottomWidth: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ElementSize.ListRowHeight,
    paddingHorizontal: Spacing.ScreenSide,
    gap: Spacing.InterElementHorizontal,
  },
  title: { flex: 1 },
});
