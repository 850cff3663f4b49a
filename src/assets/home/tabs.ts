import { picture } from '../svg';

// The tabs' icons are flat and take one colour: that of the tab's state.
const idle = '#8D9AB2';

export const homeIcon = (color = idle) =>
  picture(
    17,
    16,
    `<path fill="${color}" d="M7.400.900a1.700 1.700 0 0 1 2.200 0l6 5.100c.400.300.600.800.600 1.300V14c0 .900-.700 1.600-1.600 1.600h-3.200V11a1.300 1.300 0 0 0-1.300-1.300H6.900A1.300 1.300 0 0 0 5.600 11v4.600H2.400A1.600 1.600 0 0 1 .8 14V7.300c0-.500.200-1 .600-1.300Z"/>`,
  );

export const PortfolioIcon = (color = idle) =>
  picture(
    16,
    16,
    `<path d="M5 5V2.700C5 1.800 5.600 1.200 6.500 1.200h3c.900 0 1.500.600 1.500 1.500V5" stroke="${color}" stroke-width="2"/><rect x=".5" y="4.800" width="15" height="10.700" rx="2.200" fill="${color}"/>`,
  );

export const InsuranceIcon = (color = idle) =>
  picture(
    16,
    16,
    `<path fill="${color}" fill-rule="evenodd" d="M3.800.5h5.700v3.300c0 .900.700 1.700 1.700 1.700h3.100v8.200c0 1-.8 1.800-1.800 1.800H3.800c-1 0-1.800-.8-1.800-1.800V2.300c0-1 .8-1.800 1.800-1.800ZM5.300 7.400a.8.800 0 0 0 0 1.600h3.900a.8.800 0 0 0 0-1.600ZM5.300 10.700a.8.800 0 0 0 0 1.600h5.700a.8.800 0 0 0 0-1.600Z"/><path fill="${color}" d="m10.800.900 3.100 3.300h-2.600a.5.500 0 0 1-.5-.5Z"/>`,
  );

export const WellnessIcon = (color = idle) =>
  picture(
    16,
    16,
    `<path fill="${color}" d="M10.600 3.400A4 4 0 0 0 7.300 4.900 4 4 0 0 0 .5 7.700c0 3.100 3 5.500 6.200 7.600.400.200.800.200 1.200 0 3-1.900 5.800-4.200 6.100-7-.300.100-.700.200-1.100.200a2.400 2.400 0 0 1-2.300-2.900Z"/><path d="M13.200.900v4.200M11.100 3h4.200" stroke="${color}" stroke-width="1.500"/>`,
  );

/** The add-policy button looks the same in both states. */
export const addPolicyIcon = picture(
  46,
  46,
  '<circle cx="23" cy="23" r="23" fill="#0066FF"/><path fill="#001965" d="M15 13a3 3 0 0 1 3-3h10a3 3 0 0 1 3 3v20a3 3 0 0 1-3 3H18a3 3 0 0 1-3-3Z"/><path d="M19 16.500h8M19 21.500h8M19 26.500h3.500" stroke="#0066FF" stroke-width="2.200"/><circle cx="31" cy="31" r="7" fill="#DCF3FD"/><path d="M31 27.500v7M27.500 31h7" stroke="#0066FF" stroke-width="2.200"/>',
);
