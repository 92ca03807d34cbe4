import { inject } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';

interface Question<Name extends string> {
  readonly header: string;
  /** The placeholder of each field. */
  readonly fields: Readonly<Record<Name, string>>;
  readonly type?: 'text' | 'password';
  readonly submit: string;
  /** What is wrong with the entries; the question then stays open and says so. */
  readonly check?: (entries: Record<Name, string>) => string;
}

/** Questions to answer in a few words, over the page; one that is cancelled answers nothing. */
export function asker() {
  const alerts = inject(AlertController);
  return async <Name extends string>(
    question: Question<Name>,
  ): Promise<Record<Name, string> | undefined> => {
    let answer: Record<Name, string> | undefined;
    const { header, fields, type = 'text', submit, check } = question;
    const alert = await alerts.create({
      header,
      inputs: Object.entries<string>(fields).map(([name, placeholder]) => ({
        name,
        placeholder,
        type,
        attributes: { 'aria-label': placeholder },
      })),
      buttons: [
        { text: 'Cancel', role: 'cancel' },
        {
          text: submit,
          handler: (entries: Record<Name, string>) => {
            alert.message = check?.(entries);
            if (!alert.message) answer = entries;
            return !alert.message;
          },
        },
      ],
    });
    const closed = alert.onDidDismiss();
    await alert.present();
    await closed;
    return answer;
  };
}
