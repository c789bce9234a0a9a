import { signedOut } from '@/core/auth/session';
import { HttpClient } from '@/core/http/httpClient';
import { path } from '@/core/http/path';
import { onFrames } from '@/core/live/onFrames';
import { SocketStream } from '@/core/live/socketNames';
import type { Subscribable } from '@/core/live/subject';
import type {
  ApplicationSection,
  DocumentSection,
  WriterApplication,
} from '@/core/records/application';

/** The signed-in user's application to become a writer. */
class ApplicationService {
  /** The application as the server last sent it. */
  application: WriterApplication | null = null;

  constructor() {
    signedOut.subscribe(() => {
      this.application = null;
    });
  }

  setApplication(application: WriterApplication) {
    // The server may leave the sections out until there are any.
    this.application = { ...application, sections: application.sections ?? {} };
    return this.application;
  }

  async getApplication() {
    return this.setApplication(await HttpClient.get<WriterApplication>('/application/'));
  }

  createApplication(body: { confirmed: true }) {
    return HttpClient.post<WriterApplication>('/application/', body);
  }

  async getSection(section: DocumentSection): Promise<ApplicationSection> {
    const reply = await HttpClient.get<ApplicationSection>(path`/application/${section}/`);
    return { ...reply, assets: reply.assets ?? [] };
  }

  /** Calls the listener with each change that the server reports. */
  socketApplication(): Subscribable<WriterApplication> {
    return {
      subscribe: (listener) =>
        onFrames(SocketStream.APPLICATION, (application) =>
          listener(this.setApplication(application)),
        ),
    };
  }
}

export const Application = new ApplicationService();
