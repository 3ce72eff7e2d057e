import { AppConfig } from '@/platform/config';
import { VerifiedLoginRoute } from './verifiedLogin';

export type DeepLinkRoute = {
  doesMatch: (path: string) => boolean;
  /** The link started the app. */
  onOpenApp: (query: string) => void;
  onResumeApp: (query: string) => void;
};

const routes: readonly DeepLinkRoute[] = [VerifiedLoginRoute];

const parse = (link: string) => {
  try {
    return new URL(link.replace(/^http:/i, 'https:'));
  } catch {
    return undefined;
  }
};

/** Path and query of a link to the members site; nothing for any other link. */
export const membersPathOf = (link: string, root = AppConfig.AppMembersRoot) => {
  const url = parse(link);
  const members = parse(root);
  if (!url || url.origin !== members?.origin) return undefined;
  const base = members.pathname.replace(/\/$/, '');
  const query = url.search.slice(1);
  if (!url.pathname.startsWith(`${base}/`) || query.includes('?')) return undefined;
  return { path: url.pathname.slice(base.length), query };
};

/** Takes the user where a link from outside leads. Links that mean nothing here are dropped. */
export const routeDeepLink = (link: string | null | undefined, isOpeningApp = false) => {
  const target = link ? membersPathOf(link) : undefined;
  const route = target && routes.find(({ doesMatch }) => doesMatch(target.path));
  if (!route) return;
  if (isOpeningApp) route.onOpenApp(target.query);
  else route.onResumeApp(target.query);
};
