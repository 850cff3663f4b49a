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

/** Set while an `Entering` is kept for its last moments: whether new content has taken its place by then. */
export const Exit = createContext<ExitKind | undefined>(undefined);

type Place = { element: ReactElement; at: number; exit?: ExitKind };

const placesOf = (children: ReactNode): Place[] =>
  Children.toArray(children)
    .filter(isValidElement)
    .map((element, at) => ({ element, at }));
const lacks = (places: Place[], { element }: Place) => places.every((each) => each.element.key !== element.key);

type LeavingProps = {
  /** Each an `Entering`, or a component that draws one around all it has. They are told apart by their keys. */
  children: ReactNode;
  /** How long the old content stays, in milliseconds: as long as its slowest `Entering` takes. */
  duration?: number;
};

/** Keeps what its caller has stopped drawing until that has moved out. */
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
