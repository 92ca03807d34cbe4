/*
 * Gives the case screen an OpenCase of its own and loads it by citation whenever the page is
 * entered.
 */
import { Component, input } from '@angular/core';
import { CaseScreen } from '../judgement/case-screen';
import { OpenCase } from '../judgement/open-case';

/** A case opened by its citation. */
@Component({
  selector: 'page-remarkcitationdetail',
  imports: [CaseScreen],
  template: '<case-screen [case]="case" />',
})
export class RemarkCitationDetails {
  readonly param2 = input('');
  protected readonly case = new OpenCase();

  /**
   * On coming back the citation is the same, so the text stays while it loads again.
   */
  protected ionViewWillEnter(): void {
    void this.case.open('citation', this.param2(), this.param2());
  }
}
