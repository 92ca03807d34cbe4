import { asText, recordOf, type Reading } from '../../providers/reading';

export const category = recordOf({ category_id: asText, name: asText });
export type Category = Reading<typeof category>;
