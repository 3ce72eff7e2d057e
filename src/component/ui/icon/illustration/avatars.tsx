import { Circle, G, Path, Rect } from 'react-native-svg';
import { PencilIcon } from '@/component/ui/icon/documents';
import { TrashCanIcon } from '@/component/ui/icon/loads';
import type { Drawing } from '@/component/ui/icon/drawing';
import { ElementSize } from '@/component/ui/theme/tokens';
import { illustration } from './illustration';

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

export const FolderIllustration = illustration(
  'FolderIllustration',
  palette => (
    <G strokeWidth={1.5}>
      <Path
        d="M3.5 10A3 3 0 0 1 6.5 7h8.3l4 4.5h14.7a3 3 0 0 1 3 3V18h-33Z"
        fill={palette.shade}
        stroke={palette.line}
      />
      <Rect fill={palette.orange} height={18.5} rx={3} stroke={palette.line} width={33} x={3.5} y={14.5} />
    </G>
  ),
  { width: 40, height: 40 },
);

const action = (displayName: string, Icon: Drawing, color: 'line' | 'red') =>
  illustration(displayName, palette => <Icon stroke={palette[color]} />, {
    width: ElementSize.Icon,
    height: ElementSize.Icon,
  });

export const DeleteIcon = action('DeleteIcon', TrashCanIcon, 'red');
export const EditIcon = action('EditIcon', PencilIcon, 'line');
