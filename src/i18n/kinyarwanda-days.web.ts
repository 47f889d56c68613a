const months = {
  short: ['Mut.', 'Gas.', 'Wer.', 'Mat.', 'Gic.', 'Kam.', 'Nya.', 'Kan.', 'Nze.', 'Ukw.', 'Ugu.', 'Uku.'],
  long: [
    ...['Mutarama', 'Gashyantare', 'Werurwe', 'Mata', 'Gicurasi', 'Kamena'],
    ...['Nyakanga', 'Kanama', 'Nzeri', 'Ukwakira', 'Ugushyingo', 'Ukuboza'],
  ],
};
const weekdays = {
  short: ['Cyu.', 'Mbe.', 'Kab.', 'Gtu.', 'Kan.', 'Gnu.', 'Gnd.'],
  long: [
    ...['Ku cyumweru', 'Kuwa mbere', 'Kuwa kabiri', 'Kuwa gatatu'],
    ...['Kuwa kane', 'Kuwa gatanu', 'Kuwa gatandatu'],
  ],
};
const english = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** Browsers lack them, and write "M01 2, Sat". */
export function withDayNames(text: string, tag: string, { month, weekday }: Intl.DateTimeFormatOptions) {
  if (tag !== 'rw') return text;
  return text
    .replace(/M(\d\d)/, (code, number) => months[month === 'long' ? 'long' : 'short'][number - 1] ?? code)
    .replace(/\b(Sun|Mon|Tue|Wed|Thu|Fri|Sat)\b/, (day) => {
      return weekdays[weekday === 'long' ? 'long' : 'short'][english.indexOf(day)] ?? day;
    });
}
