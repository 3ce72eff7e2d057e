/*
 * Supplies the messages that the service itself sends to a user. A user with history gets the
 * seven texts twice, fourteen messages in all, while anyone else gets just the first text. Each
 * message is 61 hours older than the one before it, starting at 5 hours, so the list is newest
 * first without sorting; the first three are unread. Ids are numbered by position, from 6f1d0001
 * on, so the two copies of a text still differ.
 */
import { type InternalMessage, MessageType } from '../../src/util/domain/message';
import type { User } from '../data/accounts';
import { dataOf } from '../world';

/**
 * Built once when the module loads and placed inside the newsletter about rates. The titles must
 * stay in step with the cells: the lane, three rates and a count.
 */
const table = `<table border="1" cellpadding="8"><tr>${['Lane', 'Van', 'Reefer', 'Flatbed', 'Loads a day']
  .map(title => `<th>${title}</th>`)
  .join('')}</tr>
<tr><td>Dallas, TX to Atlanta, GA</td><td>$2.14</td><td>$2.51</td><td>$2.66</td><td>212</td></tr>
<tr><td>Chicago, IL to Columbus, OH</td><td>$2.48</td><td>$2.90</td><td>$2.71</td><td>164</td></tr></table>`;

/**
 * Type, subject and HTML content, in that order. The order of the entries also sets their age and
 * whether they are unread. The contents differ in what they ask of a reader: links, mail and phone
 * addresses, a table, lists, and one script that replaces the page's body if it is run.
 */
const texts: readonly (readonly [MessageType, string, string])[] = [
  [
    MessageType.Announcement,
    'Talk to brokers without picking up the phone',
    `<p>Hello,</p><p>the <b>Message</b> button now stands beside the call button of most loads. Brokers answer
    within minutes, and you keep what was agreed in writing.</p>
    <p><a href="https://www.trelvix.example/news/messages">Read how other carriers use it</a></p>`,
  ],
  [
    MessageType.ServiceRelated,
    'Planned maintenance on Sunday night',
    `<p>We are changing the oil on <b>Sunday from 2 to 4 am Central</b>. Searching works all the time; posts and
    messages may take a few minutes to go out.</p>`,
  ],
  [
    MessageType.Newsletter,
    'What the lanes paid this week',
    `<h2>Rates a mile</h2>${table}<p>Rates are averages of booked loads.</p>
    <script>document.body.innerHTML = '<h1>A script has run</h1>'</script>`,
  ],
  [
    MessageType.Promotion,
    'Save up to 42 cents a gallon',
    `<p>Fill up at more than 1,900 truck stops with the fuel card of our partner. No fees, no minimum.</p>
    <p>Questions? <a href="mailto:fuel@trelvix.example">Write to us</a> or call <a href="tel:+19725550199">972-555-0199</a>.</p>`,
  ],
  [
    MessageType.Notice,
    'Your insurance certificate runs out in 30 days',
    '<p>Upload the new certificate under <b>My documents</b>, so that brokers can go on booking you.</p>',
  ],
  [
    MessageType.Notice,
    'A new device has signed in',
    '<p>Somebody has signed in to your account from a new phone. If this was you, there is nothing to do.</p>',
  ],
  [
    MessageType.Newsletter,
    'Five ways to lose less time at the dock',
    `<ol><li>Ask for the appointment in writing.</li><li>Be there 15 minutes early.</li><li>Note the time when you
    back in.</li><li>Send the broker a message after the first free hour.</li><li>Keep the signed papers.</li></ol>`,
  ],
];

/** Messages of the service to the user, the newest first. */
export const inboxOf = dataOf((user: User): InternalMessage[] =>
  (user.hasHistory ? [...texts, ...texts] : texts.slice(0, 1)).map(([type, subject, content], index) => ({
    guid: `6f1d${String(index + 1).padStart(4, '0')}`,
    type,
    subject,
    content,
    sentOn: new Date(Date.now() - (5 + index * 61) * 3_600_000).toISOString(),
    read: index > 2,
  })),
);
