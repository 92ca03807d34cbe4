import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { IndexList, type IndexConfig } from '../../../ui/index-list';

interface JudgeEntry {
  readonly judge: string;
  readonly designation: string;
}

/** All judges; a judge’s row leads to the cases that they decided. */
@Component({
  selector: 'page-judge',
  imports: [IndexList],
  template: `<index-list [config]="index" />`,
})
export class Judge {
  private readonly stack = ownStack();

  protected readonly index: IndexConfig<JudgeEntry> = {
    title: 'Judge',
    path: 'api/judge',
    rows: 'judges',
    lines: ({ judge, designation }) => [`Hon. ${judge}`, designation],
    open: ({ judge }) => void this.stack.push('Judgedetail', { param1: judge }),
    recall: 'prevjudge',
  };
}
