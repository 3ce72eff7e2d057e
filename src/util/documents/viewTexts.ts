/*
 * Gives the translated labels for the ways to sort documents and folders.
 */
import { T, t } from '@/i18n/t';
import { CustomFoldersSort, DocumentsSortingOption } from '@/util/domain/document';

/**
 * These are only keys; t looks up the text at each call.
 */
const { date, alphabetical, type, folder, selectFolder } = T.common.myDocuments;

export const documentsSortingOptionToString = (option: DocumentsSortingOption): string =>
  ({
    [DocumentsSortingOption.date]: t(date),
    [DocumentsSortingOption.alphabetical]: t(alphabetical),
    [DocumentsSortingOption.folder]: t(folder),
    [DocumentsSortingOption.type]: t(type),
  })[option] ?? '';

export const formatFolderSortOption = (sort: CustomFoldersSort): string => {
  const { lastAccessedOn, name, hasLoad } = selectFolder.sort;
  if (sort === CustomFoldersSort.LastAccessedOn) return t(lastAccessedOn);
  // Whatever is neither of the two named sorts gets the hasLoad label.
  return t(sort === CustomFoldersSort.Name ? name : hasLoad);
};
