/*
 * Keeps a user's papers and the folders they lie in: upload, search, change, delete, and the
 * checks before sending. Everything works on the cabinet that cabinetOf returns for the user, with
 * papers, folders and file contents side by side. Papers are stored in a short form, and
 * documentOf and folderRecord turn them into the records that are answered. The sorting, counting
 * and name checks are shared by the routes.
 */
import {
  CustomFoldersSort,
  type Document,
  DOCUMENT_TYPE_ALL,
  DocumentSendType,
  DocumentsSortingOption,
  FOLDER_TYPE_CUSTOM,
  FOLDER_TYPE_UNSORTED,
  SortDirection,
} from '../../src/util/domain/document';
import { extensionsSupportedByUpload, getMimeType } from '../../src/util/misc/mimeType';
import { badRequest, notFound, ServiceError } from '../http/errors';
import { flag, number, optionalNumber, optionalText, selectFields, text, texts } from '../http/fields';
import { type Call, get, jsonPatch, post, postUpload, remove, Reply, type Route } from '../http/router';
import { uploadedFile } from '../http/uploadedFile';
import {
  addFolder,
  documentOf,
  documentTypes,
  dropFolder,
  folderRecord,
  nameForLoad,
  papersOf,
} from '../papers/papers';
import { postedLoad } from './loads';

const WRONG_NAME = 1506;
const NAME_TAKEN = 1508;
const WRONG_TYPE = 1513;
const LARGEST_FILE = 10_000_000;
const LARGEST_MAIL = 25_000_000;

/**
 * Routes change the returned cabinet in place and never hand it back, so papersOf has to return
 * the same object for a user on every call.
 */
const cabinetOf = ({ world, user }: Call) => papersOf(world, user);

const paperOf = (call: Call) => {
  const paper = cabinetOf(call).papers.find(({ id }) => id === call.params.id);
  if (!paper) throw notFound('No such document.');
  return paper;
};

/**
 * The id is that of the path unless one is given, as when a paper is put into a folder named in
 * the query or body.
 */
const folderOf = (call: Call, id = call.params.id) => {
  const folder = cabinetOf(call).folders.find(candidate => candidate.id === id);
  if (!folder) throw notFound('No such folder.');
  return folder;
};

const checkedName = (name: string) => {
  // An empty name is refused as well. "Load 42" passes, "Load-42" does not.
  if (!/^[a-z\d ]+$/i.test(name)) throw badRequest('Letters, digits and blanks only.', WRONG_NAME);
  return name;
};

const checkedType = (type: string) => {
  if (!documentTypes.some(({ enumName }) => enumName === type)) throw badRequest(`No type "${type}".`);
  return type;
};

/**
 * Names are compared without regard to case. A folder that is being renamed passes its own id, so
 * "Receipts" can become "receipts" without clashing with itself.
 */
const freeName = (call: Call, name: string, ownId?: string) => {
  const isTaken = cabinetOf(call).folders.some(
    folder => folder.id !== ownId && folder.name.toLowerCase() === name.toLowerCase(),
  );
  if (isTaken) throw badRequest('There is a folder of this name.', NAME_TAKEN);
  return checkedName(name);
};

const dayOf = (day: string) => {
  // Builds midnight in local time, which parsing the text as a date would not: a bare date is read
  // as UTC. Months count from 0, so "2024-03-05" passes 2 for March.
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return new Date(year, month - 1, date).getTime();
};

const sortKeys: Record<DocumentsSortingOption, (document: Document) => string> = {
  // ISO text has its parts from year down to millisecond in fixed places, so comparing it as text
  // gives the order in time.
  [DocumentsSortingOption.date]: ({ modifiedOn = '' }) => new Date(modifiedOn).toISOString(),
  [DocumentsSortingOption.alphabetical]: ({ displayName }) => displayName.toLowerCase(),
  [DocumentsSortingOption.folder]: ({ folderName = '' }) => folderName.toLowerCase(),
  [DocumentsSortingOption.type]: ({ type }) => type,
};

const sorted = <T>(list: readonly T[], keyOf: (entry: T) => string, direction: string | undefined) => {
  // Any direction but ascending, a missing one included, sorts downwards.
  const sign = direction === SortDirection.Ascending ? 1 : -1;
  // Sorts a copy, since sorting in place would reorder the cabinet's own folders. The numeric
  // comparison puts "Load 9" before "Load 10".
  return [...list].sort((a, b) => sign * keyOf(a).localeCompare(keyOf(b), 'en', { numeric: true }));
};

const counted = <Key extends object>(keys: readonly Key[]) => {
  const counts = new Map<string, Key & { count: number }>();
  for (const key of keys) {
    // A Map compares objects by identity, so equal keys are matched by their JSON text. That needs
    // the properties in the same order in each key. Two papers of March 2024 give one entry with
    // count 2, and entries stay in the order in which they first appeared.
    const name = JSON.stringify(key);
    counts.set(name, { ...key, count: (counts.get(name)?.count ?? 0) + 1 });
  }
  return [...counts.values()];
};

const found = (call: Call): Document[] => {
  const { query } = call;
  const cabinet = cabinetOf(call);
  const [type, folderType, folderId] = ['documentType', 'folderType', 'folderId'].map(name =>
    optionalText(query, name),
  );
  const [from, to] = ['fromCreated', 'toCreated'].map(name => optionalText(query, name));
  // The days are compared on the stored paper, which has its time in milliseconds; type and folder
  // are compared on the finished record. The last day counts in full because a day's 86,400,000
  // milliseconds are added to its midnight: the same day as from and to finds what was created on
  // that day.
  return cabinet.papers
    .filter(
      ({ createdAt }) => (!from || createdAt >= dayOf(from)) && (!to || createdAt < dayOf(to) + 86_400_000),
    )
    .map(paper => documentOf(cabinet, paper))
    .filter(
      document =>
        (!type || type === DOCUMENT_TYPE_ALL || document.type === type) &&
        (!folderType || document.folderType === folderType) &&
        (!folderId || document.folderId === folderId),
    );
};

export const documents: Route[] = [
  get('/documents', call => {
    const { query } = call;
    const all = found(call);
    const key =
      sortKeys[(optionalText(query, 'sortBy') ?? DocumentsSortingOption.date) as DocumentsSortingOption];
    const offset = optionalNumber(query, 'offset') ?? 0;
    // The counts cover all matches, not just the page, so they stay the same while the user leafs
    // through.
    const dates = all.map(({ createdOn = '' }) => new Date(createdOn));
    const answer = {
      documents: sorted(all, key, optionalText(query, 'SortDirection')).slice(
        offset,
        offset + (optionalNumber(query, 'limit') ?? all.length),
      ),
      metadata: {
        totalResultCount: all.length,
        periodDataCounts: counted(
          dates.map(date => ({ year: date.getFullYear(), month: date.getMonth() + 1 })),
        ),
        typeDataCounts: counted(all.map(({ type }) => ({ type }))),
      },
    };
    return selectFields(answer, optionalText(query, 'fields'));
  }),
  postUpload('/documents', call => {
    const { query } = call;
    const { name, type, content } = uploadedFile(call);
    // Takes what follows the last dot: "scan.final.PDF" gives "pdf". A name without a dot is taken
    // whole.
    const extension = name.split('.').pop()?.toLowerCase() ?? '';
    // A PDF has to show its mark within the first 1024 bytes. Other files are judged by extension
    // and declared type alone, which have to agree.
    const isWhatItSays = extension !== 'pdf' || content.subarray(0, 1024).includes('%PDF');
    if (!extensionsSupportedByUpload.includes(extension) || type !== getMimeType(extension) || !isWhatItSays)
      throw badRequest('Such files are not taken.', WRONG_TYPE);
    if (content.length > LARGEST_FILE) throw new ServiceError(413, 1, 'The file is too large.');
    const isCustom = text(query, 'folderType') === FOLDER_TYPE_CUSTOM;
    const now = Date.now();
    const cabinet = cabinetOf(call);
    // The checks of name, type and folder run while this object is built, so a refusal leaves the
    // cabinet unchanged. The number of papers in the id keeps two uploads within one millisecond
    // apart. A paper without a folder id counts as unsorted.
    const paper = {
      id: `d-${now}-${cabinet.papers.length}`,
      displayName: checkedName(text(query, 'displayName')),
      extension,
      type: checkedType(text(query, 'type')),
      fileSize: content.length,
      folderId: isCustom ? folderOf(call, text(query, 'folderId')).id : undefined,
      createdAt: now,
      modifiedAt: now,
    };
    cabinet.papers.push(paper);
    // The content is stored apart from the paper, under the same id, by which the download finds
    // it.
    cabinet.files.set(paper.id, content);
    return documentOf(cabinet, paper);
  }),
  get('/documents/types', () => ({ types: documentTypes })),
  get('/documents/:id', call => {
    const { id, extension } = paperOf(call);
    return new Reply(cabinetOf(call).files.get(id) ?? '', { 'Content-Type': getMimeType(extension) });
  }),
  jsonPatch('/documents/:id', call => {
    const { body } = call;
    const paper = paperOf(call);
    // Only fields that are present are changed; the others keep their values.
    if ('displayName' in body) paper.displayName = checkedName(text(body, 'displayName'));
    if ('type' in body) paper.type = checkedType(text(body, 'type'));
    if ('folderType' in body) {
      // Any folder type but the custom one takes the paper out of its folder.
      const isCustom = body.folderType === FOLDER_TYPE_CUSTOM;
      paper.folderId = isCustom ? folderOf(call, text(body, 'folderId')).id : undefined;
    }
    paper.modifiedAt = Date.now();
    return documentOf(cabinetOf(call), paper);
  }),
  post('/documents/delete', call => {
    const ids = texts(call.body, 'documentsGuids');
    const cabinet = cabinetOf(call);
    // One unknown id refuses the whole request before anything is removed. An empty list passes
    // and removes nothing.
    if (!ids.every(id => cabinet.papers.some(paper => paper.id === id))) throw notFound('No such document.');
    // The list is replaced, not emptied in place, so code has to hold on to the cabinet and not to
    // its old list of papers.
    cabinet.papers = cabinet.papers.filter(({ id }) => !ids.includes(id));
  }),
  post('/documents/send', call => {
    const { body } = call;
    text(body, 'recipientName');
    text(body, 'recipientCompanyName');
    const ids = texts(body, 'documents');
    const papers = cabinetOf(call).papers.filter(({ id }) => ids.includes(id));
    // Comparing the lengths finds unknown ids. An id given twice is refused too, because it finds
    // only one paper.
    if (ids.length === 0 || papers.length !== ids.length) throw notFound('No such document.');
    if (papers.reduce((sum, { fileSize }) => sum + fileSize, 0) > LARGEST_MAIL)
      throw badRequest('Too much for one message.');
    const sendBy = text(body, 'sendBy');
    // Here neither a mail address nor a fax number is asked for.
    if (flag(body, 'sendToVavoravFunding')) return;
    // Each check is tied to the other way of sending, so any value besides fax and email asks for
    // both.
    if (sendBy !== DocumentSendType.fax) text(body, 'recipientEmail');
    if (sendBy !== DocumentSendType.email) text(body, 'recipientFax');
  }),

  get('/documents/folders/default', call => ({
    folders: [
      {
        type: FOLDER_TYPE_UNSORTED,
        name: FOLDER_TYPE_UNSORTED,
        fileCount: cabinetOf(call).papers.filter(({ folderId }) => !folderId).length,
      },
    ],
  })),
  get('/documents/folders/custom', call => {
    const { query, world } = call;
    const cabinet = cabinetOf(call);
    const sortBy = optionalText(query, 'sortBy');
    const offset = optionalNumber(query, 'offset') ?? 0;
    const all = sorted(
      cabinet.folders,
      ({ name, loadId, accessedAt }) => {
        if (sortBy === CustomFoldersSort.Name) return name.toLowerCase();
        // The digit in front puts folders with a load into a group of their own: 1700000000000
        // becomes 11700000000000 with a load and 01700000000000 without. As numbers the first is
        // larger, so sorting downwards lists folders with a load first, the latest used at the top
        // of each group.
        return `${sortBy === CustomFoldersSort.HasLoad ? Number(!!loadId) : ''}${accessedAt}`;
      },
      optionalText(query, 'sortDirection'),
    );
    return {
      customFolders: all
        .slice(offset, offset + number(query, 'limit'))
        .map(folder => folderRecord(world, cabinet, folder)),
    };
  }),
  post('/documents/folders/custom', call => {
    const { world, body } = call;
    const cabinet = cabinetOf(call);
    const loadId = optionalText(body, 'loadId');
    // A load has at most one folder made here: asking again returns the existing one, and a name
    // in the body is ignored. Only folders without a load go through freeName.
    const folder = loadId
      ? (cabinet.folders.find(known => known.loadId === loadId) ??
        addFolder(cabinet, nameForLoad(world, loadId), loadId))
      : addFolder(cabinet, freeName(call, text(body, 'name')));
    return folderRecord(world, cabinet, folder);
  }),
  get('/documents/folders/custom/:id', call => folderRecord(call.world, cabinetOf(call), folderOf(call))),
  jsonPatch('/documents/folders/custom/:id', call => {
    const folder = folderOf(call);
    // The name is checked before it is assigned, so a refused one leaves both name and access time
    // alone.
    folder.name = freeName(call, text(call.body, 'name'), folder.id);
    folder.accessedAt = Date.now();
    return folderRecord(call.world, cabinetOf(call), folder);
  }),
  remove('/documents/folders/custom/:id', call => dropFolder(cabinetOf(call), folderOf(call).id)),
  get('/loads/:id/folder', call => {
    const { load } = postedLoad(call);
    const cabinet = cabinetOf(call);
    const folder = cabinet.folders.find(({ loadId }) => loadId === load.id);
    // A load without a folder is no error and gets an empty record.
    return folder ? folderRecord(call.world, cabinet, folder) : {};
  }),
];
