const GAP = 32;
/** The height of the quiz, until it is known. */
const QUIZ_HEIGHT = 389;

type QuizPlace = {
  /** The measured heights: first of the block above the sections, with its gaps, then of each section. */
  heights: ReadonlyMap<number, number>;
  /** The quiz's place among these blocks. */
  block: number;
  /** How far the home is scrolled, and how much of it is in the window. */
  offset: number;
  windowHeight: number;
};

/** Whether the whole quiz can be seen: its countdown runs only then. */
export function isQuizInView({ heights, block, offset, windowHeight }: QuizPlace) {
  let top = heights.get(0) ?? 0;
  for (let above = 1; above < block; above += 1) top += (heights.get(above) ?? 0) + GAP;
  const height = heights.get(block) || QUIZ_HEIGHT;
  return offset < top + 40 && offset + windowHeight - 60 > top + height;
}
