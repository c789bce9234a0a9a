import { ownId, sameSessionLater } from '../auth/session';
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
  private readonly saving = new SaveQueue<'props', ViewProps, ViewTemplate>({
    // Another phone may have made or removed it, and so may a try whose answer was lost.
    prepare: () => {
      reading = undefined;
      return this.read();
    },
    send: async (props) => {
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
  }
}
