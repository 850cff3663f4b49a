import { put, white, yellow } from '../drawings';
import { cloud, hills, skyline, trees } from '../motifs/places';
import { hatchback } from '../motifs/road';
import { picture } from '../svg';
import { mcText2 } from './pictures';

const clubName = mcText2.slice(mcText2.indexOf('>') + 1, -6).replaceAll(yellow, white);

/** The club's name over a city in the morning, for the first page of the club. */
export const MotorOnboardingBg = () =>
  picture(
    360,
    432,
    `<clipPath id="a"><path d="M0 0H360V412a20 20 0 0 1-20 20H20a20 20 0 0 1-20-20Z"/></clipPath><g clip-path="url(#a)"><path fill="#83C5F9" d="M0 0H360V432H0Z"/>
${put(66, 96, cloud(), 0.8)}${put(300, 62, cloud(), 0.6)}${put(38, 148, clubName, 1.5)}
${put(180, 358, skyline(360, '#5FA8EC'))}${put(180, 376, hills(360, '#3D86DC'))}${put(46, 376, trees.mango('#2B6BC7'), 0.6)}${put(312, 376, trees.ashoka('#2B6BC7'), 0.7)}
<path fill="#1D4FA6" d="M0 374H360V432H0Z"/><path d="M12 414H360" stroke="#83C5F9" stroke-width="4" stroke-dasharray="26 22"/>${put(176, 402, hatchback(), 0.8)}</g>`,
  );
