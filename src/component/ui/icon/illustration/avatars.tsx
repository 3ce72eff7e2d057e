/*
 * Draws the empty avatar and two action icons in the colours of the illustration palette.
 */
import { Circle, Path } from 'react-native-svg';
import { PencilIcon } from '@/component/ui/icon/documents';
import type { Drawing } from '@/component/ui/icon/drawing';
import { TrashCanIcon } from '@/component/ui/icon/loads';
import { ElementSize } from '@/component/ui/theme/tokens';
import { illustration } from './illustration';

/**
 * The shapes are laid out for a square of 140, with centre and radius at 70, while the view box
 * follows the token: a new token value would not scale them.
 */
export const AvatarPlaceholder = illustration(
  'AvatarPlaceholder',
  palette => (
    <>
      <Circle cx={70} cy={70} fill={palette.shade} r={70} />
      <Circle cx={70} cy={56} fill={palette.paper} r={24} />
      <Path
        d="M24 122.5a46 36 0 0 1 92 0A69.7 69.7 0 0 1 70 140a69.7 69.7 0 0 1-46-17.5Z"
        fill={palette.paper}
      />
    </>
  ),
  { width: ElementSize.ProfileAvatar, height: ElementSize.ProfileAvatar },
);

/**
 * The icon brings its own stroke colour, so the palette's has to be passed to it directly.
 */
const action = (displayName: string, Icon: Drawing, color: 'line' | 'red') =>
  illustration(displayName, palette => <Icon stroke={palette[color]} />, {
    width: ElementSize.Icon,
    height: ElementSize.Icon,
  });

export const DeleteIcon = action('DeleteIcon', TrashCanIcon, 'red');
export const EditIcon = action('EditIcon', PencilIcon, 'line');
