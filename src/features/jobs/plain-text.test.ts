import { plainText } from './plain-text';

test.each([
  ['<p class="x">Two baths</p><p>One basin</p>', 'Two baths\nOne basin'],
  ['<ul><li>Tiles</li>\n<li>Glue &amp; sand</li></ul>', '• Tiles\n\n• Glue & sand'],
  ['One<br><BR/><br /><br>two', 'One\n\ntwo'],
  ['Write &lt;b&gt; for bold', 'Write <b> for bold'],
  ['<div> <p></p></div>', ''],
  ['Rooms <12 m2: 5,000. >12 m2: ask <b>me</b> first', 'Rooms <12 m2: 5,000. >12 m2: ask me first'],
  ['Write to <keza@example.com><o:p></o:p><hr/>', 'Write to <keza@example.com>'],
])('%j reads %j', (html, text) => {
  expect(plainText(html)).toBe(text);
});
