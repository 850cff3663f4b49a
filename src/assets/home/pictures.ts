import { line, put, star, white } from '../drawings';
import { picture } from '../svg';
import { plateLetters, viewLessLetters, viewMoreLetters } from './lettering';

// The header and the banner under it.

export const sosIcon = picture(
  16,
  16,
  '<path d="M3.8 13V8.5a4.2 4.2 0 0 1 8.4 0V13" fill="#B42E26"/><path d="M2.5 13.5h11M8 1.5v1M2.8 3.6l.7.7M13.2 3.6l-.7.7" stroke="#B42E26" stroke-width="1.5"/><path d="M8 7.5v3" stroke="#F0C4C6" stroke-width="1.5"/>',
);

/** Specks on a tile, the same ones every time. */
function specks(count: number, seed: number) {
  let value = seed;
  const next = (size: number) => {
    value = (value * 16807) % 2147483647;
    return Math.round((value / 2147483647) * size * 2) / 2;
  };
  return Array.from({ length: count }, () => `M${next(90)} ${next(75)}h0`).join('');
}
/** The texture of the banner's blue. */
export const grain = picture(
  360,
  300,
  `<defs><pattern id="a" width="90" height="75" patternUnits="userSpaceOnUse"><path d="${specks(240, 7)}" stroke="#FFF" stroke-width=".7" opacity=".2"/><path d="${specks(200, 41)}" stroke="#0D246B" stroke-width=".8" opacity=".22"/></pattern></defs><path fill="url(#a)" d="M0 0h360v300H0Z"/>`,
  ' preserveAspectRatio="xMidYMid slice"',
);

export const backCircleXml = picture(
  229,
  300,
  '<defs><linearGradient id="a" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#FFF" stop-opacity=".2"/><stop offset="1" stop-color="#4775FF" stop-opacity="0"/></linearGradient><linearGradient id="b" x1="1" y1="0" x2="0" y2="1"><stop stop-color="#FFF" stop-opacity=".16"/><stop offset="1" stop-color="#4775FF" stop-opacity=".02"/></linearGradient></defs><circle cx="64" cy="128" r="98" stroke="url(#a)" stroke-width="56"/><circle cx="76" cy="204" r="70" stroke="url(#b)" stroke-width="42"/>',
);

export const dividerXml = picture(
  360,
  12,
  `<defs><linearGradient id="a"><stop stop-color="#FFF" stop-opacity="0"/><stop offset="1" stop-color="#FFF"/></linearGradient><linearGradient id="b"><stop stop-color="#FFF"/><stop offset="1" stop-color="#FFF" stop-opacity="0"/></linearGradient></defs><path fill="url(#a)" d="M0 5.5h164v1H0Z"/><path fill="url(#b)" d="M196 5.5h164v1H196Z"/>${put(175, 6, star(5, white))}${put(186, 6, star(3.5, white))}`,
);

const chevronDisc = (disc: string, chevron: string) =>
  picture(
    24,
    24,
    `<circle cx="12" cy="12" r="12" fill="${disc}"/><path d="m10.3 8 4 4-4 4" stroke="${chevron}" stroke-width="1.8"/>`,
  );
export const roundArrow = chevronDisc('#FFF', '#1E56FF');
export const blackRoundArrow = chevronDisc('#010918', '#FFF');
export const smallChevron = picture(6, 10, '<path d="m1 1 4 4-4 4" stroke="#FFF" stroke-width="1.5"/>');

// The bar under the feature tiles: a tab that hangs from a line.

const tab = (height: number, top: number, letters: string, chevron: string) =>
  picture(
    360,
    height,
    `<defs><linearGradient id="a"><stop stop-color="#C7D3EB" stop-opacity="0"/><stop offset=".3" stop-color="#AEC2EB"/><stop offset=".7" stop-color="#AEC2EB"/><stop offset="1" stop-color="#C7D3EB" stop-opacity="0"/></linearGradient></defs>
<path fill="url(#a)" d="M0 ${top}h360v1H0Z"/><path fill="#F4F7FF" d="M128 ${top + 1}h104c-6 0-7 4-9 9l-2 5c-2 5-5 8-10 8h-62c-5 0-8-3-10-8l-2-5c-2-5-3-9-9-9Z"/>
<path fill="#1E56FF" d="${letters}"/><path d="${chevron}" stroke="#1E56FF" stroke-width="1.5"/>`,
  );
export const viewMore = tab(26, 0, viewMoreLetters, 'm208 11 3 3 3-3');
export const viewLess = tab(28, 2, viewLessLetters, 'm201.5 15.5 3-3 3 3');

export const bulletIcon = picture(
  16,
  16,
  `<circle cx="8" cy="8" r="8" fill="#D1E4FF"/><path d="m4.9 8.3 2.2 2.2 4.1-4.6" stroke="#1E56FF" stroke-width="1.6"/>`,
);
export const leftOrnament = picture(
  32,
  10,
  `<defs><linearGradient id="a"><stop stop-color="#AEC2EB" stop-opacity="0"/><stop offset="1" stop-color="#7E95C2"/></linearGradient></defs><path fill="url(#a)" d="M0 4.5h22v1H0Z"/>${put(27, 5, star(4.5, '#7E95C2'))}`,
);
export const rightOrnament = picture(
  32,
  10,
  `<defs><linearGradient id="a"><stop stop-color="#7E95C2"/><stop offset="1" stop-color="#AEC2EB" stop-opacity="0"/></linearGradient></defs><path fill="url(#a)" d="M10 4.5h22v1H10Z"/>${put(5, 5, star(4.5, '#7E95C2'))}`,
);

// What the risk report covers.

const cover = (pale: string, art: string) =>
  picture(24, 24, `<rect width="24" height="24" rx="7" fill="${pale}"/>${art}`);
export const termIcon = cover(
  '#E4F6EF',
  '<path d="M5.5 12.5a6.5 6.5 0 0 1 13 0ZM12 12.5V17a1.8 1.8 0 0 0 3.6 0M12 6V4.8" stroke="#0EB26E" stroke-width="1.5"/>',
);
export const healthIcon = cover(
  '#FDE5E2',
  '<path d="M12 18.5C8 15.8 5.5 13.5 5.5 10.5A3.5 3.5 0 0 1 12 8.6a3.5 3.5 0 0 1 6.5 1.9c0 3-2.5 5.3-6.5 8Z" fill="#F15139"/><path d="M12 10.7v4M10 12.7h4" stroke="#FFF" stroke-width="1.5"/>',
);
export const houseIcon = cover('#FBEECB', '<path d="m5 11.5 7-6 7 6V18h-4.8v-4.2H9.8V18H5Z" fill="#FFAD0A"/>');
export const criticalIllnessIcon = cover(
  '#E6EEFE',
  '<path d="M4.5 12.5h3.3L10 7l3.7 10 2.3-4.5h3.5" stroke="#1E56FF" stroke-width="1.8"/>',
);
export const zeroMarker = picture(
  12,
  12,
  '<path d="M6 1.2 11.3 10.5H.7Z" fill="#F15139" stroke="#F15139"/><path d="M6 4.5v2.7M6 8.9v.1" stroke="#FFF" stroke-width="1.2"/>',
);

// Cards.

/** The blue end of a number plate. */
export const indiaPlate = picture(
  20,
  22,
  `<path fill="#1136A6" d="M4 0h16v22H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4Z"/>${[0, 1, 2, 3, 4, 5, 6, 7].map((index) => put(10 + 4 * Math.cos((index * Math.PI) / 4), 6.5 + 4 * Math.sin((index * Math.PI) / 4), star(1.3, '#FFD54A'))).join('')}<path fill="#FFF" d="${plateLetters}"/>`,
);

/** A ready motor policy: what is in, what is out. */
export const inclusionsPicture = picture(
  40,
  32,
  `<rect x="1" y="3" width="24" height="26" rx="4" fill="#FFF" stroke="#B9CAFF" stroke-width="1.5"/>${line('m5 10.5 1.7 1.7 3-3.4', '#0EB26E', 1.8)}${line('m5.6 19.6 3.4 3.4m0-3.4-3.4 3.4', '#F15139', 1.8)}${line('M13.5 10.5h7M13.5 21.3h7', '#B9CAFF', 2.2)}<circle cx="29.5" cy="16" r="9.5" fill="#1E56FF"/><path d="M25.5 16h8m-3-3 3 3-3 3" stroke="#FFF" stroke-width="1.6"/>`,
);

export const bankIcon = picture(
  16,
  16,
  '<path d="M8 1.5 14.5 5v1.5h-13V5Z" fill="#FFF"/><path d="M3.5 8v4M8 8v4M12.5 8v4M2 14h12" stroke="#FFF" stroke-width="1.6"/>',
);

/** The place of a policy that nobody has added, in a tile. */
export const missingPolicyIcon = picture(
  40,
  48,
  '<path d="M2 7a5 5 0 0 1 5-5h20l11 11v28a5 5 0 0 1-5 5H7a5 5 0 0 1-5-5Z" stroke="#AEC5F4" stroke-width="2" stroke-dasharray="4 4"/><circle cx="15" cy="18" r="7.5" fill="#D6E2FF"/><path d="M15 14.5v7M11.5 18h7" stroke="#1E56FF" stroke-width="2"/><path d="M9 32h22M9 39h13" stroke="#D6E2FF" stroke-width="3"/>',
);
