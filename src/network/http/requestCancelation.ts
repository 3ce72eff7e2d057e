/**
 * Keeps a cancel function and an optional group for each request until it ends or is cancelled;
 * NetworkManager adds and removes the entries.
 */
type Entry = { cancel: () => void; group?: string };

/** Knows every request on its way, so that a screen that closes can stop its own. */
export class RequestCancelationManager {
  private readonly ongoingRequestCancelers = new Map<string, Entry>();

  addRequest(id: string, cancel: () => void, group?: string) {
    this.ongoingRequestCancelers.set(id, { cancel, group });
  }

  removeRequest(id: string) {
    return this.ongoingRequestCancelers.delete(id);
  }

  cancelRequest(id: string) {
    const entry = this.ongoingRequestCancelers.get(id);
    // Removed before cancelling, so that a second attempt, even one made from within `cancel`,
    // finds nothing.
    this.removeRequest(id);
    entry?.cancel();
    return entry !== undefined;
  }

  cancelRequestsFor(group: string) {
    return this.cancelWhere(entry => entry.group === group);
  }

  cancelAll() {
    return this.cancelWhere(() => true);
  }

  private cancelWhere(isMeant: (entry: Entry) => boolean) {
    // Copied into an array first, because cancelling deletes from the map.
    const meant = [...this.ongoingRequestCancelers].filter(([, entry]) => isMeant(entry));
    meant.forEach(([id]) => this.cancelRequest(id));
    return meant.length > 0;
  }
}

export const mobileCancelManager = new RequestCancelationManager();
