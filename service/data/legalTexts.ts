/**
 * Two long texts in Markdown, the terms and the privacy policy, each kept as one template string.
 * The opening backtick stands right before the first heading, so the text starts without an empty
 * line. Lines begin at the left margin because any indentation would become part of the text, and
 * four spaces could turn a paragraph into a code block. Links use a custom scheme instead of web
 * addresses, so whatever shows the text has to handle them.
 */
export const termsOfService = `# Terms of service

These are the rules for using Trelvix. We have kept them short and plain. By using the app you agree to them.

## What Trelvix does
Trelvix shows loads that brokers and shippers post, and lets you contact them, bid, post your trucks and keep your papers. We bring the two sides together. We do not own the loads, we do not carry them, and we are no party to what you agree on.

## What you take care of
- Give true details about yourself and your company, and keep your password to yourself.
- Check a load, its pay and whoever posted it before you drive.
- Hold the authority and the insurance that a load needs.
- Do not use the app while you drive. The road comes first.
- Do not copy the loads in bulk, harass others or pretend to be somebody else. We may close an account that does.

## Figures are estimates
Mileage, tolls, fuel costs, profit, market rates, credit ratings and days-to-pay help you to decide. They can be wrong or out of date, so check what matters to you.

## Partners
Fuel advances, factoring, fuel cards, roadside help and help with your authority come from other companies. What you agree on with them is between you and them, on their terms.

## Your papers and messages
They stay yours. We keep them so that you can use them, and send them only to whom you choose.

## When something does not work
We try to keep the service running, but cannot promise that it always does. Do not let a deadline depend on it alone.

## Leaving
You can stop using the app at any time, and ask us to delete your account. End a paid subscription first.

Questions? [Write to us](tvxhelp://mail) or [call us](tvxhelp://tel).`;

/**
 * Much of this describes how the app behaves: when location is used, what is taken out of an error
 * report, what stays after signing out and what a support agent can see. A change to such behavior
 * calls for a change here as well, and so does renaming the menu entries that the last section
 * writes in bold. A backtick, or a dollar sign followed by a brace, would need a backslash, as it
 * would otherwise end the string or start an expression.
 */
export const privacyPolicy = `# Privacy policy

This page says what we know about you, why, and who else gets to see it.

## What you tell us
- Your name, email address, phone number and picture, and the details of your company. Companies that you contact see them, so that they know who is asking.
- Your trucks and truck posts. Companies that look for trucks see your posts.
- Your searches, saved loads, notes, bids and messages. No company sees your notes; bids and messages go to the company that you send them to.
- The documents that you upload. They go only to whom you send them.

## What the app finds out by itself
- **Your location**, if you allow it: to show loads nearby, to measure the way to a pickup, and to keep real-time truck posts where you are. If you allow it all the time, this also works while the app is closed. You can turn it off in the [settings of your phone](tvxhelp://locationsettings).
- **Your phone**: its model, its system, a number that tells it from others, and an address for notifications if you allow them.
- **How you use the app**: which screens and buttons, so that we can make them better.
- **Errors**: what went wrong, what you did just before, and what the app held at that moment, such as your last search. Your password, name and email address are taken out before a report leaves your phone.

## What stays on your phone
Your sign-in, your settings and your last search. Signing out removes your sign-in; the rest stays for the next time.

## Who else gets something
- A partner, such as for a fuel advance or roadside help, gets your name, how to reach you, and what you enter and attach for it. He gets this when you ask for his service, and not before.
- A support agent sees your screen only while you share it, after you said yes. Your password and verification codes are hidden from him. You can end it at any time.

## Your choice
You can change your details under **More**, **Settings**. To see what we hold about you, or to have your account and your personal information deleted, [write to us](tvxhelp://email) or [call us](tvxhelp://tel).`;
