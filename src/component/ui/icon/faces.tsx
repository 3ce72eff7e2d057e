/*
 * Draws three faces that differ only in the mouth. Its path is joined to that of the eyes, so it
 * has to start with an absolute `M`.
 */
import { Circle } from 'react-native-svg';
import { drawing } from './drawing';
import { open } from './open';

const face = (name: string, mouth: string) =>
  drawing(
    name,
    <>
      <Circle cx={12} cy={12} r={8.8} />
      {open(`M8.8 9.6v.6M15.2 9.6v.6${mouth}`)}
    </>,
  );

export const UnhappyFaceIcon = face('UnhappyFaceIcon', 'M8 16.3a4.6 4.6 0 0 1 8 0');
export const NeutralFaceIcon = face('NeutralFaceIcon', 'M8.3 15.3h7.4');
export const HappyFaceIcon = face('HappyFaceIcon', 'M7.8 14a4.7 4.7 0 0 0 8.4 0');
