import type { AgreementStatus } from './answers/agreements/stored';
import type { chatActions } from './chat/control';
import type { Asked, Fault } from './control';

type ChatActions = ReturnType<typeof chatActions>;

/** The side door as tests reach it, from wherever they run. */
export class RemoteControl {
  constructor(readonly url: string) {}

  private async call<Answer>(path: string, body?: object) {
    const response = await fetch(`${this.url}/__control${path}`, {
      method: body ? 'POST' : 'GET',
      body: body && JSON.stringify(body),
    });
    return (await response.json()) as Answer;
  }

  reset = () => this.call('/reset', {});
  fail = (fault: Fault) => this.call('/faults', fault);

  /** The next request for this gets its answer when the test lets it go. */
  async hold(match: string, answer?: Pick<Fault, 'status' | 'error' | 'body' | 'authError'>) {
    await this.fail({ ...answer, match, isHeld: true, once: true });
    return async () => {
      await this.call('/release', { match });
    };
  }

  /** Something happens outside the client: a push, a link, a lost connection. */
  tell = (what: 'push' | 'link' | 'connection' | 'event', body: object) => this.call(`/${what}`, body);
  /** A second person writes or reads, known by phone or id; the line of the chat is cut or mended. */
  chat = <Action extends keyof ChatActions>(action: Action, body: Parameters<ChatActions[Action]>[0]) =>
    this.call<ReturnType<ChatActions[Action]>>(action, body);
  /** The registry or the other party has answered. */
  moveAgreement = (id: number, status: AgreementStatus) => this.call('/agreement', { id, status });
  expireLogins = () => this.call('/expire', {});
  codes = () => this.call<{ sentTo: number; code: string }[]>('/codes');

  /** What the client asked for; with a name, only the requests for that operation or root field. */
  async requests(name?: string) {
    const asked = await this.call<Asked[]>('/requests');
    return name
      ? asked.filter(({ operation, fields }) => operation === name || fields?.includes(name))
      : asked;
  }
}
