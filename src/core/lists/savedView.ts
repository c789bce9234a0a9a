import { ownId, sameSessionLater } from '../auth/session';
import { isRefusal } from '../http/apiError';
import { log } from '../log';
import type { ViewProps, ViewTemplate } from '../records/viewTemplate';
import { SaveQueue } from '../saving/saveQueue';
import { Filters } from './filters';

const title = 'Writers List';
/** What a filter sheet hands over beside the values. */
const SHEET_KEYS = ['saveDefault', 'isFilter', 'reset'];

/** The lists beside the first one open a little later. */
const TOGETHER_MS = 5000;

let reading:
  { reply: ReturnType<typeof Filters.getTemplates>; isCurrent: () => boolean } | undefined;

/** Lists that open together ask once. */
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

/** The filter that one list starts with, kept on the server; a list makes one when it is built. */
export class SavedView {
  private template?: ViewTemplate;
  private isRead = false;
  private readonly saving = new SaveQueue<'props', ViewProps, ViewTemplate>({
    // A second record of this list would lose against the first at the next start.
    prepare: async () => {
      if (!this.isRead) await this.read();
    },
    send: async (props) => {
      const body = { view_key: this.key, user_id: ownId(), title, props };
      if (!this.template) return Filters.createTemplate(body);
      return Filters.updateTemplate(this.template.id, body).catch((failure: unknown) => {
        // It may have been removed since it was read.
        if (isRefusal(failure)) return Filters.createTemplate(body);
        throw failure;
      });
    },
    saved: (template) => {
      this.template = template;
      reading = undefined;
    },
  });

  constructor(readonly key: string) {}

  /** The saved values; none when there are none, and when the server does not tell. */
  async restore() {
    try {
      await this.read();
    } catch (failure) {
      log(`Read the saved view ${this.key}`, failure);
    }
    return this.template?.props;
  }

  /** Keeps what a filter sheet handed over. A failure is shown, and the save is tried again. */
  save(result: ViewProps) {
    const values = Object.entries(result).filter(([name]) => !SHEET_KEYS.includes(name));
    this.saving.change('props', Object.fromEntries(values));
    return this.saving.save();
  }

  private async read() {
    const reply = await readViews();
    this.template = reply?.objects.find(({ view_key }) => view_key === this.key);
    this.isRead = true;
  }
}
