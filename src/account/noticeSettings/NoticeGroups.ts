import { oncePerSession } from '@/core/auth/session';
import { ValueSubject } from '@/core/live/subject';
import { Profile } from '@/core/profile';
import type { NotificationGroup } from '@/core/records/account';
import { oneByOne } from '@/core/saving/oneByOne';
import { refreshWhenShown } from '@/core/saving/readUntilShown';
import { SaveQueue } from '@/core/saving/saveQueue';
import { type ChannelField, groupNames } from './channels';

type Switches = Partial<Record<ChannelField, boolean>>;

/**
 * The groups of notifications with their channels: as the server has them, with unsaved changes
 * laid over. All visits to the screen share them and their saves.
 */
export class NoticeGroups {
  readonly shown = new ValueSubject<NotificationGroup[]>([]);
  private readonly saves = new SaveQueue<`${number}`, Switches>({
    send: (switches, id) => this.inTurn(() => this.save(Number(id), switches)),
  });
  /** Runs reads and saves one by one, so that no read shows the settings from before a save. */
  private readonly inTurn = oneByOne();

  async read() {
    await this.saves.save();
    await this.inTurn(async () => {
      const groups = await Profile.getNotificationSettings();
      this.saves.dropRefused();
      this.show(groups);
    });
  }

  change(id: number, field: ChannelField, isOn: boolean) {
    this.saves.change(`${id}`, { ...this.saves.values[`${id}`], [field]: isOn });
    this.show(this.shown.value);
  }

  /**
   * The server takes whole groups. The group is read first, as another phone may have changed it.
   */
  private async save(id: number, switches: Switches) {
    const groups = await Profile.getNotificationSettings();
    const group = groups.find((one) => one.id === id);
    if (!group) return;
    await Profile.saveNotificationGroups(Object.assign(group, switches));
    // The next save reads the groups and sends one back, so they must contain this change by then.
    const isSaved = (one: NotificationGroup) =>
      one.id === id &&
      Object.entries(switches).every(([field, is]) => Reflect.get(one, field) === is);
    await refreshWhenShown(
      () => Profile.getNotificationSettings(),
      (now) => now.some(isSaved),
    );
    this.show(groups);
  }

  private show(groups: NotificationGroup[]) {
    const unsaved = this.saves.values;
    this.shown.next(
      groups
        .map((group) => ({ ...group, ...unsaved[`${group.id}`] }))
        .sort((one, other) => one.id - other.id)
        .slice(0, groupNames.length),
    );
  }
}

/** The settings of the signed-in user. */
export const noticeGroups = oncePerSession(() => new NoticeGroups());
