export interface Category {
  readonly category_id: string;
  readonly name: string;
}
