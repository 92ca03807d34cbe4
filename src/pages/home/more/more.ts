import { Component, inject, signal } from '@angular/core';
import { IonContent, IonIcon, IonItem, IonLabel, IonList } from '../../../ui/toolkit';
import { MenuController } from '@ionic/angular/menu-controller';
import { ownStack } from '../../../providers/navigation';
import { PageHeader } from '../../../ui/page-header';
import { groups, lowerpage } from './entries';

/** Searches, indexes and tools in groups that open and close, and a few plain entries. */
@Component({
  selector: 'page-more',
  imports: [IonContent, IonIcon, IonItem, IonLabel, IonList, PageHeader],
  templateUrl: './more.html',
})
export class More {
  private readonly stack = ownStack();
  private readonly menu = inject(MenuController);

  protected readonly groups = groups.map((group) => ({ ...group, showDetails: signal(false) }));
  protected readonly lowerpage = lowerpage;

  protected open(page: string): void {
    void this.menu.close();
    void this.stack.push(page);
  }
}
