/**
 * Splits a message into plain and linked parts: one combined pattern finds the matches, and the
 * group that matched decides the kind and URL of each link.
 */
type Link = { kind: 'web' | 'mail' | 'phone'; url: string };
type Part = { text: string; link?: Link };

/**
 * The last character may not be closing punctuation, so "call?a=1." ends at the 1 and the full
 * stop stays plain text.
 */
const web = String.raw`(?:https?:\/\/|www\.)[^\s<>"]*[^\s<>"'.,;:!?)\]]`;
const mail = String.raw`[\w.+-]+@[\w-]+(?:\.[\w-]+)*\.[a-z]{2,}`;
const phone = String.raw`(?<!\d)(?:\+?1[ .-]?)?(?:\(\d{3}\) ?|\d{3}[ .-])\d{3}[ .-]\d{4}(?!\d)`;
/**
 * The order of the groups is the order linkOf destructures them in. matchAll throws without the g
 * flag.
 */
const anyLink = new RegExp(`(${web})|(${mail})|(${phone})`, 'gi');

const linkOf = ([, address, email, number]: RegExpMatchArray): Link => {
  if (address) return { kind: 'web', url: /^https?:/i.test(address) ? address : `https://${address}` };
  if (email) return { kind: 'mail', url: `mailto:${email}` };
  // Keeps the digits only: "(972) 555-0142" becomes tel:9725550142.
  return { kind: 'phone', url: `tel:${number?.replace(/\D/g, '')}` };
};

/** Cuts a text at its web addresses, e-mail addresses and phone numbers. */
export const splitLinks = (text: string): Part[] => {
  const parts: Part[] = [];
  let end = 0;
  for (const match of text.matchAll(anyLink)) {
    // Skipped when a link starts right where the last part ended, so no empty part arises.
    if (match.index > end) parts.push({ text: text.slice(end, match.index) });
    parts.push({ text: match[0], link: linkOf(match) });
    end = match.index + match[0].length;
  }
  if (end < text.length) parts.push({ text: text.slice(end) });
  return parts;
};
