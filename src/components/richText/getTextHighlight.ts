/** Cuts a text before and after every occurrence of the term, whatever its case. Joined, the pieces are the text. */
export function getTextHighlight(text: string, term?: string): string[] {
  if (!term) return [text];
  const searched = text.toLowerCase();
  const sought = term.toLowerCase();
  const pieces: string[] = [];
  let end = 0;
  for (let start = searched.indexOf(sought); start >= 0; start = searched.indexOf(sought, end)) {
    if (start > end) pieces.push(text.slice(end, start));
    end = start + sought.length;
    pieces.push(text.slice(start, end));
  }
  if (end < text.length) pieces.push(text.slice(end));
  return pieces;
}
