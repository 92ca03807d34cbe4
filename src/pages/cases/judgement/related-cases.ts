/*
 * Loads the citations that belong to one case and shows them as rows. Address, texts and the
 * server's field names are inputs, so one component serves several endpoints. Loading starts on
 * init and fills the signal that the template reads. A failed load dismisses the popover or modal
 * around the component, and a tapped row closes it before the page of that citation is pushed.
 */
import { Component, ElementRef, inject, input, signal, type OnInit } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Overlays } from '../../../providers/overlays';
import {
  asText,
  asTexts,
  listOf,
  recordOf,
  type Read,
  type Reading,
} from '../../../providers/reading';
import { PageHeader } from '../../../ui/page-header';
import { named } from './named';

const relatedCase = recordOf({ citation: asText, remark: asText });
type RelatedCase = Reading<typeof relatedCase>;

interface Names {
  /** Where the reply keeps its rows. */
  readonly rows: string;
  /**
   * This and remark are the server's names for the fields inside each row, whereas rows names the
   * list itself.
   */
  readonly citation: string;
  readonly remark: string;
}

/** Reads the rows of a reply, each a record or merely a citation. */
function relatedCases({ rows, ...names }: Names): Read<readonly RelatedCase[]> {
  // A bare citation gets an empty remark, for which the template leaves out the dash as well.
  const citations: Read<readonly RelatedCase[]> = (sent) =>
    asTexts(sent).map((citation) => ({ citation, remark: '' }));
  const records = listOf(named(names, relatedCase));
  // Both readers go over the same value and their results are joined, so bare citations stand
  // before records, whatever order the server sent.
  const reply = recordOf({ [rows]: (sent) => [...citations(sent), ...records(sent)] });
  return (sent) => reply(sent)[rows];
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
export class RelatedCases implements OnInit {
  readonly heading = input.required<string>();
  readonly none = input.required<string>();
  readonly path = input.required<string>();
  readonly caseId = input.required<string>();
  readonly names = input.required<Names>();

  /**
   * Undefined until a reply has come, and then perhaps empty. The template needs the difference:
   * it shows the text for no results only for an empty list, and a blank paragraph while loading.
   */
  protected readonly rows = signal<readonly RelatedCase[] | undefined>(undefined);
  private readonly overlays = inject(Overlays);
  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /**
   * Required inputs cannot be read in the constructor, where Angular has not yet set them, so the
   * request waits for this hook.
   */
  ngOnInit(): void {
    void this.load();
  }

  private async load(): Promise<void> {
    const outcome = await this.server.get(this.path(), {
      read: relatedCases(this.names()),
      query: [['id', this.caseId()]],
      wait: true,
      notices: {},
    });
    if (!outcome.ok) {
      // Without a list there is nothing to look at; the notice has said why.
      await this.host.closest<HTMLIonPopoverElement>('ion-popover, ion-modal')?.dismiss();
      return;
    }
    this.rows.set(outcome.reply);
  }

  protected async open({ citation }: RelatedCase): Promise<void> {
    await this.overlays.close();
    await this.stack.push('RemarkCitationDetails', { param2: citation });
  }
}
