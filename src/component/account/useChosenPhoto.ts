import { useState } from 'react';
import type { PictureUpload } from '@/network/clients/companyAvatarClient';
import { photos } from '@/platform/photos';
import { preparePicture } from '@/platform/preparedPicture';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';

/** The longer side of a stored picture, in pixels. */
const LONGEST_SIDE = 256;

/** Opens the gallery and hands over what was chosen there, cut and scaled; says whether that failed. */
export const useChosenPhoto = (isSquare: boolean, upload: (picture: PictureUpload) => void) => {
  const [hasFailed, setHasFailed] = useState(false);
  const choose = async () => {
    setHasFailed(false);
    try {
      const photo = await photos.choose();
      if (!photo) return;
      const { file, mimeType } = await preparePicture(photo.uri, { isSquare, longestSide: LONGEST_SIDE });
      upload({ file, mimeType });
    } catch (error) {
      setHasFailed(true);
      reportError(error, {}, ErrorReportSeverity.Warning);
    }
  };
  return { hasFailed, choose: () => void choose() };
};
