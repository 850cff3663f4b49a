const GAP = 32;
/** How high the quiz is until it has been laid out. */
const QUIZ_HEIGHT = 389;

type QuizPlace = {
  /** The laid-out heights: of all that stands above the sections, with its gaps, and of the sections. */
  heights: ReadonlyMap<number, number>;
  /** The quiz's place among these blocks. */
  block: number;
  /** How far the home has been scrolled, and how much of it can be seen. */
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
