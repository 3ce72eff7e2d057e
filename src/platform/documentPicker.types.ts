export type DocumentPickerResult = {
  isSuccess: boolean;
  /** Where the file can be read; like the others empty unless a file was picked. */
  path: string;
  fileName: string;
  /** Empty also when the device cannot tell. */
  fileType: string;
  /** Bytes. */
  fileSize: number;
  /** The user has left without picking. */
  isCancel?: boolean;
};

export const nothingPicked = (isCancel: boolean): DocumentPickerResult => ({
  isSuccess: false,
  path: '',
  fileName: '',
  fileType: '',
  fileSize: 0,
  isCancel,
});
