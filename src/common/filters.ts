/** Formats that every template can apply by name. */
export const filters = {
  /** A phone number without its middle digits. */
  filtersPhone: (value?: string | null): string =>
    value ? `${value.slice(0, 3)}****${value.slice(7)}` : "",
};
