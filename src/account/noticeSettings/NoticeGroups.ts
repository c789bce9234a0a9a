import { oncePerSession } from '@/core/auth/session';
import { ValueSubject } from '@/core/live/subject';
import { Profile } from '@/core/profile';
import type { NotificationGroup } from '@/core/records/account';
import { SaveQueue } from '@/core/saving/saveQueue';
import { type ChannelField, groupNames } from './channels';

/** Saves one switch. The server takes whole groups, and another phone may have changed this one. */
async function save(isOn: boolean, id: number, field: ChannelField) {
  const groups = await Profile.getNotificationSettings();
  const group = groups.find((one) => one.id === id);
  if (group) await Profile.saveNotificationGroups({ ...group, [field]: isOn });
}

/** The groups of notices with their channels. All visits to the screen share them and their saves. */
export class NoticeGroups {
  readonly shown = new ValueSubject<NotificationGroup[]>([]);
  private readonly saves = new SaveQueue<`${number} ${ChannelField}`, boolean>({
    send: (isOn, name) => {
      const [id, field] = name.split(' ') as [string, ChannelField];
      return save(isOn, Number(id), field);
    },
  });
  private changes = 0;
  private reading?: Promise<void>;

  read() {
    this.reading ??= this.readOnce().finally(() => (this.reading = undefined));
    return this.reading;
  }

  change(id: number, field: ChannelField, isOn: boolean) {
    this.changes += 1;
    this.shown.next(
      this.shown.value.map((group) => (group.id === id ? { ...group, [field]: isOn } : group)),
    );
    this.saves.change(`${id} ${field}`, isOn);
  }

  private async readOnce(): Promise<void> {
    const { changes } = this;
    await this.saves.save();
    const groups = await Profile.getNotificationSettings();
    // The reply may not know what was changed meanwhile.
    if (changes !== this.changes) return this.readOnce();
    // The server has refused these, so they are given up.
    for (const name of this.saves.state.value.failed) this.saves.drop(name);
    this.shown.next(groups.sort((one, other) => one.id - other.id).slice(0, groupNames.length));
  }
}

/** The settings of the signed-in user. */
export const noticeGroups = oncePerSession(() => new NoticeGroups());
