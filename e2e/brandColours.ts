/** Pale texts in the brand's colours, which stay: the text, its colour, and the ground beneath it. */
export const brandColours: [text: RegExp, colour: string, ground: string][] = [
  // The tabs of the home.
  [/^(Home|Portfolio|Insurance|Wellness)$/, '#8D9AB2', '#FFFFFF'],
  // Tabs that aren't selected.
  [/./, '#1E56FF', '#D3DEFF'],
  // The last line of a tile on the home.
  [/^(added|Risk|Kinvara)$/, '#9096A6', '#FFFFFF'],
  // How big a risk is.
  [/Risk$/, '#FFFFFF', '#FFCF39'],
  [/Risk$/, '#FFFFFF', '#FB5711'],
  [/Risk$/, '#FFFFFF', '#0EB26E'],
  [/^(Risk|unknown)$/, '#F15139', '#FFFFFF'],
  // When a bill is due.
  [/^Due in/, '#F15139', '#FFFFFF'],
  // A member of the family who has no access.
  [/./, '#848485', '#FDFEFF'],
  [/./, '#707A8D', '#FDFEFF'],
  [/^Disabled$/, '#6D778B', '#EBEFF7'],
  // The states of a policy.
  [/./, '#0EB26E', '#DDEEE3'],
  [/./, '#F15139', '#FDE5E2'],
  [/./, '#1E56FF', '#D1E0FC'],
  // How a payment has ended.
  [/^Failed$/, '#F02929', '#FFFFFF'],
  [/^Pending$/, '#FF8912', '#FFFFFF'],
  [/^Refunded$/, '#FFC683', '#FFFFFF'],
  // How far an import is.
  [/ Action Required$/, '#FFAD0A', '#FFF7E7'],
  [/ needs action$/, '#FFAD0A', '#FFFFFF'],
  [/^All /, '#9096A6', '#EBEEF5'],
  [/ \d{4}$/, '#989898', '#FFFFFF'],
  // The countdown of a one-time password.
  [/^Expires in/, '#828CA1', '#FFFFFF'],
  // The days and times of a call.
  [/^(\d\d|[A-Z][a-z][a-z])$/, '#828CA1', '#FFFFFF'],
  [/^(\d\d|[A-Z][a-z][a-z])$/, '#D3D9E5', '#FFFFFF'],
  [/ [ap]m$/, '#4070FF', '#FFFFFF'],
  // Filled buttons and tabs.
  [/./, '#FFFFFF', '#4070FF'],
  [/./, '#FFFFFF', '#2A71FD'],
  // The credit cards beside the selected one.
  [/./, '#D2C4DB', '#A489B7'],
  [/./, '#D8C7E2', '#B18EC5'],
  // Loans and cards that are closed.
  [/./, '#83868D', '#FFFFFF'],
  [/./, '#A6ACB8', '#FFFFFF'],
  [/./, '#85BDA5', '#FFFFFF'],
  // What isn't chosen yet.
  [/^Select (from|to) date$/, '#91A2C2', '#FFFFFF'],
  [/^(Family member|Life|Health|Motor|General)$/, '#9096A6', '#FFFFFF'],
];
