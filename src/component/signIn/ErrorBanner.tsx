import { StyleSheet } from 'react-native';
import { ErrorBanner as KitErrorBanner } from '@/component/ui/badge/banners';

type Props = { message: string; isVisible: boolean };

/** Says across the whole width what went wrong with the form below it. */
export const ErrorBanner = ({ message, isVisible }: Props) => (
  <KitErrorBanner containerStyle={styles.line} contentText={message} isCompact isHidden={!isVisible} />
);

const styles = StyleSheet.create({ line: { borderBottomWidth: 2 } });
