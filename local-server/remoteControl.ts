import type { createChatControlEndpoints } from './chat/control';
import type { Fault, RecordedRequest } from './control';
import type { AgreementStatus } from './resolvers/agreements/stored';

type ChatActions = ReturnType<typeof createChatControlEndpoints>;

/** Calls the server's `/__control` endpoints from unit tests and browser tests. */
export class RemoteControl {
  constructor(readonly url: string) {}

  private async call<Result>(path: string, body?: object) {
    const response = await fetch(`${this.url}/__control${path}`, {
      method: body ? 'POST' : 'GET',
      body: body && JSON.stringify(body),
    });
    return (await response.json()) as Result;
  }

  reset = () => this.call('/reset', {});
  fail = (fault: Fault) => this.call('/faults', fault);

  /** Holds the response to the next matching request. Returns a function that releases the response. */
  async hold(match: string, response?: Pick<Fault, 'status' | 'error' | 'body' | 'authError'>) {
    await this.fail({ ...response, match, isHeld: true, once: true });
    return async () => {
      await this.call('/release', { match });
    };
  }

  /** Simulates an event from outside the client: a push message, a link or a connection change. */
  simulateEvent = (type: 'push' | 'link' | 'connection' | 'event', body: object) =>
    this.call(`/${type}`, body);
  /** Simulates another chat user writing or reading, or cuts and restores the chat's connection. */
  chat = <Action extends keyof ChatActions>(action: Action, body: Parameters<ChatActions[Action]>[0]) =>
    this.call<ReturnType<ChatActions[Action]>>(action, body);
  /** Sets an agreement's status, as if the land registry or the other party had responded. */
  setAgreementStatus = (id: number, status: AgreementStatus) => this.call('/agreement', { id, status });
  expireSessions = () => this.call('/expire', {});
  codes = () => this.call<{ sentTo: number; code: string }[]>('/codes');

  /** Returns the client's recorded requests, or only those for one operation or root field. */
  async requests(name?: string) {
    const allRequests = await this.call<RecordedRequest[]>('/requests');
    return name
      ? allRequests.filter(({ operation, fields }) => operation === name || fields?.includes(name))
      : allRequests;
  }
}
