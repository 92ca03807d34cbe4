import { courts } from './library/stock/courts';

export interface UserPincode {
  readonly state: string;
  readonly city: string;
}

const places = courts
  .filter(({ rank }) => rank === 'high')
  .map(({ state, seats }): UserPincode => ({ state, city: seats[0] ?? state }));

/** Codes from 1 to 8 exist; their first two digits tell the State. */
export function placesOf(pincode: string): readonly UserPincode[] {
  if (!/^[1-8]\d{5}$/.test(pincode)) return [];
  return [places[Number(pincode.slice(0, 2)) % places.length]];
}
