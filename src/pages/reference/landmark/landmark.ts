import { Component, inject } from '@angular/core';
import { environment } from '../../../environments/environment';
import { MainServer, mapped } from '../../../providers/main-server';
import { Navigation, ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { PagedList } from '../../../providers/paged-list';
import { ListPage } from '../list-page';

interface Landmark {
  /** Relative to the server's address. */
  readonly imagesPath: string;
  readonly citation: string;
  readonly famousName: string;
  readonly Nominal: string;
  readonly snote: string;
}

interface LandmarkReply {
  readonly count: number;
  readonly LandmarkJudgment?: readonly Landmark[];
}

/** The judgements that every lawyer knows by name. */
@Component({
  selector: 'page-landmark',
  imports: [ListPage],
  templateUrl: './landmark.html',
  styleUrl: './landmark.css',
})
export class LandmarkPage {
  private readonly server = inject(MainServer);
  private readonly navigation = inject(Navigation);
  private readonly notices = inject(Notices);
  private readonly stack = ownStack();

  protected readonly origin = environment.origin;
  protected readonly list = new PagedList<Landmark>(
    async (offset) =>
      mapped(
        await this.server.get<LandmarkReply>('api/landmark/getLandmarkJudgment', {
          query: [
            ['limit', 10],
            ['offset', offset],
          ],
          success: 'SUCCESS',
        }),
        ({ LandmarkJudgment: rows, count: total }) => rows && { rows, total },
      ),
    {
      size: 10,
      settled: (outcome) => {
        if (!outcome.ok && outcome.failure.code === 'err_sub_100') void this.offerRenewal();
      },
    },
  );

  /** The user stays signed in: the page that opens shows who they are, and sells the plans. */
  private async offerRenewal(): Promise<void> {
    await this.navigation.root.setRoot('Verifyuser');
    this.notices.presentToast('All Subscriptions has been expired');
  }

  protected remarkdetail(citation: string): void {
    void this.stack.push('RemarkCitationDetails', { param1: citation, param2: citation });
  }
}
