/*
 * Provides the language and the formats for dates and phone numbers, beginning with plain ones
 * that need no further code. The formats of users replace them once loadPersonalFormats has been
 * called, here for a login by phone. The current set lives in a variable of the module, and its
 * listeners tell React of the change.
 */
import {useEffect, useSyncExternalStore} from 'react';
import type {ReactNode} from 'react';
import {Str} from '@commonkit/str';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {LocaleProvider} from '@src/components/providers/LocaleProvider';
import Log from '@src/libs/diagnostics/Log';
import type {CreatePersonalFormats} from '@src/hooks/formats/LocaleContext';

/** Enough for pages without a user: nothing there has a date, and few people sign in by phone. */
const createPlainFormats: CreatePersonalFormats = ({locale}) => ({
    formatPhoneNumber: (phoneNumber) => Str.removeSMSDomain(phoneNumber ?? ''),
    // The Z makes JavaScript read the time as UTC: 10:00 becomes noon where clocks are two hours
    // ahead. No value at all gives the present moment.
    getLocalDateFromDatetime: (datetime) => (datetime ? new Date(`${datetime}Z`) : new Date()),
    datetimeToCalendarTime: (datetime) => new Date(`${datetime}Z`).toLocaleString(locale),
    datetimeToRelative: (datetime) => new Date(`${datetime}Z`).toLocaleString(locale),
});

let createFormats = createPlainFormats;
const listeners = new Set<() => void>();

/** Brings the formats of users. */
export async function loadPersonalFormats() {
    const {createPersonalFormats} = await import('@src/hooks/formats/createPersonalFormats');
    // Set before the listeners are called, because React reads it again as they run.
    createFormats = createPersonalFormats;
    listeners.forEach((listener) => listener());
}

/**
 * Stands outside of the component to remain the same function, or React would subscribe anew at
 * each drawing.
 */
function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
        listeners.delete(listener);
    };
}

/** The language of the client, from the first page on. */
export function ClientLocaleProvider({children}: {children: ReactNode}) {
    // The arrow returns the creating function itself, not its result, so React sees a change only
    // when another one is set.
    const createPersonalFormats = useSyncExternalStore(subscribe, () => createFormats);
    const [isPhoneUsed = false] = useLodex(LODEXKEYS.CREDENTIALS, {selector: (credentials) => Str.isSMSLogin(credentials?.login ?? '')});
    useEffect(() => {
        if (isPhoneUsed) {
            loadPersonalFormats().catch((error: unknown) =>
                Log.warn('[ClientLocaleProvider] Phone numbers stay as they are', {error: String(error)}),
            );
        }
    }, [isPhoneUsed]);
    return <LocaleProvider createPersonalFormats={createPersonalFormats}>{children}</LocaleProvider>;
}
