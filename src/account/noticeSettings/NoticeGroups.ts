import { oncePerSession } from '@/core/auth/session';
import { ValueSubject } from '@/core/live/subject';
import { Profile } from '@/core/profile';
import type { NotificationGroup } from '@/core/records/account';
import { SaveQueue } from '@/core/saving/saveQueue';
import { type ChannelField, groupNames } from './channels';

/** The groups of notices with their channels. All visits to the screen share them and their saves. */
export class NoticeGroups {
  readonly shown = new ValueSubject<NotificationGroup[]>([]);
  private readonly saves = new SaveQueue<string, NotificationGroup>({
    send: (group) => Profile.saveNotificationGroups(group),
  });
  /** The groups that the reply under way does not know as they are now. */
  private readonly changed = new Set<string>();
  private reading?: Promise<boolean>;

  /** Resolves with whether the groups are there. */
  read() {
    this.reading ??= this.readOnce().finally(() => (this.reading = undefined));
    return this.reading;
  }

  /** A server record is always sent whole, so it is made here from the newest one. */
  change(id: number, field: ChannelField, isOn: boolean) {
    const group = this.shown.value.find((one) => one.id === id);
    if (!group) return;
    const latest = { ...group, [field]: isOn };
    this.shown.next(this.shown.value.map((one) => (one === group ? latest : one)));
    this.changed.add(String(id));
    this.saves.change(String(id), latest);
  }

  private async readOnce() {
    await this.saves.save();
    const { failed } = this.saves.state.value;
    this.changed.clear();
    const groups = await Profile.getNotificationSettings();
    if (!groups) return false;
    // The server answers and still has not taken them: what it says counts.
    for (const id of failed) if (!this.changed.has(id)) this.saves.drop(id);
    const known = new Map(this.shown.value.map((group) => [group.id, group]));
    this.shown.next(
      groups
        .sort((one, other) => one.id - other.id)
        .slice(0, groupNames.length)
        .map((group) => (this.changed.has(String(group.id)) && known.get(group.id)) || group),
    );
    return true;
  }
}

/** Those of the signed-in user. */
export const noticeGroups = oncePerSession(() => new NoticeGroups());
