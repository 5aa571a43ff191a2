const REMEMBERED_MS = 300_000;

/**
 * The ids of the pushes seen. The service repeats a push until its id is acknowledged and the
 * acknowledgement's own reply has confirmed that.
 */
export class RetranList {
  private unconfirmed = new Set<string>();
  /** When each id was confirmed, oldest first. */
  private confirmed = new Map<string, number>();

  /** Records a received push. False when it is a repeat, not to be delivered again. */
  add(rpcId: string, isFirstPacket: boolean, now: number): boolean {
    this.forgetOld(now);
    const isKnown = this.unconfirmed.has(rpcId) || this.confirmed.has(rpcId);
    if (isKnown && !isFirstPacket) return false;
    this.confirmed.delete(rpcId);
    this.unconfirmed.add(rpcId);
    return true;
  }

  idsToAcknowledge(): string[] {
    return [...this.unconfirmed];
  }

  confirm(rpcIds: string[], now: number): void {
    for (const rpcId of rpcIds) {
      this.unconfirmed.delete(rpcId);
      this.confirmed.delete(rpcId);
      this.confirmed.set(rpcId, now);
    }
    this.forgetOld(now);
  }

  private forgetOld(now: number): void {
    for (const [rpcId, time] of this.confirmed) {
      if (now - time <= REMEMBERED_MS) return;
      this.confirmed.delete(rpcId);
    }
  }
}
