import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { fetchImage } from '@/store/imageCache/actions';
import { ImageBase64, type ImageBase64Props } from './images';

type Props = Omit<ImageBase64Props, 'isAnimated'>;

/** A remote image by its address, fetched once for the whole run of the app. */
export const CachedImage = ({ image: address, ...rest }: Props) => {
  const data = useSelector(state => state.imageCache.cache[address]);

  useNeeds(() => [fetchImage(address)], [address]);

  return <ImageBase64 {...rest} image={data ?? ''} isAnimated={!data} />;
};
