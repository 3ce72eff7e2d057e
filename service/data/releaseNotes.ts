/** The newest first, with the days since its release. */
export const releaseNotes = [
  {
    version: '4.12.0',
    days: 12,
    title: 'Bids and papers in one place',
    content: `- Follow your bids live: see whose turn it is, and accept or answer a counteroffer.
- Scan, sort and send the papers of a load from its own page.
- Ask for a fuel advance, or to get paid faster, step by step.`,
  },
  {
    version: '4.11.2',
    days: 40,
    title: 'Steadier truck posts',
    content: `- Real-time truck posts keep up with your location after a restart of the app.
- What you typed is still there when the connection fails.`,
  },
  {
    version: '4.11.0',
    days: 71,
    title: 'Dark mode',
    content: `- Choose dark mode under **More**, **Settings**, or let the app follow your phone.
- Look at loads on a map, and search the area that you see.`,
  },
  {
    version: '4.10.0',
    days: 118,
    title: 'Know what a load pays',
    content: `- Rate check shows the average market rate of a lane.
- The profit calculator takes fuel, tolls and fees off the rate.`,
  },
] as const;
