import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { MenuRows, type MenuRow } from '../../../ui/menu-rows';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { entries } from './entries';

/** Searches, indexes and tools in groups that open and close, and a few plain entries. */
@Component({
  selector: 'page-more',
  imports: [IonContent, MenuRows, PageHeader],
  template: `
    <page-header title="More" />
    <ion-content><menu-rows [rows]="entries" (chosen)="open($event)" /></ion-content>
  `,
})
export class More {
  protected readonly entries = entries;
  private readonly stack = ownStack();

  protected open({ name }: MenuRow): void {
    void this.stack.push(name!);
  }
}
