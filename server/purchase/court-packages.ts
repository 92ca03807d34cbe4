/*
 * Sells packages made up of the Supreme Court base and any choice of high courts. The id of a
 * package is a prefix followed by its court ids, so nothing has to be stored between showing a
 * price and buying: `courtOffer` works the same offer out again from the id.
 */
import { refused } from '../http';
import { courts } from '../library/stock/courts';
import type { Offer } from './plans';

const base = {
  code: 'SC+DORW',
  price: 900,
  description: 'Supreme Court from 1950 – 2023 continue,',
};
/**
 * Keeps these ids apart from those of plans, which are plain numbers.
 */
const idStart = 'courts-';

const offered = courts
  .filter(({ rank }) => rank === 'high')
  .map(({ id, name, state }, index) => ({
    courtId: state,
    courts: name,
    description: `${state} from 1950`,
    price_inr: 250 + (index % 4) * 50,
    id,
    key: name,
  }));

export const courtList = () => ({ err_code: 'SUCCESS', courts: offered });

/** Prices a package by its courts; the total that the client has reckoned does not count. */
export function courtPackage(query: URLSearchParams) {
  const courtId = query.get('courtId') ?? '';
  const chosen = chosenCourts(courtId);
  const id = idStart + courtId;
  const offer = courtOffer(id);
  if (!chosen || !offer) return { err_code: refused };
  const { journal, type, duration, unit, price } = offer;
  const description = base.description + chosen.map((court) => court.description).join(',');
  return { err_code: 'SUCCESS', journal, type, description, duration, unit, price_inr: price, id };
}

export function courtOffer(id: string): Offer | undefined {
  if (!id.startsWith(idStart)) return undefined;
  const courtId = id.slice(idStart.length);
  const chosen = chosenCourts(courtId);
  // An invalid choice passes through as undefined. For "4+3" the price is 900 + 350 + 300 = 1550,
  // before tax.
  return (
    chosen && {
      type: 'JOURNAL',
      journal: [base.code, ...chosen.map((court) => court.courtId)].join('+'),
      sub: '',
      courtId,
      duration: 1,
      unit: 'Year',
      price: chosen.reduce((total, { price_inr }) => total + price_inr, base.price),
    }
  );
}

/** The courts of ids joined with "+"; nothing when one is unknown or named twice. */
function chosenCourts(courtId: string) {
  const ids = courtId.split('+');
  // Going through the ids keeps the client's order. An unknown id adds nothing, so the lengths
  // then differ; an empty text splits into one empty id and fails in the same way.
  const chosen = ids.flatMap((id) => offered.filter((court) => court.id === id));
  return chosen.length === ids.length && new Set(ids).size === ids.length ? chosen : undefined;
}
