/**
 * Tells TypeScript which members an entry of this table has.
 */
declare module 'zipcodes/lib/codes' {
  export const codes: Record<
    string,
    { zip: string; latitude: number; longitude: number; city: string; state: string }
  >;
}
