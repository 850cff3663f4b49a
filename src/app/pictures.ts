const svg = (size: string, body: string) =>
  `data:image/svg+xml;utf8,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size}">${body}</svg>`)}`;

/** A phone that takes in a new version, among clouds. */
export const updatePicture = svg(
  '360 207',
  `<rect width="360" height="207" fill="#E0E9FC"/>
   <circle cx="66" cy="70" r="26" fill="#F4F8FF"/><circle cx="96" cy="78" r="20" fill="#F4F8FF"/>
   <circle cx="282" cy="52" r="20" fill="#F4F8FF"/><circle cx="306" cy="60" r="26" fill="#F4F8FF"/>
   <ellipse cx="180" cy="192" rx="120" ry="9" fill="#C6D6F8"/>
   <rect x="135" y="22" width="90" height="168" rx="14" fill="#010918"/>
   <rect x="141" y="30" width="78" height="152" rx="9" fill="#FFFFFF"/>
   <circle cx="180" cy="92" r="30" fill="#1E56FF"/>
   <path d="M180 76v28m-11-10 11 11 11-11" fill="none" stroke="#FFFFFF" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>
   <rect x="154" y="138" width="52" height="7" rx="3.5" fill="#DDE7FC"/><rect x="154" y="138" width="34" height="7" rx="3.5" fill="#1E56FF"/>
   <rect x="163" y="155" width="34" height="6" rx="3" fill="#DDE7FC"/>`,
);

/** A shield with a tick, between two sparks. */
export const shieldPicture = svg(
  '120 72',
  `<path d="M60 4 86 14v20c0 17-11 28-26 34-15-6-26-17-26-34V14z" fill="#1E56FF"/>
   <path d="m48 35 9 9 16-17" fill="none" stroke="#FFFFFF" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>
   <path d="M14 22v12m-6-6h12M106 38v12m-6-6h12" stroke="#8D9AB2" stroke-width="3" stroke-linecap="round"/>`,
);

export const clockCheckPicture = svg(
  '48 48',
  `<circle cx="22" cy="22" r="18" fill="none" stroke="#FFFFFF" stroke-width="4"/>
   <path d="M22 12v11l7 5" fill="none" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
   <circle cx="36" cy="36" r="11" fill="#FFFFFF"/>
   <path d="m31 36 4 4 7-8" fill="none" stroke="#FF5E00" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`,
);

export const crossPicture = svg(
  '18 18',
  '<path d="m4 4 10 10M14 4 4 14" stroke="#010918" stroke-width="2" stroke-linecap="round"/>',
);

export const sharePicture = svg(
  '20 20',
  '<path d="M10 13V3M6 6l4-4 4 4M3 11v6h14v-6" fill="none" stroke="#FFFFFF" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>',
);

export const downloadPicture = svg(
  '20 20',
  '<path d="M10 2v10M6 9l4 4 4-4M3 12v5h14v-5" fill="none" stroke="#FFFFFF" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>',
);

export const backPicture = svg(
  '24 24',
  '<path d="M15 5 8 12l7 7" fill="none" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>',
);
