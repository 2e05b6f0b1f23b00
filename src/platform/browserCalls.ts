import type { Call, CallPlan, CallProgress, CallUser } from './Call';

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
  | { type: 'accept' | 'leave'; id: string }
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

  constructor(private readonly address: string) {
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
    if (this.socket?.readyState !== WebSocket.OPEN) throw new Error('No connection to the call service');
    this.send({ type: 'ring', id, call: { type, members, custom } });
  }

  disconnect() {
    this.isOver = true;
    this.socket?.close();
    this.show([]);
  }

  private connect() {
    this.socket = new WebSocket(this.address);
    this.socket.onmessage = ({ data }) => this.receive(JSON.parse(data));
    this.socket.onclose = () => {
      if (this.isOver) return;
      this.show([]);
      setTimeout(() => this.isOver || this.connect(), PAUSE_BEFORE_NEXT_TRY);
    };
  }

  private send(frame: object) {
    if (this.socket?.readyState === WebSocket.OPEN) this.socket.send(JSON.stringify(frame));
  }

  private receive(frame: Frame) {
    if (frame.type === 'ring') this.show([...this.calls, this.makeCall(frame.call)]);
    if (frame.type === 'accept') this.join(frame.id);
    if (frame.type === 'reject') {
      for (const listener of this.rejectionListeners)
        listener({ type: 'call.rejected', reason: frame.reason });
    }
    if (frame.type === 'reject' || frame.type === 'leave') this.drop(frame.id);
  }

  private makeCall({ createdAt, ...call }: SentCall): BrowserCall {
    const { id } = call;
    const end = (frame: object) => {
      if (!this.calls.some((own) => own.id === id)) return;
      this.send({ ...frame, id });
      this.drop(id);
    };
    return {
      ...call,
      createdAt: new Date(createdAt),
      state: 'ringing',
      participants: 1,
      leave: async () => end({ type: 'leave' }),
      decline: () => end({ type: 'reject', reason: 'decline' }),
      accept: () => {
        this.send({ type: 'accept', id });
        this.join(id);
      },
      onRejected: (listener) => {
        this.rejectionListeners.add(listener);
        return () => {
          this.rejectionListeners.delete(listener);
        };
      },
    };
  }

  private join(id: string) {
    const joined = { state: 'joined', participants: 2, startedAt: new Date() } as const;
    this.show(this.calls.map((call) => (call.id === id ? { ...call, ...joined } : call)));
  }

  private drop(id: string) {
    this.show(this.calls.filter((call) => call.id !== id));
  }

  private show(calls: BrowserCall[]) {
    this.calls = calls;
    for (const listener of this.listeners) listener();
  }
}
