/** Browsers still list these zones under names that their places have given up. */
const RENAMED: Partial<Record<string, string>> = {
    'Africa/Asmera': 'Africa/Asmara',
    'America/Buenos_Aires': 'America/Argentina/Buenos_Aires',
    'America/Catamarca': 'America/Argentina/Catamarca',
    'America/Coral_Harbour': 'America/Atikokan',
    'America/Cordoba': 'America/Argentina/Cordoba',
    'America/Godthab': 'America/Nuuk',
    'America/Indianapolis': 'America/Indiana/Indianapolis',
    'America/Jujuy': 'America/Argentina/Jujuy',
    'America/Louisville': 'America/Kentucky/Louisville',
    'America/Mendoza': 'America/Argentina/Mendoza',
    'Asia/Calcutta': 'Asia/Kolkata',
    'Asia/Katmandu': 'Asia/Kathmandu',
    'Asia/Rangoon': 'Asia/Yangon',
    'Asia/Saigon': 'Asia/Ho_Chi_Minh',
    'Atlantic/Faeroe': 'Atlantic/Faroe',
    'Europe/Kiev': 'Europe/Kyiv',
    'Pacific/Enderbury': 'Pacific/Kanton',
    'Pacific/Ponape': 'Pacific/Pohnpei',
    'Pacific/Truk': 'Pacific/Chuuk',
};

/**
 * A name outside the table passes through unchanged: "Asia/Calcutta" becomes "Asia/Kolkata",
 * "Europe/Oslo" stays.
 */
export const getCurrentZoneName = (zone: string) => RENAMED[zone] ?? zone;

/** The zones that somebody can choose, by today's names. */
export function listTimezones(): string[] {
    // Zones under "Etc/GMT" are bare offsets rather than places, so they are not offered.
    const zones = Intl.supportedValuesOf('timeZone').filter((zone) => !zone.startsWith('Etc/GMT'));
    // Renaming can yield a name that the browser lists as well, and UTC may or may not be in its
    // list; the set removes such doubles. Sorting comes last because renaming changes the order.
    return [...new Set([...zones.map(getCurrentZoneName), 'UTC'])].sort();
}

/** Other people's clients name zones too. */
export function isKnownZone(timeZone: string | undefined): boolean {
    try {
        // The constructor throws a RangeError for a zone it does not know. With `undefined` it
        // takes the device's zone, so that counts as known.
        return !!new Intl.DateTimeFormat('en', {timeZone});
    } catch {
        return false;
    }
}
