/** Markup that may stand in a page as it is. */
class Markup {
  constructor(readonly text: string) {}
}

type Piece = string | number | null | undefined | false | Markup | Markup[];

/** Everything that is put into the template is escaped, but markup made by it. */
export function html(parts: TemplateStringsArray, ...pieces: Piece[]) {
  return new Markup(String.raw({ raw: parts }, ...pieces.map(textOf)));
}

function textOf(piece: Piece): string {
  if (piece instanceof Markup) return piece.text;
  if (Array.isArray(piece)) return piece.map(textOf).join('');
  if (piece === null || piece === undefined || piece === false) return '';
  return String(piece).replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}
