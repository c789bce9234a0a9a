declare module 'country-telephone-data' {
  export const allCountries: {
    name: string;
    iso2: string;
    dialCode: string;
    priority: number;
    format?: string;
  }[];
}
