/** A bounded cache whose every change is a new map, so that a store slice can hold it. */
export class ImmutableLRUMap<Key, Value> {
  /** The least recently used entry comes first. */
  constructor(
    readonly max: number,
    readonly map: ReadonlyMap<Key, Value> = new Map(),
  ) {}

  get(key: Key): Value | undefined {
    return this.map.get(key);
  }

  /** A key that is there already keeps its place in the order. */
  set(key: Key, value: Value): ImmutableLRUMap<Key, Value> {
    const entries = new Map(this.map).set(key, value);
    if (entries.size > this.max) {
      const [oldest] = entries.keys();
      entries.delete(oldest as Key);
    }
    return new ImmutableLRUMap(this.max, entries);
  }

  moveToLastUsed(key: Key): ImmutableLRUMap<Key, Value> {
    const value = this.map.get(key);
    if (!value || [...this.map.keys()].at(-1) === key) return this;
    const entries = new Map(this.map);
    entries.delete(key);
    return new ImmutableLRUMap(this.max, entries.set(key, value));
  }
}
