import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { fileCache } from '@/platform/fileCache';
import { type AttachedTo, type DocumentFile, fetchDocumentFile } from '@/store/documents/actions';
import { cachedFileName } from '@/util/documents/records';

const cachedPath = async (file: DocumentFile) => {
  const name = cachedFileName(file);
  const path = name && fileCache.getCachedPath(name);
  const isThere = path && (await fileCache.fileExists(path).catch(() => false));
  return isThere ? path : undefined;
};

/** Where the file of a document lies on this device. One that is not there yet is fetched. */
export const useDocumentFile = (file: DocumentFile, attachedTo?: AttachedTo, isWanted = true) => {
  const dispatch = useDispatch();
  const [uri, setUri] = useState<string>();
  const [didFail, setFailed] = useState(false);
  const fetchFile = () => {
    setFailed(false);
    dispatch(fetchDocumentFile(file, attachedTo));
  };
  useEffect(() => {
    let isLeft = false;
    const find = async () => {
      const path = await cachedPath(file);
      if (isLeft) return;
      if (path) setUri(path);
      else fetchFile();
    };
    if (isWanted) void find();
    return () => {
      isLeft = true;
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the file of a document never changes
  }, [file.id]);

  const fetched = useSelector(({ documents }) => documents.documentCache[file.id]);
  // Of two requests the later answer may be the failure.
  useOutcome(fetched, file.id, async () => {
    const path = await cachedPath(file);
    setUri(path);
    setFailed(!path);
  });
  return { uri, didFail, setFailed, fetchFile };
};
