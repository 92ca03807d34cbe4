import { booleanAttribute, Component, input, model } from '@angular/core';
import type { Answer } from '../../providers/answer';
import { SearchableSelect } from '../../ui/searchable-select';
import type { Choice } from './research-desk';

/** A list of the research desk to choose from; it is asked for once, and again only when that failed. */
@Component({
  selector: 'choice-list',
  imports: [SearchableSelect],
  template: `
    <searchable-select
      textField="name"
      [label]="'Select ' + name() + ':'"
      [placeholder]="'Select ' + name()"
      [multiple]="multiple()"
      [options]="answer().reply() ?? []"
      [loading]="answer().loading()"
      [failure]="answer().failure()"
      [chosen]="chosen()"
      (searched)="answer().reply() || answer().load()"
      (chosenChange)="chosen.set($event)"
    />
  `,
})
export class ChoiceList {
  readonly name = input.required<string>();
  readonly answer = input.required<Answer<readonly Choice[]>>();
  readonly multiple = input(false, { transform: booleanAttribute });
  readonly chosen = model.required<readonly Choice[]>();
}
