/*
 * Keeps each user's papers and folders in memory and turns them into the records that the app
 * reads. A cabinet is filled from the past papers when the user has a history. Reading it through
 * papersOf first brings the folders in line with the booked loads, so callers should take the
 * cabinet from there. Times are kept as milliseconds and become text only in the records.
 */
import { randomUUID } from 'node:crypto';
import {
  CustomFolderStatus,
  type Document,
  type DocumentFolder,
  FOLDER_TYPE_CUSTOM,
  FOLDER_TYPE_UNSORTED,
} from '../../src/util/domain/document';
import { LoadProgress } from '../../src/util/domain/load';
import type { User } from '../data/accounts';
import { easternDate } from '../data/dates';
import { createPdf } from '../images/pdf';
import { loadDataOf } from '../search/userData';
import { dataOf, type World } from '../world';
import { pastPapers } from './pastPapers';
import { photographPaper } from './pictures';

/**
 * The name and type of the folder are not kept here; documentOf works them out from folderId.
 */
export type Paper = Required<Pick<Document, 'id' | 'displayName' | 'extension' | 'type' | 'fileSize'>> & {
  /** Of a custom folder; without it the document is unsorted. */
  folderId?: string;
  createdAt: number;
  modifiedAt: number;
};

/**
 * With a loadId, the folder follows the booking of that load; without one, papersOf leaves it
 * alone.
 */
export type Folder = {
  id: string;
  name: string;
  createdAt: number;
  accessedAt: number;
  loadId?: string;
  /** The folder of a load goes when the load is available again. */
  wasBooked?: boolean;
};

export const documentTypes = [
  { enumName: 'RateConfirmation', description: 'Rate confirmation' },
  { enumName: 'BillOfLading', description: 'Bill of lading' },
  { enumName: 'LumperReceipt', description: 'Lumper receipt' },
  { enumName: 'ProofOfDelivery', description: 'Proof of delivery' },
  { enumName: 'Invoice', description: 'Invoice' },
  { enumName: 'FuelReceipt', description: 'Fuel receipt' },
  { enumName: 'Insurance', description: 'Certificate of insurance' },
  { enumName: 'Other', description: 'Other' },
];

type Cabinet = {
  papers: Paper[];
  folders: Folder[];
  /** By document; a file outlives its document, for whoever got it. */
  files: Map<string, Buffer>;
};

const DAY = 86_400_000;

const seeded = (user: User): Cabinet => {
  const cabinet: Cabinet = { papers: [], folders: [], files: new Map() };
  if (!user.hasHistory) return cabinet;
  const now = Date.now();
  for (const { folder, loadId, daysAgo, papers } of pastPapers) {
    const createdAt = now - daysAgo * DAY;
    // A drawer without a folder gives no id, so its papers stay unsorted.
    const id = folder && `f-${cabinet.folders.length + 1}`;
    if (folder && id) {
      // A folder with a load starts as booked, so papersOf drops it at once if the user's load is
      // not booked.
      cabinet.folders.push({
        id,
        name: folder,
        createdAt,
        accessedAt: createdAt,
        loadId,
        wasBooked: !!loadId,
      });
    }
    // A paper without an age of its own is as old as its folder: in a folder of 9 days, one marked
    // 6 is dated 6 days ago.
    papers.forEach(([displayName, type, isPhoto, age = daysAgo], index) => {
      // The photos differ by their place in the folder: 6, 9, 12, 15 or 18 lines, then again from
      // 6.
      const content = isPhoto
        ? photographPaper(6 + (index % 5) * 3)
        : createPdf(displayName, [folder ?? '', user.company?.name ?? '']);
      const at = now - age * DAY;
      const paper = {
        id: `d-${cabinet.papers.length + 1}`,
        displayName,
        extension: isPhoto ? 'png' : 'pdf',
        type,
        fileSize: content.length,
        folderId: id,
        createdAt: at,
        modifiedAt: at,
      };
      cabinet.papers.push(paper);
      cabinet.files.set(paper.id, content);
    });
  }
  return cabinet;
};

/**
 * The functions below change the cabinet in place, so they count on getting the same one back for
 * a user.
 */
const cabinetOf = dataOf(seeded);

/**
 * A load that the user has no data for counts as available, that is, not booked.
 */
const isBooked = (user: User, loadId: string) =>
  (loadDataOf(user).get(loadId)?.progress ?? LoadProgress.LoadAvailable) !== LoadProgress.LoadAvailable;

/**
 * The papers outlive the folder and become unsorted. The list of folders is replaced rather than
 * cut, which lets papersOf call this while it walks the old list.
 */
export const dropFolder = (cabinet: Cabinet, id: string) => {
  cabinet.folders = cabinet.folders.filter(folder => folder.id !== id);
  for (const paper of cabinet.papers) if (paper.folderId === id) paper.folderId = undefined;
};

/**
 * It does not mark the folder as booked, so one made for a load that is still available stays
 * until the load has been booked and given back.
 */
export const addFolder = (cabinet: Cabinet, name: string, loadId?: string): Folder => {
  const now = Date.now();
  const folder = { id: randomUUID(), name, loadId, createdAt: now, accessedAt: now };
  cabinet.folders.push(folder);
  return folder;
};

/**
 * A load that has left the board has no cities to show, so its number has to do: "Load 48200083".
 */
export const nameForLoad = (world: World, loadId: string) => {
  const posted = world.board.find(loadId);
  return posted ? `${posted.from.city} to ${posted.to.city}` : `Load ${loadId}`;
};

/** The user's papers as they are now: each load that he has booked has a folder, and no other has. */
export const papersOf = (world: World, user: User): Cabinet => {
  const cabinet = cabinetOf(user);
  for (const folder of cabinet.folders) {
    if (!folder.loadId) continue;
    // Only a folder seen as booked before is dropped; the mark tells a booking that ended from one
    // that never was.
    if (isBooked(user, folder.loadId)) folder.wasBooked = true;
    else if (folder.wasBooked) dropFolder(cabinet, folder.id);
  }
  for (const loadId of loadDataOf(user).keys()) {
    // Any folder with this loadId will do, also one that was added by hand, so a load does not get
    // a second one.
    if (isBooked(user, loadId) && !cabinet.folders.some(folder => folder.loadId === loadId))
      addFolder(cabinet, nameForLoad(world, loadId), loadId);
  }
  return cabinet;
};

/**
 * The two times are taken out here so that the raw numbers do not reach the document. A folderId
 * that matches no folder reads as unsorted.
 */
export const documentOf = (cabinet: Cabinet, { createdAt, modifiedAt, ...paper }: Paper): Document => {
  const folder = cabinet.folders.find(({ id }) => id === paper.folderId);
  return {
    ...paper,
    folderType: folder ? FOLDER_TYPE_CUSTOM : FOLDER_TYPE_UNSORTED,
    folderName: folder?.name ?? FOLDER_TYPE_UNSORTED,
    createdOn: new Date(createdAt).toUTCString(),
    modifiedOn: new Date(modifiedAt).toUTCString(),
  };
};

/**
 * The files are counted anew for each record, so no counter has to be kept in step. The cities are
 * left out once the load is off the board.
 */
export const folderRecord = (world: World, cabinet: Cabinet, folder: Folder): DocumentFolder => {
  const posted = folder.loadId ? world.board.find(folder.loadId) : undefined;
  return {
    id: folder.id,
    name: folder.name,
    type: FOLDER_TYPE_CUSTOM,
    fileCount: cabinet.papers.filter(({ folderId }) => folderId === folder.id).length,
    status: CustomFolderStatus.Active,
    createdOn: easternDate(folder.createdAt),
    lastAccessedOn: easternDate(folder.accessedAt),
    ...(folder.loadId && { loadId: folder.loadId }),
    ...(posted && {
      origCity: posted.from.city,
      origState: posted.from.state,
      destCity: posted.to.city,
      destState: posted.to.state,
    }),
  };
};
