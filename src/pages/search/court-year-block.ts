import { Component, input } from '@angular/core';
import { SearchableSelect } from '../../ui/searchable-select';
import type { CourtYears } from './court-years';

/** The courts, then either a range of years or several single ones. */
@Component({
  selector: 'court-year-block',
  imports: [SearchableSelect],
  template: `
    @let block = choice();
    <searchable-select
      label="Court:"
      placeholder="Select Court"
      textField="itemName"
      multiple
      asks
      [options]="block.courtList.reply() ?? []"
      [loading]="block.courtList.loading()"
      [chosen]="block.courts()"
      [emptyText]="
        block.journals.hasCourts() ? 'No courts found.' : 'This journal has no courts to choose.'
      "
      (openedEmpty)="block.searchCourts()"
      (searched)="block.searchCourts()"
      (chosenChange)="block.chooseCourts($event)"
    />
    @if (block.offersRange()) {
      <searchable-select
        label="From Year:"
        placeholder="Select Year"
        textField="name"
        [options]="block.yearList.reply() ?? []"
        [loading]="block.yearList.loading()"
        [chosen]="block.from()"
        (openedEmpty)="block.loadYears()"
        (chosenChange)="block.chooseFrom($event)"
      />
      <searchable-select
        label="To Year:"
        placeholder="Select Year"
        textField="name"
        [options]="block.yearList.reply() ?? []"
        [loading]="block.yearList.loading()"
        [chosen]="block.to()"
        (openedEmpty)="block.loadYears()"
        (chosenChange)="block.chooseTo($event)"
      />
    }
    @if (block.offersRange() && block.offersSeveral()) {
      <p class="quiet">---------- OR ----------</p>
    }
    @if (block.offersSeveral()) {
      <searchable-select
        label="Multi Year"
        placeholder="Select Year"
        textField="name"
        multiple
        asks
        emptyText="Type a year to see the list."
        [options]="block.yearList.reply() ?? []"
        [loading]="block.yearList.loading()"
        [chosen]="block.several()"
        (searched)="block.searchSeveral()"
        (chosenChange)="block.chooseSeveral($event)"
      />
    }
  `,
  styles: `
    p {
      margin: 4px;
      text-align: center;
    }
  `,
})
export class CourtYearBlock {
  readonly choice = input.required<CourtYears>();
}
