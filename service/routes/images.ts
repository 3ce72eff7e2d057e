/*
 * Stores and shows the pictures of users and their companies, and draws emblems and map tiles on
 * demand. Uploads pass through readPicture and are kept in memory per user, together with the type
 * they came with. Reading goes through show, which answers with the stored picture or with what
 * the route chose for a missing one. Emblems depend on an id or name and a size, so nothing is
 * stored for them.
 */
import { VerificationPointsTask } from '../../src/util/domain/verification';
import type { User } from '../data/accounts';
import { badRequest, notFound, ServiceError } from '../http/errors';
import { text } from '../http/fields';
import { type Call, get, open, putBytes, remove, Reply, type Route } from '../http/router';
import { drawEmblem } from '../images/emblem';
import { drawMapTile } from '../images/mapTile';
import { setTaskDone } from '../verificationTasks';
import { dataOf } from '../world';

const MAXIMUM_BYTES = 10_000_000;

type Picture = { bytes: Buffer; type: string };

const picturesOf = dataOf((_: User): { profile?: Picture; company?: Picture } => ({}));

/**
 * Throws before anything is stored, so a refused upload keeps the former picture. A file of
 * exactly the maximum size is still taken.
 */
const readPicture = ({ bytes, headers }: Call): Picture => {
  const type = headers['content-type'] ?? '';
  if (!type.startsWith('image/')) throw new ServiceError(415, 0, 'Only images are taken here.');
  if (bytes.length === 0) throw badRequest('The image is empty.');
  if (bytes.length > MAXIMUM_BYTES) throw new ServiceError(413, 0, 'The image is too large.');
  return { bytes, type };
};

const png = (bytes: Buffer) => new Reply(bytes, { 'Content-Type': 'image/png' });

const show = (picture: Picture | undefined, otherwise: () => Reply): Reply =>
  picture ? new Reply(picture.bytes, { 'Content-Type': picture.type }) : otherwise();

/**
 * As it never returns, it fits where show expects a function that gives a reply.
 */
const missing = () => {
  throw notFound('There is no picture.');
};

export const images: Route[] = [
  get('/profile/avatar', ({ user, query }) => {
    text(query, 'imageType');
    return show(picturesOf(user).profile, missing);
  }),
  putBytes('/profile/avatar', call => {
    picturesOf(call.user).profile = readPicture(call);
    // Reached only once the picture has been accepted and stored.
    setTaskDone(call.user, VerificationPointsTask.PROFILE_AVATAR);
  }),
  remove('/profile/avatar', ({ user }) => {
    delete picturesOf(user).profile;
    // Without a picture the task counts as open again.
    setTaskDone(user, VerificationPointsTask.PROFILE_AVATAR, false);
  }),
  get('/profile/:userId/avatar', ({ world, params }) => {
    const other = world.users.find(({ id }) => id === params.userId);
    // An unknown user and one without a picture both get an emblem drawn from the id, so this
    // route has no refusal of its own.
    return show(other && picturesOf(other).profile, () => png(drawEmblem(params.userId ?? '', 96)));
  }),

  // A company without a logo is answered with nothing, not with a refusal.
  get('/companies/avatar', ({ user }) => show(picturesOf(user).company, () => new Reply('', {}))),
  putBytes('/companies/avatar', call => {
    picturesOf(call.user).company = readPicture(call);
  }),
  remove('/companies/avatar', ({ user }) => {
    delete picturesOf(user).company;
  }),
  get('/companies/:id/avatar', ({ params }) => png(drawEmblem(params.id ?? '', 96))),

  open.get('/images/:name.png', ({ params }) => png(drawEmblem(params.name ?? '', 64))),
  open.get('/tiles/:zoom/:column/:row.png', ({ params }) => {
    const tile = drawMapTile(Number(params.zoom), Number(params.column), Number(params.row));
    // Tiles are SVG although their path ends in .png, so the type has to be set here. Clients may
    // keep a tile for a day, which is 86,400 seconds.
    return new Reply(tile, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' });
  }),
];
