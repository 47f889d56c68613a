import { plainText } from './plain-text';

test.each([
  ['<p class="x">Two baths</p><p>One basin</p>', 'Two baths\nOne basin'],
  ['<ul><li>Tiles</li>\n<li>Glue &amp; sand</li></ul>', '• Tiles\n\n• Glue & sand'],
  ['One<br><BR/><br /><br>two', 'One\n\ntwo'],
  ['Write &lt;b&gt; for bold', 'Write <b> for bold'],
  ['<div> <p></p></div>', ''],
])('%j reads %j', (html, text) => {
  expect(plainText(html)).toBe(text);
});
