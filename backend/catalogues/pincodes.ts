/** Cities by the first three digits of their postal codes, which name a sorting district. */
const places: Record<string, [city: string, state: string]> = {
  110: ['New Delhi', 'Delhi'],
  122: ['Gurugram', 'Haryana'],
  160: ['Chandigarh', 'Chandigarh'],
  201: ['Noida', 'Uttar Pradesh'],
  226: ['Lucknow', 'Uttar Pradesh'],
  302: ['Jaipur', 'Rajasthan'],
  380: ['Ahmedabad', 'Gujarat'],
  400: ['Mumbai', 'Maharashtra'],
  411: ['Pune', 'Maharashtra'],
  452: ['Indore', 'Madhya Pradesh'],
  500: ['Hyderabad', 'Telangana'],
  530: ['Visakhapatnam', 'Andhra Pradesh'],
  560: ['Bengaluru', 'Karnataka'],
  600: ['Chennai', 'Tamil Nadu'],
  641: ['Coimbatore', 'Tamil Nadu'],
  682: ['Kochi', 'Kerala'],
  700: ['Kolkata', 'West Bengal'],
  751: ['Bhubaneswar', 'Orissa'],
  781: ['Guwahati', 'Assam'],
  800: ['Patna', 'Bihar'],
};

/**
 * 560001 is cut to 560 and gives Bengaluru in Karnataka.
 */
export function placeOf(pincode: string) {
  // The whole text must be six digits, so 56000 or '560 001' finds nothing, even though its
  // beginning is listed. A valid code from an unlisted district gives undefined too.
  const place = /^\d{6}$/.test(pincode) ? places[pincode.slice(0, 3)] : undefined;
  // `&&` hands that undefined on to the caller instead of failing on `place[0]`.
  return place && { city: place[0], state: place[1] };
}
