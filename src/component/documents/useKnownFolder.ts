import { useState } from 'react';
import { useSelector } from '@/component/ui/hooks/store';
import { selectFolder } from '@/store/documents/folders';

/** One of the user's own folders as it was last listed: a refresh of the list drops all but its first page. */
export const useKnownFolder = (id?: string) => {
  const listed = useSelector(selectFolder(id));
  const [last, setLast] = useState(listed);
  if (listed && listed !== last) setLast(listed);
  return last?.id === id ? last : listed;
};
