/** Formats that every template can apply, once `main` has installed them. */
export const filters = {
  /** A phone number without its middle digits. */
  filtersPhone: (value?: string | null): string =>
    value ? `${value.slice(0, 3)}****${value.slice(7)}` : "",
};

declare module "vue" {
  interface ComponentCustomProperties {
    filtersPhone: typeof filters.filtersPhone;
  }
}
