export interface Question {
  readonly qid: number | string;
  readonly query: string;
  readonly sent: Date;
  readonly answer: string;
}
