import { type IncomingMessage, request } from 'node:http';
import type { NativeRequestInit } from 'expo/src/winter/fetch/NativeRequest';
import { Platform } from 'react-native';

const { SharedObject } = globalThis.expo;

/** The native side of `fetch`, over this machine's network. */
class NativeResponse extends SharedObject {
  reply?: IncomingMessage;

  get status() {
    return this.reply?.statusCode ?? -1;
  }

  get _rawHeaders() {
    const headers = this.reply?.headersDistinct ?? {};
    return Object.entries(headers).flatMap(([name, values = []]) =>
      values.map((value) => [name, value]),
    );
  }

  async text() {
    const parts: Buffer[] = [];
    try {
      for await (const part of this.reply ?? []) parts.push(part);
    } catch (failure) {
      // Android hands over what has arrived when the connection is lost.
      if (Platform.OS !== 'android') throw failure;
    }
    return Buffer.concat(parts).toString();
  }
}

class NativeRequest extends SharedObject {
  private readonly abort = new AbortController();

  constructor(private readonly response: NativeResponse) {
    super();
  }

  async start(url: string, { method, headers }: NativeRequestInit, body: Uint8Array | null) {
    const { signal } = this.abort;
    this.response.reply = await new Promise<IncomingMessage>((resolve, reject) => {
      request(url, { method, signal, headers: Object.fromEntries(headers ?? []) }, resolve)
        .on('error', reject)
        .end(body);
    });
  }

  cancel() {
    this.abort.abort();
  }
}

export const ExpoFetchModule = { NativeRequest, NativeResponse };
