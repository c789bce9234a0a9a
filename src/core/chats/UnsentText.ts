import { Storage } from '../storage';

/** What was typed in a chat and not sent; the lists of chats show it, too. */
export class UnsentText {
  private isLookedUp = false;

  constructor(private readonly chatId: number) {}

  async restore() {
    const text = await Storage.getData(this.key);
    this.isLookedUp = true;
    return text || undefined;
  }

  keep(text: string) {
    if (text) void Storage.storeData(this.key, text);
    // The composer is empty until the kept text has been restored.
    else if (this.isLookedUp) void Storage.removeData(this.key);
  }

  private get key() {
    return `chat-${this.chatId}`;
  }
}
