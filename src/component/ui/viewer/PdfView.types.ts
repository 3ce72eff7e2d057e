export type PdfViewProps = {
  uri: string;
  onLoadEnd?: () => void;
  onError?: () => void;
};
