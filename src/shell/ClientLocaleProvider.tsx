import {useSyncExternalStore} from 'react';
import type {ReactNode} from 'react';
import {Str} from '@commonkit/str';
import {LocaleProvider} from '@src/components/providers/LocaleProvider';
import type {CreatePersonalFormats} from '@src/hooks/formats/LocaleContext';

/** Enough for pages without a user: nothing there has a date, and a phone number looks as it was typed. */
const createPlainFormats: CreatePersonalFormats = ({locale}) => ({
    formatPhoneNumber: (phoneNumber) => Str.removeSMSDomain(phoneNumber ?? ''),
    getLocalDateFromDatetime: (datetime) => (datetime ? new Date(`${datetime}Z`) : new Date()),
    datetimeToCalendarTime: (datetime) => new Date(`${datetime}Z`).toLocaleString(locale),
    datetimeToRelative: (datetime) => new Date(`${datetime}Z`).toLocaleString(locale),
});

let createFormats = createPlainFormats;
const listeners = new Set<() => void>();

/** Brings the formats of users. */
export async function loadPersonalFormats() {
    const {createPersonalFormats} = await import('@src/hooks/formats/createPersonalFormats');
    createFormats = createPersonalFormats;
    listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
        listeners.delete(listener);
    };
}

/** The language of the client, from the first page on. */
export function ClientLocaleProvider({children}: {children: ReactNode}) {
    const createPersonalFormats = useSyncExternalStore(subscribe, () => createFormats);
    return <LocaleProvider createPersonalFormats={createPersonalFormats}>{children}</LocaleProvider>;
}
