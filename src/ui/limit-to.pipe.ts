import { Pipe, type PipeTransform } from '@angular/core';

/** Cuts a text to a length and adds three dots; kept for those that know it by name. */
@Pipe({ name: 'limitTo' })
export class TruncatePipe implements PipeTransform {
  transform(text: string, limit: string | number = 10): string {
    const length = parseInt(String(limit), 10);
    return text?.length > length ? `${text.slice(0, length)}...` : text;
  }
}
