export type PdfViewProps = {
  /** Of a file on the device, or a data address. */
  uri: string;
  title: string;
  onLoadEnd?: () => void;
  /** The file is broken, unless only what a browser needs to draw it could not be fetched. */
  onError?: (canTryAgain?: boolean) => void;
};
