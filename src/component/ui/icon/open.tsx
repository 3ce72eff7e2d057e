import { Path } from 'react-native-svg';

/** An open line keeps clear of the fill that some callers give together with the stroke. */
export const open = (d: string) => <Path d={d} fill="none" />;
