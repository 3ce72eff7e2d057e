import { ElementSize } from '@/component/ui/theme/tokens';
import type { UseRoom } from './room.types';

// A browser knows no `hitSlop`: each button gets a transparent ground that is large enough. Links within a sentence
// (they have a `dir`) stay as they are.
if (typeof document !== 'undefined') {
  const style = document.createElement('style');
  const least = `${ElementSize.ButtonHeight}px`;
  style.textContent = `:is(button, div[role=link], div[role=checkbox], div[role=radio]):not([aria-disabled=true], [data-room=own], [dir])::after {
    content: ''; position: absolute; z-index: -1; top: 50%; left: 50%; transform: translate(-50%, -50%);
    width: 100%; height: 100%; min-width: ${least}; min-height: ${least};
  }`;
  document.head.appendChild(style);
}

const own = { dataSet: { room: 'own' } };

export const useRoom: UseRoom = ({ hitSlop, onLayout }) => ({ onLayout, ...(hitSlop != null && own) });
