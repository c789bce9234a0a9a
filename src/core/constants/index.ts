import { ownId, signedOut } from '../auth/session';
import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import { wholeReply } from '../http/wholeReply';
import { ValueSubject } from '../live/subject';
import { log } from '../log';
import type { CustomerSettings, Directory, ServerDirectory } from '../records/directory';
import { Storage } from '../storage';
import { untilRead } from '../untilRead';
import {
  calculateStatusLastSeen,
  getUrlParameter,
  hoursAndMinutesFromNow,
  kFormatter,
  makeid,
} from './formatters';
import { paperSizes, sourceCounts, sourceCountsOfThesis } from './lists';

/** The order options and the customer's settings. */
class ReferenceData {
  /** The order options, to which screens subscribe: they may arrive after the rows of a list. */
  readonly directory = new ValueSubject<Directory | null>(null);
  settings: CustomerSettings | null = null;

  readonly makeid = makeid;
  readonly getUrlParameter = getUrlParameter;
  readonly kFormatter = kFormatter;
  readonly calculateStatusLastSeen = calculateStatusLastSeen;
  readonly hoursAndMinutesFromNow = hoursAndMinutesFromNow;

  constructor() {
    void this.readStoredDirectory();
    signedOut.subscribe(() => {
      this.settings = null;
      // It tells which subjects the user has ordered.
      this.constants = null;
    });
  }

  get constants() {
    return this.directory.value;
  }

  set constants(directory) {
    this.directory.next(directory);
  }

  get directoryValue() {
    return this.constants;
  }

  get settingsValue() {
    return this.settings;
  }

  /** `external` reads it for a guest. */
  async getDirectory(external = false) {
    const address = external ? '/directory/external/' : '/directory/';
    const reply = await wholeReply(HttpClient.get<ServerDirectory>(address));
    if (reply) this.setDirectory(reply);
  }

  setDirectory(reply: ServerDirectory) {
    this.constants = { ...reply, quantity: paperSizes, number_of_sources: sourceCounts };
    void Storage.storeData('directory', JSON.stringify(this.constants));
  }

  /** Offers the source counts of a thesis, or the usual ones again. */
  updateDirectory(extended: boolean) {
    const number_of_sources = extended ? sourceCountsOfThesis : sourceCounts;
    const offered = this.constants?.number_of_sources.length;
    // Every order on the screen is drawn again for a new directory.
    if (!this.constants || offered === number_of_sources.length) return;
    this.constants = { ...this.constants, number_of_sources };
  }

  /** Starts reading the settings and does not wait for them. Returns a function that stops that. */
  getSettings() {
    return untilRead(() => this.loadSettings());
  }

  setSettings(settings: CustomerSettings) {
    this.settings = settings;
    void Storage.storeData('settings', JSON.stringify(settings));
  }

  private async loadSettings() {
    const reading = HttpClient.get<CustomerSettings>(path`/user/${ownId()}/settings/`);
    this.setSettings(await wholeReply(reading));
  }

  private async readStoredDirectory() {
    try {
      const stored = await Storage.getData('directory');
      // The server may have answered first.
      if (stored) this.constants ??= JSON.parse(stored) as Directory;
    } catch (error) {
      log('Error initializing constants:', error);
    }
  }
}

export const Constants = new ReferenceData();
