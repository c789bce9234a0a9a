import { ownId } from '../auth/session';
import { handleError } from '../failures/errorHandler';
import { Filters } from './filters';
import type { ViewProps, ViewTemplate } from '../records/viewTemplate';

const title = 'Writers List';
/** What a filter sheet hands over beside the values. */
const SHEET_KEYS = ['saveDefault', 'isFilter', 'reset'];

/** The filter that one list starts with, kept on the server; a list makes one when it is built. */
export class SavedView {
  private template?: ViewTemplate;
  private isRead = false;
  private saving = Promise.resolve();

  constructor(readonly key: string) {}

  /** The saved values; none when there are none, and when the server does not tell. */
  async restore() {
    try {
      await this.read();
    } catch (failure) {
      console.log('Error saved view', this.key, failure);
    }
    return this.template?.props;
  }

  /** Keeps what a filter sheet handed over. A failure is shown, and the next save tries again. */
  save(result: ViewProps) {
    const values = Object.entries(result).filter(([name]) => !SHEET_KEYS.includes(name));
    // One after the other, so that two quick saves make one record and the later one stays.
    this.saving = this.saving.then(() => this.write(Object.fromEntries(values))).catch(handleError);
    return this.saving;
  }

  private async read() {
    const reply = await Filters.getTemplates();
    this.template = reply?.objects.find(({ view_key }) => view_key === this.key);
    this.isRead = true;
  }

  private async write(props: ViewProps) {
    // A second record of this list would lose against the first at the next start.
    if (!this.isRead) await this.read();
    const body = { view_key: this.key, user_id: ownId(), title, props };
    this.template = this.template
      ? await Filters.updateTemplate(this.template.id, body)
      : await Filters.createTemplate(body);
  }
}
