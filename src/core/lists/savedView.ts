import { ownId, sameSessionLater } from '../auth/session';
import { log, logged } from '../log';
import type { ViewProps, ViewTemplate } from '../records/viewTemplate';
import { SaveQueue } from '../saving/saveQueue';
import { Filters } from './filters';

const title = 'Writers List';
/** Fields that the filter sheet adds for its own use. */
const SHEET_KEYS = ['saveDefault', 'isFilter', 'reset'];

/** Lists that open within this time share one request. */
const TOGETHER_MS = 5000;

let reading:
  { reply: ReturnType<typeof Filters.getTemplates>; isCurrent: () => boolean } | undefined;

/** Reads the saved views of all lists. */
function readViews() {
  if (reading?.isCurrent()) return reading.reply;
  const isSameSession = sameSessionLater();
  const end = Date.now() + TOGETHER_MS;
  const reply = Filters.getTemplates().catch((failure: unknown) => {
    reading = undefined;
    throw failure;
  });
  reading = { reply, isCurrent: () => isSameSession() && Date.now() < end };
  return reply;
}

/** Reads the saved views before the lists open that start with them. */
export const readViewsAhead = () => void readViews().catch(logged('Read the saved views'));

/** The filter that a list starts with. It is kept on the server. */
export class SavedView {
  private template?: ViewTemplate;
  private readonly saving = new SaveQueue<'props', ViewProps, ViewTemplate>({
    send: async (props) => {
      // Another phone may have saved or removed it, or a save may have worked without a reply.
      reading = undefined;
      await this.read();
      const body = { view_key: this.key, user_id: ownId(), title, props };
      return this.template
        ? Filters.updateTemplate(this.template.id, body)
        : Filters.createTemplate(body);
    },
    saved: () => {
      reading = undefined;
    },
  });

  constructor(readonly key: string) {}

  /** The saved values, if there are any and they can be read. */
  async restore() {
    try {
      await this.read();
    } catch (failure) {
      log(`Read the saved view ${this.key}`, failure);
    }
    return this.template?.props;
  }

  /** Saves the values of a filter sheet. A failure is shown, and the save is tried again. */
  save(result: ViewProps) {
    const values = Object.entries(result).filter(([name]) => !SHEET_KEYS.includes(name));
    this.saving.change('props', Object.fromEntries(values));
    return this.saving.save();
  }

  private async read() {
    const reply = await readViews();
    this.template = reply?.objects.find(({ view_key }) => view_key === this.key);
  }
}
