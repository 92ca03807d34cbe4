export interface UserPincode {
  readonly state: string;
  readonly city: string;
}

const places: Readonly<Record<string, readonly [state: string, city: string]>> = {
  '11': ['Delhi', 'New Delhi'],
  '12': ['Haryana', 'Gurugram'],
  '14': ['Punjab', 'Ludhiana'],
  '16': ['Chandigarh', 'Chandigarh'],
  '17': ['Himachal Pradesh', 'Shimla'],
  '20': ['Uttar Pradesh', 'Noida'],
  '22': ['Uttar Pradesh', 'Lucknow'],
  '30': ['Rajasthan', 'Jaipur'],
  '38': ['Gujarat', 'Ahmedabad'],
  '40': ['Maharashtra', 'Mumbai'],
  '41': ['Maharashtra', 'Pune'],
  '44': ['Maharashtra', 'Nagpur'],
  '46': ['Madhya Pradesh', 'Bhopal'],
  '50': ['Telangana', 'Hyderabad'],
  '56': ['Karnataka', 'Bengaluru'],
  '60': ['Tamil Nadu', 'Chennai'],
  '68': ['Kerala', 'Kochi'],
  '70': ['West Bengal', 'Kolkata'],
  '75': ['Odisha', 'Bhubaneswar'],
  '78': ['Assam', 'Guwahati'],
  '80': ['Bihar', 'Patna'],
};

export function placesOf(pincode: string): readonly UserPincode[] {
  const place = /^\d{6}$/.test(pincode) ? places[pincode.slice(0, 2)] : undefined;
  return place ? [{ state: place[0], city: place[1] }] : [];
}
