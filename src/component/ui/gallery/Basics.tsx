/*
 * Shows the kit's static building blocks on one scrollable page: texts, buttons, tags, badges,
 * banners and list rows. The sample props are fixed in the markup, and the page holds no state of
 * its own. Some components appear in several variants for comparison, such as a button that is
 * enabled, disabled, loading or given a long title. The smaller parts sit in a padded column,
 * whereas banners and list rows are direct children of the screen and get no padding from here.
 */
import { StyleSheet, View } from 'react-native';
import { BadgeSize, BadgeWithCount } from '@/component/ui/badge/badges';
import { ErrorBanner, MessageBanner, WarningBanner } from '@/component/ui/badge/banners';
import { GrayTag, GreenTag, Tag } from '@/component/ui/badge/tags';
import { Button, OutlinedButton, TextOnlyButton } from '@/component/ui/button/Button';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { RightArrowIcon } from '@/component/ui/icon/arrows';
import { CloseIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { ListItem } from '@/component/ui/list/ListItem';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import {
  HeaderBold,
  LargeText,
  TextBody,
  TextCaption,
  TextContent,
  TextContentBold,
  TextContentDetail,
} from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';

/**
 * Shared by the samples that take a press handler; it returns undefined and touches no state, so a
 * press has no effect beyond the component's own feedback.
 */
const press = () => undefined;

/**
 * The two flatbed rows differ in what their right side holds: a plain arrow, or a
 * RippleIconButton, in which case rightIconHasSeparateAction is set as well. Their long title,
 * like the counts 7 and 1200, shows how the layout copes with content of different length.
 */
export const Basics = () => (
  <ScrollableScreenView>
    <View style={styles.column}>
      <HeaderBold>Chicago, IL to Atlanta, GA</HeaderBold>
      <LargeText>$2,450 · 716 mi</LargeText>
      <TextContentBold>Content bold</TextContentBold>
      <TextContent>Content</TextContent>
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>Detail in grey</TextContentDetail>
      <TextBody>Body, the small text of cards</TextBody>
      <TextCaption>Caption</TextCaption>
      <TextBody color={ColorGroup.ERROR_RED}>What went wrong</TextBody>
      <Button onPress={press} title="Place bid" />
      <Button disabled onPress={press} title="Place bid" />
      <Button isLoading onPress={press} title="Place bid" />
      <Button onPress={press} title="See all loads from Chicago to Atlanta" />
      <OutlinedButton onPress={press} title="Try again" />
      <TextOnlyButton onPress={press} title="Cancel" />
      <TappableTextContent onPress={press}>Call the broker</TappableTextContent>
      <View style={styles.row}>
        <Tag title="New" />
        <Tag color={ColorGroup.ERROR_RED} title="Expired" />
        <GreenTag title="Booked" />
        <GrayTag title="Draft" />
        <BadgeWithCount count={7} />
        <BadgeWithCount count={1200} size={BadgeSize.Medium} />
      </View>
    </View>
    <MessageBanner contentText="Your truck posts are renewed every morning." headingText="Good to know" />
    <WarningBanner
      button={{ text: 'Verify', onPress: press }}
      contentText="Verify your phone number so that brokers can call you back."
      headingText="Almost there"
    />
    <ErrorBanner contentText="Loads cannot be refreshed at the moment." isCompact />
    <ListItem description="In use since 2019" onPress={press} title="Dry van 53 ft" />
    <ListItem
      onPress={press}
      rightIcon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RightArrowIcon} />}
      title="Flatbed with tarps, chains and straps, 48 ft"
    />
    <ListItem
      onPress={press}
      rightIcon={
        <RippleIconButton
          aria-label="Delete"
          icon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CloseIcon} />}
        />
      }
      rightIconHasSeparateAction
      title="Flatbed with tarps, chains and straps, 48 ft"
    />
    <ListItem onPress={press} textColor={ColorGroup.ERROR_RED} title="Block this company" />
  </ScrollableScreenView>
);

/**
 * Tags and badges wrap onto further lines when the width runs out; gap spaces them both within a
 * line and between lines.
 */
const styles = StyleSheet.create({
  column: { padding: 16, gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
