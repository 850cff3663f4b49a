/*
 * Composes two pictures once, while the module loads, so the exports are finished drawings and not
 * functions. `scene` lays the background first, then the body in the order of its text. The badge
 * comes last in both, to lie over the objects.
 */
import { picture } from '@/assets/svg';

/** The two scenes of the outage notice, in one set of blues. Their floor reaches the edges of any box. */
const scene = (body: string) =>
  picture(
    360,
    181,
    `<defs><linearGradient id="floor" x1="0" y1="128" x2="0" y2="181" gradientUnits="userSpaceOnUse"><stop stop-color="#EDF1FD"/><stop offset="1" stop-color="#D7E3FC"/></linearGradient></defs>
<path fill="url(#floor)" d="M-1000 128h2360v400H-1000z"/>
<ellipse cx="180" cy="160" rx="128" ry="8" fill="#C3D4F8"/>
${body}`,
  );

/** A red badge with a white mark, over a soft shadow. */
const alert = (x: number, y: number) =>
  `<circle cx="${x}" cy="${y + 4}" r="23" fill="#0032C7" opacity=".12"/>
<circle cx="${x}" cy="${y}" r="21" fill="#F75A4E"/>
<path d="M${x} ${y - 10}v11" stroke="#FFF" stroke-width="4.5"/>
<circle cx="${x}" cy="${y + 9}" r="2.6" fill="#FFF"/>`;

/**
 * `y` is the upper edge, and everything inside is measured from it; the lights sit at half of the
 * height of 26.
 */
const serverUnit = (y: number) =>
  `<rect x="176" y="${y}" width="96" height="26" rx="5" fill="#AEC5F4"/>
<rect x="182" y="${y + 5}" width="84" height="16" rx="3" fill="#1E56FF"/>
<circle cx="190" cy="${y + 13}" r="2.4" fill="#FFF"/><circle cx="198" cy="${y + 13}" r="2.4" fill="#FFF"/>
<path d="M216 ${y + 10}h42M216 ${y + 16}h28" stroke="#FFF" stroke-width="2"/>`;

/**
 * The dark side is drawn first and the front covers all but its right 12 units. The units start 29
 * apart and are 26 high, which leaves gaps of 3. The cable ends at 176, 146, on the left edge of
 * the lowest one. The badge is centred on the upper right corner of the top one: 176 + 96 = 272.
 */
export const serviceOutage = scene(`<path d="M104 30h48l12 8v120h-60z" fill="#0032C7"/>
<rect x="96" y="30" width="56" height="128" rx="6" fill="#1E56FF"/>
<path d="M108 46h32M108 56h32M108 66h20" stroke="#AEC5F4" stroke-width="3"/>
<circle cx="124" cy="134" r="7" fill="#0032C7"/><circle cx="124" cy="134" r="3" fill="#AEC5F4"/>
${[42, 71, 100, 129].map(serverUnit).join('')}
<path d="M152 112c16 0 8 34 24 34" stroke="#010918" stroke-width="2.5"/>
${alert(272, 42)}`);

/**
 * The receipt's torn edge takes eight steps of 7.25, together its width of 58, so it ends under
 * the left side and Z closes it upright.
 */
export const billPaymentOutage = scene(`<path d="M196 24h52a8 8 0 0 1 8 8v118a8 8 0 0 1-8 8h-52z" fill="#0032C7"/>
<rect x="168" y="24" width="78" height="134" rx="10" fill="#1E56FF"/>
<rect x="174" y="34" width="66" height="112" rx="5" fill="#FFF"/>
<path d="M184 50h30M184 60h46" stroke="#AEC5F4" stroke-width="4"/>
<rect x="184" y="74" width="46" height="26" rx="5" fill="#E9EFFC"/>
<path d="M200 81h14M200 86h14M202 81c9 0 9 10 0 10l9 6" stroke="#1E56FF" stroke-width="2"/>
<rect x="184" y="120" width="46" height="14" rx="7" fill="#AEC5F4"/>
<path d="M102 66h58v92l-7.25-6-7.25 6-7.25-6-7.25 6-7.25-6-7.25 6-7.25-6-7.25 6z" fill="#FFF" stroke="#AEC5F4" stroke-width="2"/>
<path d="M112 82h22M112 96h38M112 108h38M112 120h24" stroke="#AEC5F4" stroke-width="4"/>
<path d="M142 82h8" stroke="#1E56FF" stroke-width="4"/>
${alert(246, 40)}`);
