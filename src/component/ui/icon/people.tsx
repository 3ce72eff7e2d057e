/*
 * Defines line icons for contacts, companies, ratings and alerts. Outlines are kept as path
 * strings above the icons, and two of them are shared, so a pair such as MessageIcon and
 * MessageReadIcon differs only in the mark inside. The elements are created once at load and get
 * their colours by inheritance from what drawing sets. Where a badge sits over a corner, the
 * outline is written again with an opening there.
 */
import { Circle, Path } from 'react-native-svg';
import { drawing } from './drawing';
import { open } from './open';

const envelope =
  'M4.3 5.5h15.4A1.3 1.3 0 0 1 21 6.8v10.4a1.3 1.3 0 0 1-1.3 1.3H4.3A1.3 1.3 0 0 1 3 17.2V6.8a1.3 1.3 0 0 1 1.3-1.3Z';
/**
 * Shared by both message icons. The messages icon in tabs.tsx holds its own copy of this path, so
 * a change here does not reach it.
 */
const bubble =
  'M5.3 4.5h13.4A1.8 1.8 0 0 1 20.5 6.3v8.4a1.8 1.8 0 0 1-1.8 1.8h-6L8.2 20.3v-3.8H5.3a1.8 1.8 0 0 1-1.8-1.8V6.3a1.8 1.8 0 0 1 1.8-1.8Z';
/**
 * Shared by the two onboarded badges, one with an inherited line colour for its tick and one with
 * a fixed white.
 */
const seal =
  'M12 2.8l2.3 1.7 2.9-.2 1 2.7 2.4 1.6-.7 2.8.7 2.8-2.4 1.6-1 2.7-2.9-.2L12 21.2l-2.3-1.7-2.9.2-1-2.7-2.4-1.6.7-2.8-.7-2.8 2.4-1.6 1-2.7 2.9.2Z';
const bell = 'M6 16.5v-5.7a6 6 0 0 1 12 0v5.7l1.5 1.8h-15Z';
const star = 'M12 3.3l2.7 5.6 6.1.8-4.5 4.3 1.1 6.1L12 17.2l-5.4 2.9 1.1-6.1L3.2 9.7l6.1-.8Z';

export const PhoneIcon = drawing(
  'PhoneIcon',
  <Path d="M8.3 3.8H5.5A1.7 1.7 0 0 0 3.8 5.6 15.6 15.6 0 0 0 18.4 20.2a1.7 1.7 0 0 0 1.8-1.7v-2.8a1.4 1.4 0 0 0-1.1-1.4l-2.8-.6a1.4 1.4 0 0 0-1.4.5l-1 1.3a12 12 0 0 1-5.4-5.4l1.3-1a1.4 1.4 0 0 0 .5-1.4l-.6-2.8a1.4 1.4 0 0 0-1.4-1.1Z" />,
);
export const EmailIcon = drawing(
  'EmailIcon',
  <>
    <Path d={envelope} />
    {open('M3.5 6.5 12 13l8.5-6.5')}
  </>,
);
/**
 * Follows the envelope path by hand but leaves out the lower right corner, from 11, 18.5 round to
 * 21, 11.2, where the tick goes. A new envelope shape has to be repeated here.
 */
export const EmailedIcon = drawing(
  'EmailedIcon',
  <>
    {open(
      'M11 18.5H4.3A1.3 1.3 0 0 1 3 17.2V6.8a1.3 1.3 0 0 1 1.3-1.3h15.4A1.3 1.3 0 0 1 21 6.8v4.4M3.5 6.5 12 13l8.5-6.5M14 17.8l2.3 2.3 4.7-4.9',
    )}
  </>,
);
export const MessageIcon = drawing(
  'MessageIcon',
  <>
    <Path d={bubble} />
    {open('M7.5 8.8h9M7.5 12.2h5.5')}
  </>,
);
export const MessageReadIcon = drawing(
  'MessageReadIcon',
  <>
    <Path d={bubble} />
    {open('M8.3 10.6l2.5 2.5 4.9-5')}
  </>,
);
/**
 * The windows are strokes 0.01 long and depend on round line caps to show.
 */
export const CompanyIcon = drawing(
  'CompanyIcon',
  <>
    <Path d="M4.5 20.5V5A1.5 1.5 0 0 1 6 3.5h6.5A1.5 1.5 0 0 1 14 5v15.5Z" />
    <Path d="M14 10h4a1.5 1.5 0 0 1 1.5 1.5v9H14Z" />
    {open(
      'M2.8 20.5h18.4M7.7 7.3h.01M10.8 7.3h.01M7.7 10.8h.01M10.8 10.8h.01M7.7 14.3h.01M10.8 14.3h.01M16.8 13.5h.01M16.8 16.8h.01',
    )}
  </>,
);
/**
 * The wall stops at 10.2, 20.5 and 14.5, 9.5 to keep clear of the lens, which begins at 15.3 - 3.6
 * = 11.7 in both directions. The lens is left unfilled.
 */
export const CompanySearchIcon = drawing(
  'CompanySearchIcon',
  <>
    {open(
      'M10.2 20.5H4.5V5A1.5 1.5 0 0 1 6 3.5h7A1.5 1.5 0 0 1 14.5 5v4.5M2.8 20.5h7.4M8 7.3h.01M11 7.3h.01M8 10.8h.01M8 14.3h.01',
    )}
    <Circle cx={15.3} cy={15.3} fill="none" r={3.6} />
    {open('M18 18l3.2 3.2')}
  </>,
);
export const StarIcon = drawing('StarIcon', <Path d={star} />);
export const OnboardedBadgeIcon = drawing(
  'OnboardedBadgeIcon',
  <>
    <Path d={seal} />
    {open('M8.3 12.2l2.6 2.6 4.9-5')}
  </>,
);
/** The mark is cut out in white, so that it shows on one solid colour. */
export const OnboardedBadgeFilledIcon = drawing(
  'OnboardedBadgeFilledIcon',
  <>
    <Path d={seal} />
    <Path d="M8.3 12.2l2.6 2.6 4.9-5" fill="none" stroke="#ffffff" strokeWidth={2} />
  </>,
);
/**
 * The bar ends on the ring: at 45 degrees a radius of 8.8 reaches 8.8 * 0.707, about 6.2, from the
 * centre, which gives 5.8 and 18.2.
 */
export const BlockSignIcon = drawing(
  'BlockSignIcon',
  <>
    <Circle cx={12} cy={12} r={8.8} />
    {open('M5.8 5.8l12.4 12.4')}
  </>,
);
export const BellIcon = drawing(
  'BellIcon',
  <>
    <Path d={bell} />
    {open('M10 21h4M12 4.8V3')}
  </>,
);
/**
 * Retraces the bell without its upper right quarter, which makes room for the plus centred on 18,
 * 6. Being one set of lines, it ignores a fill, unlike BellIcon.
 */
export const BellAddIcon = drawing(
  'BellAddIcon',
  <>{open('M18 12.8v3.7l1.5 1.8h-15L6 16.5v-5.7a6 6 0 0 1 6-6M10 21h4M18 3v6M15 6h6')}</>,
);
export const VerifiedIcon = drawing(
  'VerifiedIcon',
  <>
    <Circle cx={12} cy={12} r={8.8} />
    {open('M8 12.3l2.8 2.8 5.3-5.6')}
  </>,
);
export const NotVerifiedIcon = drawing(
  'NotVerifiedIcon',
  <>
    <Circle cx={12} cy={12} r={8.8} />
    {open('M12 7.3v5.7M12 16.5h.01')}
  </>,
);
