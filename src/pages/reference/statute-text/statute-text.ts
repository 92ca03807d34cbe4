import { Component, computed, input, type OnInit } from '@angular/core';
import type { PageName } from '../../../providers/page-names';
import { ServerText } from '../../../ui/server-text/server-text';
import { TextScreen } from '../../../ui/server-text/text-screen';
import { servedText } from '../served-text';

/** The text of a whole statute, or of one of its sections. */
@Component({
  selector: 'page-actdetails',
  imports: [ServerText, TextScreen],
  template: `
    <text-screen topFirst [title]="isSection() ? 'Bare Act' : 'Statutes'" [of]="text">
      <server-text [html]="text.reply() ?? ''" />
    </text-screen>
  `,
})
export class StatuteText implements OnInit {
  readonly pageName = input<PageName>('ActDetails');
  /** Says "act" or "section" when the page is told what to show. */
  readonly param1 = input('');
  /** The statute's name; for a section the whole reference, as a judgement's link has it. */
  readonly param2 = input('');
  /** The kind of statute, where the page that leads here knows it. */
  readonly param3 = input('');

  protected readonly isSection = computed(() => this.pageName() === 'SectionDetailsPage');
  protected readonly text = servedText(() => {
    if (this.param1() !== (this.isSection() ? 'section' : 'act')) return undefined;
    return this.isSection()
      ? {
          path: 'api/act/actSectionData',
          query: [['q', this.param2()]],
          field: 'New_Section_data',
        }
      : {
          path: 'api/act/full',
          query: [
            ['id', this.param2()],
            ['act', this.param3()],
          ],
          field: 'fulldata',
        };
  });

  ngOnInit(): void {
    void this.text.load();
  }
}
