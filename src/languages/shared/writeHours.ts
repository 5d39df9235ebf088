/** The hours of the first or last day of a trip, as a language writes them: "7.50". */
export const writeHours = (hours: number, locale: string) =>
    hours.toLocaleString(locale, {minimumFractionDigits: 2, maximumFractionDigits: 2});
