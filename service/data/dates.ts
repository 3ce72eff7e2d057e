const days = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

const two = (value: number) => String(value).padStart(2, '0');

/** "Tue, 15 Mar 2022 16:30:00 GMT": the wall clock of the place, whatever the "GMT" says. */
export const serverDate = (date: Date): string =>
  `${days[date.getDay()]}, ${two(date.getDate())} ${months[date.getMonth()]} ${date.getFullYear()} ` +
  `${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())} GMT`;

/** Eastern daylight time, called GMT: so the service writes the dates of folders and of asked-for calls. */
export const easternDate = (time: number) => new Date(time - 4 * 3_600_000).toUTCString();

export const dayFromToday = (offset: number, minutes = 0): Date => {
  const date = new Date();
  date.setHours(0, minutes, 0, 0);
  date.setDate(date.getDate() + offset);
  return date;
};

/** "2022-03-15" of a service date. */
export const isoDay = (text: string): string => {
  const [, day, month = '', year] = /(\d{2}) (\w{3}) (\d{4})/.exec(text) ?? [];
  return `${year}-${two(months.indexOf(month) + 1)}-${day}`;
};

export const dateOfIsoDay = (day: string): Date => {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return new Date(year, month - 1, date);
};
