import type { Clock } from '../clock';

interface Timer {
  at: number;
  every?: number;
  run: () => void;
}

/** A fake clock that is advanced by hand. */
export class TestClock implements Clock {
  private time = Date.UTC(2024, 0, 1);
  private timers = new Set<Timer>();

  now(): number {
    return this.time;
  }

  after(ms: number, run: () => void): () => void {
    return this.add({ at: this.time + ms, run });
  }

  every(ms: number, run: () => void): () => void {
    return this.add({ at: this.time + ms, every: ms, run });
  }

  /** Milliseconds until the next timer falls due. */
  get nextIn(): number {
    return Math.min(...[...this.timers].map(({ at }) => at - this.time));
  }

  /** Runs the timers that fall due, each at its own time. */
  turn(ms: number): void {
    const end = this.time + ms;
    while (true) {
      const due = [...this.timers].filter(({ at }) => at <= end).sort((a, b) => a.at - b.at)[0];
      if (!due) break;
      this.time = due.at;
      if (due.every) due.at += due.every;
      else this.timers.delete(due);
      due.run();
    }
    this.time = end;
  }

  private add(timer: Timer): () => void {
    this.timers.add(timer);
    return () => this.timers.delete(timer);
  }
}
