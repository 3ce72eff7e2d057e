type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

/** The system's own dialog, for the moments when the app's dialog cannot be drawn. */
export type ShowAlert = (title: string, message?: string, buttons?: readonly AlertButton[]) => void;
