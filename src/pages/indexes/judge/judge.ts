/*
 * Configures the shared index list for judges. Each row is read as a name and a designation, and
 * opening one pushes the details page with the name.
 */
import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { blockOf } from '../../../providers/paged-list';
import { asText, recordOf, type Reading } from '../../../providers/reading';
import { IndexList, type IndexConfig } from '../../../ui/index-list';

const judgeEntry = recordOf({ judge: asText, designation: asText });

/** All judges; a judge’s row leads to the cases that they decided. */
@Component({
  selector: 'page-judge',
  imports: [IndexList],
  template: `<index-list [config]="index" />`,
})
export class Judge {
  private readonly stack = ownStack();

  protected readonly index: IndexConfig<Reading<typeof judgeEntry>> = {
    title: 'Judge',
    path: 'api/judge',
    read: blockOf('judges', judgeEntry),
    // "Hon." is added for display alone; the row opens with the bare name as it was read.
    lines: ({ judge, designation }) => [`Hon. ${judge}`, designation],
    open: ({ judge }) => void this.stack.push('Judgedetail', { param1: judge }),
    recall: 'prevjudge',
  };
}
