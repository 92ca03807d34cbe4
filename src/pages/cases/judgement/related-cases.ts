import { Component, ElementRef, inject, input, signal, type OnInit } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Overlays } from '../../../providers/overlays';
import { PageHeader } from '../../../ui/page-header';

interface RelatedCase {
  readonly citation: string;
  readonly remark?: string;
}

/** A short list of citations over a case or a list of cases; a tap opens the case beneath. */
@Component({
  selector: 'related-cases',
  imports: [IonItem, PageHeader],
  template: `
    <page-header [title]="heading()" />
    <div class="rows">
      @for (row of rows(); track $index) {
        <ion-item button detail="false" (click)="open(row)">
          @if (row.remark) {
            {{ row.remark }} -
          }
          {{ row.citation }}
        </ion-item>
      } @empty {
        <p class="quiet ion-padding">{{ rows() ? none() : '' }}</p>
      }
    </div>
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      max-height: 100%;
    }
    .rows {
      overflow-y: auto;
    }
    p {
      margin: 0;
    }
  `,
})
export class RelatedCases<Reply extends object> implements OnInit {
  readonly heading = input.required<string>();
  readonly none = input.required<string>();
  readonly path = input.required<string>();
  readonly caseId = input.required<string>();
  readonly rowsOf = input.required<(reply: Reply) => readonly RelatedCase[] | undefined>();

  protected readonly rows = signal<readonly RelatedCase[] | undefined>(undefined);
  private readonly overlays = inject(Overlays);
  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  ngOnInit(): void {
    void this.load();
  }

  private async load(): Promise<void> {
    const outcome = await this.server.get<Reply>(this.path(), {
      query: [['id', this.caseId()]],
      wait: true,
      notices: {},
    });
    if (!outcome.ok) {
      // Without a list there is nothing to look at; the notice has said why.
      await this.host.closest<HTMLIonPopoverElement>('ion-popover, ion-modal')?.dismiss();
      return;
    }
    this.rows.set(this.rowsOf()(outcome.reply) ?? []);
  }

  protected async open({ citation }: RelatedCase): Promise<void> {
    await this.overlays.close();
    await this.stack.push('RemarkCitationDetails', { param1: citation, param2: citation });
  }
}
