/*
 * Wraps projected content in a sliding Ionic item and reports what the user wants through two
 * outputs. The row removes nothing itself; that is left to the parent listening to them. Without
 * deletable the sliding is disabled, the option is not rendered and the delete key does nothing.
 */
import { booleanAttribute, Component, input, output } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemOption } from '@ionic/angular/ion-item-option';
import { IonItemOptions } from '@ionic/angular/ion-item-options';
import { IonItemSliding } from '@ionic/angular/ion-item-sliding';
import { IonLabel } from '@ionic/angular/ion-label';
import { trash } from 'ionicons/icons';
import { IonIcon } from '../../ui/toolkit';

/** A row that opens at a tap. Sliding it to the left uncovers "Delete"; a keyboard has a key for that. */
@Component({
  selector: 'swipe-row',
  imports: [IonIcon, IonItem, IonItemOption, IonItemOptions, IonItemSliding, IonLabel],
  template: `
    <ion-item-sliding #sliding [disabled]="!deletable()">
      <ion-item
        button
        detail
        (click)="opened.emit()"
        (keydown.delete)="deletable() && deleted.emit()"
      >
        <ion-label class="ion-text-wrap"><ng-content /></ion-label>
        <ng-content select="ion-icon" />
      </ion-item>
      @if (deletable()) {
        <ion-item-options>
          <ion-item-option color="danger" (click)="sliding.close(); deleted.emit()">
            <ion-icon slot="top" aria-hidden="true" [icon]="trash" />Delete
          </ion-item-option>
        </ion-item-options>
      }
    </ion-item-sliding>
  `,
  styles: `
    ion-item {
      --detail-icon-font-size: 20px;
    }
    ion-item-option {
      text-transform: none;
    }
  `,
})
export class SwipeRow {
  /**
   * The transform lets the bare attribute count as true; the text "false" still counts as false.
   */
  readonly deletable = input(false, { transform: booleanAttribute });
  readonly opened = output();
  /**
   * Comes from the uncovered option, which first slides the row shut, or from the delete key.
   */
  readonly deleted = output();
  /**
   * Templates reach only members of the class, so the imported icon needs a field.
   */
  protected readonly trash = trash;
}
