import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { HighlightPipe } from '../../../ui/highlight.pipe';
import { IndexList, RowOf, type IndexConfig } from '../../../ui/index-list';

interface JudgeEntry {
  readonly judge: string;
  readonly designation: string;
}

interface JudgeReply {
  readonly judges: readonly JudgeEntry[];
  readonly count: number;
}

/** All judges; a judge's row leads to the cases that they decided. */
@Component({
  selector: 'page-judge',
  imports: [HighlightPipe, IndexList, RowOf],
  template: `
    <index-list [config]="index">
      <ng-template [rowOf]="index" let-row let-text="text">
        <span [innerHTML]="'Hon.' + row.judge + ',' + row.designation | highlight: text"></span>
      </ng-template>
    </index-list>
  `,
})
export class Judge {
  private readonly stack = ownStack();

  protected readonly index: IndexConfig<JudgeEntry, JudgeReply> = {
    title: 'Judge',
    path: 'api/judge',
    read: ({ judges, count }) => ({ rows: judges, total: count }),
    open: ({ judge }) => void this.stack.push('Judgedetail', { param1: judge }),
    recall: 'prevjudge',
    hasPrevious: true,
  };
}
