export const AttributeValueUnit = { Display: 0, Main: 1 } as const;
export type AttributeValueUnit = (typeof AttributeValueUnit)[keyof typeof AttributeValueUnit];

/** `converter` is what one unit shown to people holds of the unit that is stored. */
export const makeValueToUnit =
  (converter: number) =>
  <TValue extends number | null | undefined>(
    value: TValue,
    unit: AttributeValueUnit,
    decimals = 0,
  ): TValue | number => {
    if (value == null) return value;
    const factor = 10 ** decimals;
    const converted = unit === AttributeValueUnit.Main ? value * converter : value / converter;
    return Math.round(converted * factor) / factor;
  };
