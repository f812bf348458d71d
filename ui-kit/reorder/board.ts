interface Size {
  width: number;
  height: number;
}

export interface Board {
  size: Size;
  columns: number;
  cell: Size;
}

const FEWEST_COLUMNS = 3;
const PROPORTION = 0.75;

/** All places at once, as large as the room allows: nobody has to scroll while dragging. */
export function layOutBoard(count: number, size: Size): Board {
  let columns = FEWEST_COLUMNS;
  const cellOf = () => ({
    width: size.width / columns,
    height: (size.width / columns) * PROPORTION,
  });
  while (Math.ceil(count / columns) * cellOf().height > size.height && columns < count) columns += 1;
  return { size, columns, cell: cellOf() };
}

/** `x` is counted from where a line of text starts. */
export const placeOf = ({ columns, cell }: Board, position: number) => ({
  x: (position % columns) * cell.width,
  y: Math.floor(position / columns) * cell.height,
});

export function positionAt({ columns, cell }: Board, count: number, { x, y }: { x: number; y: number }) {
  const column = Math.min(columns - 1, Math.max(0, Math.floor(x / cell.width)));
  const row = Math.max(0, Math.floor(y / cell.height));
  return Math.min(count - 1, row * columns + column);
}
