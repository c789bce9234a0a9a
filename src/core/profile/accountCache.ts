import { timeZone } from '@/platform/device/locale';
import { signedOut } from '../auth/session';
import { HttpClient } from '../http/httpClient';
import { wholeReply } from '../http/wholeReply';
import { ValueSubject } from '../live/subject';
import type { AccountInfo, Contact, PublicProfile, UserBlock } from '../records/account';
import { Storage } from '../storage';
import { identifyBlock } from './identify';

const CLOCK = 'time_format';

const anyConfirmed = (contacts: Contact[] | null) =>
  (contacts ?? []).some((contact) => contact.confirmed);

/** What is known of the signed-in user. */
export class AccountCache {
  /** The user's block, to which screens subscribe. */
  readonly userBlock = new ValueSubject<UserBlock | null>(null);
  account: AccountInfo | null = null;
  profile: PublicProfile | null = null;
  /** "12" or "24", as the user has chosen. Until the account is read, the value of the last run. */
  timeFormat?: string | null;
  /** How many live changes the block has had. A reply to an earlier request is outdated. */
  private liveChanges = 0;

  constructor() {
    void Storage.getData(CLOCK).then((clock) => (this.timeFormat ??= clock));
    signedOut.subscribe(() => this.clear());
  }

  get currentUserBlock() {
    return this.userBlock.value;
  }

  get currentAccountValue() {
    return this.account;
  }

  get currentProfileValue() {
    return this.profile;
  }

  /** Nothing until the account is loaded. */
  get isConfirmPhone() {
    return this.account ? anyConfirmed(this.account.phone) : undefined;
  }

  /** Nothing until the account is loaded. */
  get isConfirmEmail() {
    return this.account ? anyConfirmed(this.account.email) : undefined;
  }

  setCurrentUserBlock(block: UserBlock | null) {
    this.userBlock.next(block);
    if (block) identifyBlock(block);
  }

  /** Writes live changes over the block, once there is one. */
  changeUserBlock(fields: Partial<UserBlock>) {
    this.liveChanges += 1;
    if (this.userBlock.value) this.userBlock.next({ ...this.userBlock.value, ...fields });
  }

  setCurrentAccount(account: AccountInfo | null) {
    this.account = account;
    this.timeFormat = account?.time_format;
    if (account) void Storage.storeData(CLOCK, account.time_format ?? '');
    return account;
  }

  setCurrentProfile(profile: PublicProfile | null) {
    this.profile = profile;
    return profile;
  }

  /** Cents. */
  setUserBalance(balance: number) {
    this.changeUserBlock({ balance });
  }

  /** Reads the block and keeps it; `readUserBlock` only reads it. */
  async getUserBlock(): Promise<UserBlock> {
    const asked = this.liveChanges;
    const block = await this.readUserBlock();
    if (asked !== this.liveChanges) return this.getUserBlock();
    this.setCurrentUserBlock(block);
    return block;
  }

  readUserBlock() {
    return wholeReply(HttpClient.get<UserBlock>('/user/block-info/', { timezone: timeZone() }));
  }

  /** Reads the account and keeps it; `getAccount` only reads it. */
  async getUserAccount() {
    const account = await this.getAccount();
    this.setCurrentAccount(account);
    return account;
  }

  getAccount() {
    return wholeReply(HttpClient.get<AccountInfo>('/user/account/'));
  }

  /** Forgets the user who signs out. */
  clear() {
    this.userBlock.next(null);
    this.setCurrentAccount(null);
    this.profile = null;
  }
}
