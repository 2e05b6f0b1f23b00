import type { Call, CallPlan, CallProgress, CallUser } from './Call';
import { NoConnectionError } from './NoConnectionError';

/** A call as the local services tell of it. */
type SentCall = {
  id: string;
  type: string;
  createdAt: string;
  creator: CallUser;
  members: CallUser[];
  custom: Record<string, unknown>;
};
type Frame =
  | { type: 'ring'; call: SentCall }
  /** Somebody has come into the call or gone out of it, and this page is in it. */
  | { type: 'present'; id: string; participants: number }
  | { type: 'over'; id: string }
  | { type: 'reject'; id: string; reason: string };

/** What the browser's call panel shows and does. */
export type BrowserCall = Call &
  CallProgress & {
    members: CallUser[];
    accept: () => void;
    decline: () => void;
  };

type RejectionListener = Parameters<Call['onRejected']>[0];

const PAUSE_BEFORE_NEXT_TRY = 2000;

/** Calls between pages that use the same local services: they ring and end, without sound or film. */
export class BrowserCalls {
  private calls: BrowserCall[] = [];
  private readonly listeners = new Set<() => void>();
  private readonly rejectionListeners = new Set<RejectionListener>();
  private socket?: WebSocket;
  private isOver = false;
  /** What was pressed last for each call without a connection. */
  private readonly unsent = new Map<string, object>();

  /** The address carries a token, which doesn't hold for ever. */
  constructor(private readonly getAddress: () => Promise<string>) {
    this.connect();
  }

  readonly getCalls = () => this.calls;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  place({ type, id, members, custom }: CallPlan) {
    if (this.socket?.readyState !== WebSocket.OPEN)
      throw new NoConnectionError('No connection to the call service');
    this.send(id, { type: 'ring', call: { type, members, custom } });
  }

  disconnect() {
    this.isOver = true;
    this.socket?.close();
    this.show([]);
  }

  private async connect() {
    const address = await this.getAddress().catch(() => undefined);
    if (this.isOver || !address) return;
    const socket = new WebSocket(address);
    this.socket = socket;
    socket.onopen = () => {
      for (const [id, frame] of this.unsent) this.send(id, frame);
      this.unsent.clear();
      for (const { id } of this.calls) this.send(id, { type: 'return' });
    };
    socket.onmessage = ({ data }) => this.receive(JSON.parse(data));
    socket.onclose = () => {
      if (this.isOver) return;
      // A call rings on and whoever is in one stays there while the connection is mended.
      this.show(this.calls.map((call) => (call.state === 'ringing' ? call : { ...call, state: 'other' })));
      setTimeout(() => this.connect(), PAUSE_BEFORE_NEXT_TRY);
    };
  }

  private send(id: string, frame: object) {
    if (this.socket?.readyState === WebSocket.OPEN) this.socket.send(JSON.stringify({ ...frame, id }));
    else this.unsent.set(id, frame);
  }

  private receive(frame: Frame) {
    if (frame.type === 'ring') this.show([...this.calls, this.makeCall(frame.call)]);
    if (frame.type === 'present') this.join(frame.id, frame.participants);
    if (frame.type === 'reject') {
      for (const listener of this.rejectionListeners)
        listener({ type: 'call.rejected', reason: frame.reason });
    }
    if (frame.type === 'reject' || frame.type === 'over') this.drop(frame.id);
  }

  private makeCall({ createdAt, ...call }: SentCall): BrowserCall {
    const { id } = call;
    const end = (frame: object) => {
      if (!this.calls.some((own) => own.id === id)) return;
      this.send(id, frame);
      this.drop(id);
    };
    return {
      ...call,
      createdAt: new Date(createdAt),
      state: 'ringing',
      participants: 1,
      leave: async () => end({ type: 'leave' }),
      decline: () => end({ type: 'reject', reason: 'decline' }),
      accept: () => this.send(id, { type: 'accept' }),
      onRejected: (listener) => {
        this.rejectionListeners.add(listener);
        return () => {
          this.rejectionListeners.delete(listener);
        };
      },
    };
  }

  private join(id: string, participants: number) {
    this.show(
      this.calls.map((call) =>
        call.id === id
          ? { ...call, state: 'joined', participants, startedAt: call.startedAt ?? new Date() }
          : call,
      ),
    );
  }

  private drop(id: string) {
    this.show(this.calls.filter((call) => call.id !== id));
  }

  private show(calls: BrowserCall[]) {
    this.calls = calls;
    for (const listener of this.listeners) listener();
  }
}
