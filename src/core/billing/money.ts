const CENTS = 100;

/** Rounds to two decimals, which also removes floating-point errors. */
const rounded = (value: number) => Number(value.toFixed(2));

/** Money is whole cents on the wire and dollars on the screen. */
export const money = {
  /** Android's number pad may have no key for the point. */
  amountKeyboardType: 'decimal-pad' as const,

  /** Cents to dollars. */
  unAmount: (cents: number | undefined) => rounded((cents ?? NaN) / CENTS),

  /** Dollars, also as typed, to whole cents. */
  toAmount: (dollars: number | string) => Math.round(rounded(Number(dollars) * CENTS)),

  /** Dollars as somebody would type them: "25", "69.50". */
  asTyped: (dollars: number | string) => Number(dollars).toFixed(2).replace('.00', ''),

  /** Dollars as text, such as "$1,234.50"; never with a sign. */
  toMask(dollars: number | string) {
    const [whole = '', cents = ''] = Math.abs(Number(dollars) || 0)
      .toFixed(2)
      .split('.');
    return `$${whole.replace(/\B(?=(\d{3})+$)/g, ',')}.${cents}`;
  },

  /** Cents as such a text, with a minus for a debt; empty when the amount is unknown. */
  inDollars(cents: number | undefined) {
    if (cents === undefined) return '';
    return (cents < 0 ? '-' : '') + money.toMask(money.unAmount(cents));
  },
};
