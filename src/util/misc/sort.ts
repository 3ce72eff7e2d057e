/**
 * Sorts records by a wanted category and settles ties by a fixed list of base categories, all in
 * one direction. `sort` builds the criteria, `sortMultiple` applies them to a copy, and `compare`
 * goes through them until `compareValue` finds a difference. Subclasses supply the value of an
 * item and say which categories are numeric; those are subtracted, the others compared as text
 * without regard to case.
 */
export enum SortOrder {
  ASC = 'asc',
  DESC = 'desc',
}

type SortCriterion<Category> = { category: Category; order: SortOrder };

export type SortValue = string | number | null | undefined;

/** Compares records by one category after the other until they differ. */
export abstract class Sort<Item, Category> {
  /** Decide where the wanted category finds no difference. */
  protected abstract readonly baseSortCategories: readonly Category[];

  protected abstract valueForCategory(category: Category, item: Item, ascending: boolean): SortValue;

  protected abstract categoryIsNumber(category: Category): boolean;

  sort(list: readonly Item[], ascending: boolean, category: Category): Item[] {
    const order = ascending ? SortOrder.ASC : SortOrder.DESC;
    // The wanted category already leads the criteria, so repeating it among the tie-breakers could
    // decide nothing.
    const others = this.baseSortCategories.filter(other => other !== category);
    return this.sortMultiple(
      list,
      [category, ...others].map(each => ({ category: each, order })),
    );
  }

  compare(criteria: readonly SortCriterion<Category>[], a: Item, b: Item): number {
    for (const { category, order } of criteria) {
      const difference = this.compareValue(a, b, category, order === SortOrder.ASC);
      if (difference !== 0) return difference;
    }
    return 0;
  }

  sortMultiple(list: readonly Item[], criteria: readonly SortCriterion<Category>[]): Item[] {
    // Sorting works in place, so the copy protects the caller's list. Items that are equal in
    // every criterion keep their order.
    return [...list].sort((a, b) => this.compare(criteria, a, b));
  }

  /** A missing number comes last in either direction. */
  handleUndefinedReturn(ascending: boolean): number {
    // The sign is turned around again when descending: 5 against a missing number gives a positive
    // difference, which times -1 puts 5 first.
    return ascending ? Number.MAX_SAFE_INTEGER : -Number.MAX_SAFE_INTEGER;
  }

  normalizeNumberValue(value: SortValue, ascending: boolean): number {
    return typeof value === 'number' && !Number.isNaN(value) ? value : this.handleUndefinedReturn(ascending);
  }

  /**
   * A missing text becomes the empty one, so unlike a missing number it comes first when ascending
   * and last when descending.
   */
  normalizeStringValue(value: SortValue): string {
    return String(value ?? '').toLowerCase();
  }

  compareValue(a: Item, b: Item, category: Category, ascending: boolean): number {
    const valueOfA = this.valueForCategory(category, a, ascending);
    const valueOfB = this.valueForCategory(category, b, ascending);
    const sign = ascending ? 1 : -1;
    if (this.categoryIsNumber(category)) {
      const difference =
        this.normalizeNumberValue(valueOfA, ascending) - this.normalizeNumberValue(valueOfB, ascending);
      return difference === 0 ? 0 : difference * sign;
    }
    const textOfA = this.normalizeStringValue(valueOfA);
    const textOfB = this.normalizeStringValue(valueOfB);
    if (textOfA === textOfB) return 0;
    return textOfA > textOfB ? sign : -sign;
  }
}
