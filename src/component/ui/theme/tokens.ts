/** The names under which the typeface is registered. */
export const FontFamily = {
  Regular: 'Overpass-Regular',
  Bold: 'Overpass-Bold',
  Italic: 'Overpass-Italic',
} as const;

/**
 * Each name here has its line height under the same name in FontLineHeight; change the two
 * together. "as const" keeps the numbers as literal types and the entries read-only.
 */
export const FontSize = {
  LargeTitle: 36,
  MediumTitle: 32,
  Header: 24,
  LargeText: 22,
  ModalTitle: 20,
  Content: 16,
  ContentDetail: 14,
  Body: 12,
  SmallBody: 11,
  Caption: 9,
} as const;

/**
 * Mostly about one and a half times the size: Content is 16 on 24, SmallBody 11 on 16.5. The
 * largest titles sit a little tighter, with 36 on 52. Mark has no partner in FontSize.
 */
export const FontLineHeight = {
  LargeTitle: 52,
  MediumTitle: 46,
  Header: 34,
  LargeText: 32,
  ModalTitle: 30,
  Content: 24,
  ContentDetail: 21,
  Body: 18,
  SmallBody: 16.5,
  Caption: 13,
  Mark: 14,
} as const;

/**
 * Several radii are half of a size in ElementSize, which makes a circle: TrashButton 24 of 48,
 * IconButtonSize 24 of 48, ProfileAvatarRadius 70 of 140. Whoever changes such a size must change
 * its radius too.
 */
export const BorderRadius = {
  SliderMarkerArea: 24,
  CloseModal: 20,
  ChoiceChip: 17,
  InputChip: 12,
  ToolButton: 8,
  Button: 4,
  Dropdown: 4,
  Mark: 2,
  MarkDot: 3,
  ProgressBar: 4,
  TrashButton: 24,
  IconButtonSize: 24,
  ProfileAvatarRadius: 70,
  CompanyAvatarRadius: 10,
} as const;

/**
 * Distances in density-independent points, as the layout takes plain numbers. Some depend on each
 * other by value only: DoubleInterSection is twice InterSection, 32 to 16, and nothing derives one
 * from the other.
 */
export const Spacing = {
  ScreenSide: 16,
  ScreenSideWide: 24,
  ScreenSideAndPaddingHorizontal: 20,
  FullScreenMessageScreenSidePadding: 40,
  ElementPaddingHorizontal: 12,
  ElementPaddingVertical: 12,
  ElementPaddingVerticalTall: 20,
  InlineTappableTextVertical: 2,
  InterElementVertical: 8,
  InterElementHorizontal: 8,
  InterElementHorizontalSmall: 4,
  InterListElement: 4,
  TitleTopDistance: 24,
  HorizontalBigDistance: 24,
  InterSection: 16,
  DoubleInterSection: 32,
  ImageElement: 48,
  ListItemHorizontal: 21,
  DashboardAvatarSpacingVertical: 4,
  IconPaddingHorizontal: 6,
  IconPaddingVertical: 9,
  Mark: 10,
  NavigationSideHorizontal: 13,
  BottomElementListPadding: 50,
  IconPaddingLeft: 8,
} as const;

/**
 * MarkHeight equals FontLineHeight.Mark, 14 each. The avatar's edit button has its radius here,
 * beside its size: 17 of 34.
 */
export const ElementSize = {
  Dot: 8,
  Icon: 24,
  LargeIcon: 36,
  CheckboxArea: 36,
  SliderMarkerArea: 48,
  RadioButtonArea: 40,
  Checkbox: 18,
  TextIcon: 16,
  BadgeIconWidth: 20,
  BadgeIconHeight: 16,
  ButtonWidthShort: 64,
  ButtonHeight: 44,
  ButtonWidth: 260,
  ListRowHeight: 60,
  ListRowWidth: 60,
  FooterHeight: 56,
  ActionChipHeight: 31,
  ActionButtonHeight: 30,
  LoadSearchCardHeight: 177,
  OverflowMenuItemWidth: 220,
  TruckPostingCardHeight: 182,
  DialogTextWidth: 102,
  ProgressIndicatorWidth: 160,
  ProgressBarHeight: 4,
  FullscreenMessageIconSize: 136,
  TextInputEnterButtonWidth: 80,
  MoreLinkButtonWidth: 89,
  DropdownListItemHeight: 48,
  MarkHeight: 14,
  MarkDot: 5,
  VerificationPointsTaskStatusTagWidth: 85,
  VerificationPointsCheckmark: 101,
  FABDiameter: 56,
  LargeItemContainerHeight: 72,
  TrashButton: 48,
  AvgRateText: 110,
  IconButtonSize: 48,
  FilterChipMaxWidth: 180,
  ActionButtonFlexWrapWidth: 65,
  ProfileAvatar: 140,
  EditAvatarButton: 34,
  EditAvatarButtonRadius: 17,
  /** Lines and fields that are longer than this are hard to follow on a tablet. */
  ReadableWidth: 560,
} as const;

/**
 * From 0, not to be seen, to 1, fully opaque; clear and Enabled are the same value.
 */
export const Opacity = {
  clear: 1,
  lightest: 0.9,
  overlay: 0.85,
  light: 0.6,
  translucent: 0.5,
  blocked: 0,
  CheckboxDisabled: 0.7,
  Enabled: 1,
} as const;

export const Elevation = {
  Medium: 4,
} as const;

/** Height of a single-line text field and of whatever looks like one. */
export const SizeTextField = 56;
