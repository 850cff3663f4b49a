import { picture } from '../svg';

// The tabs' icons are flat and take one colour: that of the tab's state.
const idle = '#8D9AB2';

export const homeIcon = (color = idle) =>
  picture(
    17,
    16,
    `<path fill="${color}" d="M7.4.9a1.7 1.7 0 0 1 2.2 0l6 5.1c.4.3.6.8.6 1.3V14c0 .9-.7 1.6-1.6 1.6h-3.2V11a1.3 1.3 0 0 0-1.3-1.3H6.9A1.3 1.3 0 0 0 5.6 11v4.6H2.4A1.6 1.6 0 0 1 .8 14V7.3c0-.5.2-1 .6-1.3Z"/>`,
  );

export const PortfolioIcon = (color = idle) =>
  picture(
    16,
    16,
    `<path d="M5 5V2.7C5 1.8 5.6 1.2 6.5 1.2h3c.9 0 1.5.6 1.5 1.5V5" stroke="${color}" stroke-width="2"/><rect x=".5" y="4.8" width="15" height="10.7" rx="2.2" fill="${color}"/>`,
  );

export const InsuranceIcon = (color = idle) =>
  picture(
    16,
    16,
    `<path fill="${color}" fill-rule="evenodd" d="M3.8.5h5.7v3.3c0 .9.7 1.7 1.7 1.7h3.1v8.2c0 1-.8 1.8-1.8 1.8H3.8c-1 0-1.8-.8-1.8-1.8V2.3c0-1 .8-1.8 1.8-1.8ZM5.3 7.4a.8.8 0 0 0 0 1.6h3.9a.8.8 0 0 0 0-1.6ZM5.3 10.7a.8.8 0 0 0 0 1.6h5.7a.8.8 0 0 0 0-1.6Z"/><path fill="${color}" d="m10.8.9 3.1 3.3h-2.6a.5.5 0 0 1-.5-.5Z"/>`,
  );

export const WellnessIcon = (color = idle) =>
  picture(
    16,
    16,
    `<path fill="${color}" d="M10.6 3.4A4 4 0 0 0 7.3 4.9 4 4 0 0 0 .5 7.7c0 3.1 3 5.5 6.2 7.6.4.2.8.2 1.2 0 3-1.9 5.8-4.2 6.1-7-.3.1-.7.2-1.1.2a2.4 2.4 0 0 1-2.3-2.9Z"/><path d="M13.2.9v4.2M11.1 3h4.2" stroke="${color}" stroke-width="1.5"/>`,
  );

/** The add-policy button looks the same in both states. */
export const addPolicyIcon = picture(
  46,
  46,
  '<circle cx="23" cy="23" r="23" fill="#0066FF"/><path fill="#001965" d="M15 15a5 5 0 0 1 5-5h6a5 5 0 0 1 5 5v16a5 5 0 0 1-5 5h-6a5 5 0 0 1-5-5Z"/><path d="M19 16.5h8M19 21.5h8M19 26.5h3.5" stroke="#0066FF" stroke-width="2.2"/><circle cx="31" cy="31" r="8.4" fill="#DCF3FD"/><path d="M31 26.8v8.4M26.8 31h8.4" stroke="#0066FF" stroke-width="2.6"/>',
);
