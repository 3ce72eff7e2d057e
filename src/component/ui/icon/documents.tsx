/*
 * Draws the icons for papers, folders and the actions on them, all through `drawing`. The sheet
 * icons come from one helper, which puts a symbol on a common page; the others bring their own
 * paths. Where an outline has a gap, it leaves room for a second symbol, so the two have to be
 * moved together.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { drawing } from './drawing';
import { open } from './open';

/**
 * Reaches from 4.8 to 18.5 across, which puts its middle at 11.65. The plus and the arrows on the
 * sheet are centred on that value, not on 12.
 */
const page =
  'M6.3 3.2h7.2l5 5v11.1a1.5 1.5 0 0 1-1.5 1.5H6.3a1.5 1.5 0 0 1-1.5-1.5V4.7a1.5 1.5 0 0 1 1.5-1.5Z';
/**
 * The fold, lying inside the slanted edge that `page` cuts from (13.5, 3.2) to (18.5, 8.2).
 */
const corner = 'M13.3 3.4v3.5a1.3 1.3 0 0 0 1.3 1.3h3.6';
const folder =
  'M3 6.8A1.8 1.8 0 0 1 4.8 5h4.3l2.2 2.5h7.9A1.8 1.8 0 0 1 21 9.3v8.4a1.8 1.8 0 0 1-1.8 1.8H4.8A1.8 1.8 0 0 1 3 17.7Z';

/**
 * `lines` is joined to the path of the fold, so it has to begin with an absolute `M`; otherwise it
 * would go on from the end of the fold at (18.2, 8.2).
 */
const paper = (name: string, lines: string) =>
  drawing(
    name,
    <>
      <Path d={page} />
      {open(`${corner}${lines}`)}
    </>,
  );

export const DocumentIcon = paper('DocumentIcon', 'M8.3 12.3h6.7M8.3 16h4.5');
export const DocumentAddIcon = paper('DocumentAddIcon', 'M11.65 11.2v6M8.65 14.2h6');
export const DocumentDownloadIcon = paper(
  'DocumentDownloadIcon',
  'M11.65 11v6.3M8.9 14.7l2.75 2.75 2.75-2.75',
);
export const DocumentUploadIcon = paper(
  'DocumentUploadIcon',
  'M11.65 17.5v-6.3M8.9 13.8l2.75-2.75 2.75 2.75',
);

export const DownloadIcon = drawing(
  'DownloadIcon',
  open('M12 3.5v11.5M7.2 10.5 12 15.3l4.8-4.8M4 16.5v2.5a1.5 1.5 0 0 0 1.5 1.5h13A1.5 1.5 0 0 0 20 19v-2.5'),
);
export const ScanIcon = drawing(
  'ScanIcon',
  <>
    <Rect height={11} rx={1} width={8.5} x={7.75} y={6.5} />
    {open(
      'M3.5 7.5v-2a2 2 0 0 1 2-2h2M16.5 3.5h2a2 2 0 0 1 2 2v2M20.5 16.5v2a2 2 0 0 1-2 2h-2M7.5 20.5h-2a2 2 0 0 1-2-2v-2M3.5 12h17',
    )}
  </>,
);
/**
 * The frame stops at 12.5 on top and at 11.5 on the right side, which leaves the corner free for
 * the arrow. The small circle has its own `fill`, so a caller's fill does not reach it.
 */
export const PhotoUploadIcon = drawing(
  'PhotoUploadIcon',
  <>
    {open(
      'M12.5 4.5H5A1.5 1.5 0 0 0 3.5 6v12A1.5 1.5 0 0 0 5 19.5h13a1.5 1.5 0 0 0 1.5-1.5v-6.5M3.7 16.5l4.3-4.3 3.5 3.5 2-2 5.7 5.2M18 9.5v-6M15.3 6 18 3.3 20.7 6',
    )}
    <Circle cx={8.3} cy={8.6} fill="none" r={1.3} />
  </>,
);
export const FolderIcon = drawing('FolderIcon', <Path d={folder} />);
/**
 * Repeats the outline of `folder` but leaves it open at the lower right, from (21, 10.8) round to
 * (10.8, 19.5), where the circle with the plus sits.
 */
export const FolderAddIcon = drawing(
  'FolderAddIcon',
  <>
    {open(
      'M10.8 19.5h-6A1.8 1.8 0 0 1 3 17.7V6.8A1.8 1.8 0 0 1 4.8 5h4.3l2.2 2.5h7.9A1.8 1.8 0 0 1 21 9.3v1.5',
    )}
    <Circle cx={17.2} cy={17.2} fill="none" r={4.3} />
    {open('M17.2 15.2v4M15.2 17.2h4')}
  </>,
);
export const SendIcon = drawing(
  'SendIcon',
  <>
    <Path d="M20.7 3.3 3.3 9.8l6.7 4.2 4.2 6.7Z" />
    {open('M10 14 20.5 3.5')}
  </>,
);
export const PencilIcon = drawing(
  'PencilIcon',
  <>
    <Path d="M4 16.3 15.6 4.7a1.6 1.6 0 0 1 2.3 0l1.4 1.4a1.6 1.6 0 0 1 0 2.3L7.7 20H4Z" />
    {open('M13.2 7.1l3.7 3.7')}
  </>,
);
/**
 * The box is drawn as two halves, ending at 7 and starting again at 17, so that the text cursor
 * stands free between them.
 */
export const RenameIcon = drawing(
  'RenameIcon',
  open(
    'M8.5 3.5c2 0 3.5.8 3.5 2.5 0-1.7 1.5-2.5 3.5-2.5M12 6v12M8.5 20.5c2 0 3.5-.8 3.5-2.5 0 1.7 1.5 2.5 3.5 2.5M10 12h4M7 8H4.5A1.5 1.5 0 0 0 3 9.5v5A1.5 1.5 0 0 0 4.5 16H7M17 8h2.5A1.5 1.5 0 0 1 21 9.5v5a1.5 1.5 0 0 1-1.5 1.5H17',
  ),
);
/**
 * The second folder is the first one moved by 8.5 across and 10.5 down; a bent arrow fills each of
 * the two free corners.
 */
export const ChangeFolderIcon = drawing(
  'ChangeFolderIcon',
  open(
    'M3 4.2A1.2 1.2 0 0 1 4.2 3h2.5l1.4 1.6h3.2a1.2 1.2 0 0 1 1.2 1.2v3.5a1.2 1.2 0 0 1-1.2 1.2H4.2A1.2 1.2 0 0 1 3 9.3ZM11.5 14.7a1.2 1.2 0 0 1 1.2-1.2h2.5l1.4 1.6h3.2a1.2 1.2 0 0 1 1.2 1.2v3.5a1.2 1.2 0 0 1-1.2 1.2h-7.1a1.2 1.2 0 0 1-1.2-1.2ZM16 4.5h1.3A1.7 1.7 0 0 1 19 6.2v4M17 8.5l2 2 2-2M8 19.5H6.7A1.7 1.7 0 0 1 5 17.8v-4M3 15.5l2-2 2 2',
  ),
);
/**
 * Same layout as `ChangeFolderIcon`, with a square and a triangle in place of the folders.
 */
export const ChangeTypeIcon = drawing(
  'ChangeTypeIcon',
  open(
    'M3.5 3.5h7v7h-7ZM17 13.5l4 7h-8ZM14.5 5h1.8A1.7 1.7 0 0 1 18 6.7v3.5M16 8.5l2 2 2-2M9.5 19H7.7A1.7 1.7 0 0 1 6 17.3v-3.5M4 15.5l2-2 2 2',
  ),
);
export const SelectArrowIcon = drawing('SelectArrowIcon', <Path d="M5 4.3l14.3 6-6 2.2-2.3 6Z" />);
export const PointingHandIcon = drawing(
  'PointingHandIcon',
  <Path d="M8.5 13.8V5a1.7 1.7 0 0 1 3.4 0v5.3l5.4 1.1a2.5 2.5 0 0 1 2 2.8l-.6 4a2.5 2.5 0 0 1-2.5 2.1H12a3 3 0 0 1-2.3-1L5 13.8a1.6 1.6 0 0 1 2.3-2.2Z" />,
);
export const PlusIcon = drawing('PlusIcon', open('M12 4.5v15M4.5 12h15'));
export const AddCircleIcon = drawing(
  'AddCircleIcon',
  <>
    <Circle cx={12} cy={12} r={8.8} />
    {open('M12 7.8v8.4M7.8 12h8.4')}
  </>,
);
export const AttachIcon = drawing(
  'AttachIcon',
  open(
    'M19.8 11.3l-7.9 7.9a4.7 4.7 0 0 1-6.6-6.6l8.3-8.3a3.1 3.1 0 0 1 4.4 4.4l-8.3 8.3a1.56 1.56 0 0 1-2.2-2.2l7.3-7.3',
  ),
);
export const CheckIcon = drawing('CheckIcon', open('M4.5 12.5l5 5 10-10.5'));
