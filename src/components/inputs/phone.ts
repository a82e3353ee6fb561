import {
  AsYouType,
  getCountries,
  getCountryCallingCode,
  type CountryCallingCode,
  type CountryCode,
} from 'libphonenumber-js/min';
import metadata from 'libphonenumber-js/min/metadata';
import { plainPhone } from './phoneText';

export type Country = { code: CountryCode; name: string; dialCode: string };

/** All countries with their dial codes, sorted by name. */
export const listCountries = (names: Record<string, string>): Country[] =>
  getCountries()
    .map((code) => ({ code, name: names[code] ?? code, dialCode: dialCodeOf(code) }))
    .sort((a, b) => a.name.localeCompare(b.name));

/** Returns all countries when nothing matches. */
export function findCountries(countries: readonly Country[], text: string) {
  const wanted = text.trim().toLowerCase();
  const found = countries.filter(
    ({ name, dialCode }) => name.toLowerCase().includes(wanted) || dialCode.includes(wanted),
  );
  return found.length > 0 ? found : countries;
}

/** Formats a typed number and detects its country. */
export function readPhone(typed: string, chosen: string) {
  const reader = new AsYouType(chosen as CountryCode);
  const shown = reader.input(plainPhone(typed));
  const dialCode = reader.getCallingCode() as CountryCallingCode | undefined;
  // Several countries share a dial code; keep the chosen one while the code still matches.
  const sharing: CountryCode[] = dialCode ? (metadata.country_calling_codes[dialCode] ?? []) : [];
  const isChosen = sharing.length === 0 || sharing.includes(chosen as CountryCode);
  return { shown, country: reader.getCountry() ?? (isChosen ? chosen : (sharing[0] ?? chosen)) };
}

export const dialCodeOf = (country: string) => `+${getCountryCallingCode(country as CountryCode)}`;
