/*
 * Holds the help answers as Markdown in one array. Position is the only link to a question:
 * `faq.ts` gives entry 0 to `question1` and entry 24 to `question25`, so an insertion or a move
 * needs the same change in the keys, and the test that counts 25 does not notice a swap. The
 * shared snippets are put in once, at import, and so must be declared above the array. Figures in
 * the texts are typed by hand: in the profit example 800 / 6.5 x $3.90 gives $480, and $2,000 -
 * $480 - $150 gives $1,370, so a new input means new results.
 */
import { Device } from '@/platform/device';

/**
 * The closing line that many answers share. They put it after a blank line, because Markdown would
 * otherwise run it into the last step of the list above. Answers that already point to support in
 * their own words, such as the one about filters, do without it. The link names an action and not
 * a web page. The same holds for the other links in the answers (`mail`, `locationsettings`,
 * `getpaidfaster`, `reportbug`), so whatever opens them has to know each name, and a name changed
 * here must change there too.
 */
const needHelp = 'Still stuck? [Call support](tvxhelp://tel).';

/**
 * The steps differ in number and wording by platform, so each branch is a complete list and not a
 * sentence with a few words exchanged. Both end with background access and the precise position,
 * which real-time truck posts rely on to follow the phone. The lines after the first start at the
 * left margin because a template literal keeps its indentation, and Markdown reads four leading
 * spaces as code or as part of the item before. The bold words are labels that the user looks for
 * in the system settings, so they have to match those and not the app's own terms.
 */
const location = Device.isiOS
  ? `1. [Open the settings of the app](tvxhelp://locationsettings).
2. Tap **Location**.
3. Choose **Always**, and leave **Precise Location** on.`
  : `1. [Open the settings of the app](tvxhelp://locationsettings).
2. Tap **Permissions**, then **Location**.
3. Choose **Allow all the time**, and leave **Use precise location** on.`;

/**
 * Only the second half of an answer: "the switch" is the one that the sentence before
 * `${notifications}` describes, so the text makes no sense when used alone. The order of the taps
 * differs: the first branch goes through the list of notifications to the app, the second through
 * the list of apps to its notifications. The second serves every platform for which `Device.isiOS`
 * is false. The last answer, about deleting the account, chooses by the same flag inside its own
 * text, twice: for the way to delete, and for the remark about a mistake, which is left out where
 * support does the deletion anyway.
 */
const notifications = Device.isiOS
  ? `If the switch does not turn on, open the **Settings** of your phone, tap **Notifications**, then **Trelvix**, and turn on **Allow Notifications**.`
  : `If the switch does not turn on, open the **Settings** of your phone, tap **Apps**, then **Trelvix**, then **Notifications**, and allow them.`;

/** One for each question of `T.moreScreen.help.faq`, in their order. */
export const faqAnswers = [
  `1. Open the **Search** tab.
2. Set where you want to pick up, and where you want to go if that matters.
3. Choose the pickup dates, your trailer type and the length and weight that you have room for.
4. The button at the bottom counts the loads that match. Tap it to see them.

**My truck** fills in trailer type, length and weight for you.

${needHelp}`,

  `**To filter**, tap **Filter** above the results. You can narrow them down by trip length, age of the post, credit rating, days-to-pay and more.

**To sort**, open **Sort by** and choose what matters most, for example deadhead, rate per mile or pickup date.

If nothing matches, look at the similar loads below the results, or widen the radius.

[Call](tvxhelp://tel) or [write to support](tvxhelp://mail) if a load that you expect is missing.`,

  `1. Run the search.
2. Tap **Save search** above the results.

You find it again in the **Search** tab under **Saved**. The searches that you ran last are kept under **Recent**, without saving them.

${needHelp}`,

  `1. Run the search that you want to be told about.
2. Tap **Set alert** above the results.

You can have up to 10 alerts. To end one, open its search and tap **Remove alert**.

Alerts reach your phone only while notifications are allowed: see **More**, **Settings**, **Notifications**.

${needHelp}`,

  `Open the load. At the bottom you see every way that the company offers:

- **Call** is the fastest. Loads go quickly.
- **Message** starts a conversation in the app.
- **Email** sends a short form.

Have your MC or DOT number at hand.`,

  `1. Open a load that takes bids, and tap the bid button.
2. Check that you meet the requirements.
3. Enter your price and send it.

Follow your bids under **More**, **Bids**. For an interactive bid the company can accept, reject or send a counteroffer there. For other bids it answers by phone, message or email.`,

  `Open the load and tap **Save load**. You find it again in the **My loads** tab.

Tap the same button again to remove it from there.

Saving a load does not book it: others can still take it. To book it, agree with the company that posted it.

${needHelp}`,

  `Open the load and tap **Hide**. It disappears from your results.

To hide every load of a company, block the company instead.

${needHelp}`,

  `The status is your own record of how far you are with a load. Open the load and tap **Update status**.

- **Booked**: you agreed with the company that you take the load.
- **Pickup complete**: the freight is on your truck.
- **Delivered**: the freight has arrived.

Each step reminds you of the papers that belong to it. If plans change, call the company: the status does not tell them why.

${needHelp}`,

  `A fuel advance pays you a part of the freight rate before you are paid for the load. Our partner Vavorav Funding provides it, for a fee.

1. Open **More**, then **Fuel advance**.
2. The first time, tell the partner about your business. He will get in touch.
3. For each request, enter the amount, choose how you want the money, and add the rate confirmation and the bill of lading.

To be paid for the whole load, see [Get paid faster](tvxhelp://getpaidfaster).`,

  `Our partner Vavorav Funding buys your invoice and pays you early, for a fee, so that you need not wait for the company to pay.

1. Open [Get paid faster](tvxhelp://getpaidfaster).
2. Choose when you want the money and the folder of the load.
3. Add your invoice or let the partner write it, and add the rate confirmation and the bill of lading.`,

  `1. Open the **Post** tab.
2. Create a real-time or a scheduled post.
3. Set where your truck is or will be, where you want to go, and what it can carry.
4. Tap **Post truck**.

Companies that have a fitting load can then find and call you. A verified phone number makes your post stand out.`,

  `## Real-time
The post follows the location of your phone. Use it when you are ready for a load now. It works best when the app may use your location all the time.

## Scheduled
The post names a place and a date. Use it to find a load ahead of time, for the day and the place where you will be empty.`,

  `1. Open a load of that company.
2. Tap the menu at the top right.
3. Choose **Block company**.

You no longer see its loads. To undo this, open **More**, **Companies**, **Blocked**.`,

  `1. Open a load of that company.
2. Tap the menu at the top right.
3. Choose **Favorite company**, or **Onboarded company** if you have already signed up with them.

Both marks show on all loads of the company, and you can filter your results by them. Only you see them. The lists are under **More**, **Companies**.

${needHelp}`,

  `Both help you to judge whether and when you will be paid.

- **Credit rating** is a score from 0 to 100 by a credit agency. Higher is better.
- **Days-to-pay** is how many days the company takes on average to pay an invoice. Lower is better.

They are reports by others about the past, and no promise. A company without figures is not a bad one: the agency may just not know it.

${needHelp}`,

  `1. Open **More**, then **Rate check**.
2. Enter where the trip starts and ends, and choose the trailer.

You see the average market rate of the lane with its low and high, and how it changed over time. There are figures for van, reefer and flatbed, where enough loads were reported.`,

  `Open **More**, then **Profit calculator**. Inside of a load you find it already filled in with what the post says.

## What you enter

| Field | Example |
| --- | --- |
| Rate | $2,000 |
| Miles | 800 |
| Miles per gallon (MPG) | 6.5 |
| Price of a gallon | $3.90 |
| Tolls, dispatch and other fees | $150 |

## What you get

| Result | Example |
| --- | --- |
| Fuel: miles / MPG x price | $480 |
| Fees | $150 |
| **Profit: rate - fuel - fees** | **$1,370** |

Set your own MPG under **More**, **Settings**, **Manage fuel mileage (MPG)**. Costs that you don't enter, such as insurance or repairs, are not part of the result.`,

  `## Add
Open **More**, then **My documents**, and add a new document. Scan it with the camera, or upload a photo or a file of less than 10 MB. Choose its type and its folder.

## Send
Open the menu of a document, choose **Send**, and enter an email address or a fax number. You can attach several documents.`,

  `A backhaul is a load that takes you back from where another one ends.

Open a load and look at **Backhauls**: it counts the loads that start near the drop-off. Tap it to see them.`,

  `1. Open **More**, then **Settings**, then **My truck**.
2. Tap a truck to change it, or create a new one.
3. Enter its name, trailer type, greatest length and greatest weight, and save.

The app uses these figures to fill in searches and truck posts.`,

  `With your location the app shows loads nearby, measures your deadhead, and keeps real-time truck posts where you are. Without it you can still search for loads by place.

${location}

${needHelp}`,

  `Open **More**, then **Settings**, then **Notifications**. The switch shows whether your phone lets the app notify you: of new loads for your alerts, of messages and of bids.

${notifications}

${needHelp}`,

  `Open **More**, then **Settings**.

- **Edit my profile** has your picture, name and phone number. We check a new number with a code.
- **Edit business profile** has the name, address, phone, DOT and MC number of your company. Only its administrator can change the logo.

You cannot change your email address in the app: [call](tvxhelp://tel) or [write to support](tvxhelp://mail).

Does something not save? [Report the problem](tvxhelp://reportbug).`,

  `${
    Device.isiOS
      ? 'Open **More**, then **Settings**, then **Privacy**, then **Delete account**, and confirm.'
      : '[Call support](tvxhelp://tel) and ask for it.'
  }

We then delete your account as soon as we can, with the personal information that you gave us, and write to you when it is done. If you pay for a subscription, end it first.

If you only want to stop using the app on this phone, sign out under **More**, **Settings**.

${Device.isiOS ? 'Did you ask for it by mistake? [Call support](tvxhelp://tel) at once. ' : ''}Did something go wrong? [Report the problem](tvxhelp://reportbug).`,
] as const;
