import { layOutBoard, placeOf, positionAt } from './board';

test.each([1, 4, 12, 30])('%i places have room on a small screen, and each is found again', (count) => {
  const board = layOutBoard(count, { width: 296, height: 440 });
  for (let position = 0; position < count; position += 1) {
    const { x, y } = placeOf(board, position);
    expect(y + board.cell.height).toBeLessThanOrEqual(440);
    expect(positionAt(board, count, { x: x + 1, y: y + 1 })).toBe(position);
  }
});

test('a finger beyond the places means the nearest end', () => {
  const board = layOutBoard(4, { width: 300, height: 400 });
  expect(positionAt(board, 4, { x: -50, y: -50 })).toBe(0);
  expect(positionAt(board, 4, { x: 900, y: 900 })).toBe(3);
});
