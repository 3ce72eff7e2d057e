export type PdfViewProps = {
  uri: string;
  title: string;
  onLoadEnd?: () => void;
  onError?: () => void;
};
