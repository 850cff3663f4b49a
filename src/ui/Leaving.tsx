import {
  Children,
  createContext,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';

type ExitKind = 'alone' | 'replaced';

/** Set while an `Entering` moves away: "replaced" if new content takes its place, otherwise "alone". */
export const Exit = createContext<ExitKind | undefined>(undefined);

type Place = { element: ReactElement; at: number; exit?: ExitKind };

const placesOf = (children: ReactNode): Place[] =>
  Children.toArray(children)
    .filter(isValidElement)
    .map((element, at) => ({ element, at }));
const lacks = (places: Place[], { element }: Place) => places.every((each) => each.element.key !== element.key);

type LeavingProps = {
  /** Each child has a key, and is an `Entering` or a component that draws one around all its content. */
  children: ReactNode;
  /** How long the old content stays, in milliseconds: as long as its slowest `Entering` takes. */
  duration?: number;
};

/** Goes on drawing a child that its caller has removed, until the child has moved away. */
export function Leaving({ children, duration = 300 }: LeavingProps) {
  const [drawn, setDrawn] = useState(children);
  const [gone, setGone] = useState<Place[]>([]);
  const places = placesOf(children);

  if (children !== drawn) {
    const before = placesOf(drawn);
    const exit = places.some((place) => lacks(before, place)) ? 'replaced' : 'alone';
    const left = before.filter((place) => lacks(places, place)).map((place) => ({ ...place, exit }) as const);
    setDrawn(children);
    setGone([...gone.filter((place) => lacks(places, place)), ...left]);
  }

  for (const place of gone) places.splice(place.at, 0, place);
  return places.map((place) => (
    <Kept
      key={place.element.key}
      exit={place.exit}
      duration={duration}
      onEnd={() => setGone((others) => others.filter((each) => each !== place))}
    >
      {place.element}
    </Kept>
  ));
}

type KeptProps = Required<LeavingProps> & { exit?: ExitKind; onEnd: () => void };

function Kept({ exit, duration, onEnd, children }: KeptProps) {
  const outer = useContext(Exit);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!exit) return;
    const timer = setTimeout(() => end(), duration);
    return () => clearTimeout(timer);
  }, [exit, duration]);
  return <Exit value={exit ?? outer}>{children}</Exit>;
}
