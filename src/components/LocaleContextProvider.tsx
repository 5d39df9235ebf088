/*
 * Keeps the language of the interface in step with the stored preference and hands the children
 * functions already bound to it. The preference passes through getOfferedLocale, an effect asks
 * IntlStore to load the result, and the store's own locale, not the stored one, then decides what
 * the context holds. Nothing is rendered before the store has a locale, so the children can count
 * on one.
 */
import {useEffect, useSyncExternalStore} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LocaleContext} from '@src/hooks/LocaleContext';
import type {LocaleContextValue} from '@src/hooks/LocaleContext';
import {IntlStore} from '@src/languages/IntlStore';
import {DateUtils} from '@src/libs/DateUtils';
import {fromLocaleDigit, toLocaleDigit} from '@src/libs/LocaleDigitUtils';
import {formatPhoneNumberWithCountryCode} from '@src/libs/LocalePhoneNumber';
import {getOfferedLocale, translate} from '@src/libs/Localize';
import Log from '@src/libs/Log';
import {format} from '@src/libs/NumberFormatUtils';
import type {Session} from '@src/types/lodex/Session';

/**
 * Stands outside the component so that the selector stays the same function on each render.
 */
const getAccountID = (session?: Session) => session?.accountID;

/** Loads the texts of the user's language and gives them to everything inside, which appears once they are there. */
export function LocaleContextProvider({children}: {children: ReactNode}) {
    const [storedLocale, {status}] = useLodex(LODEXKEYS.NVP_PREFERRED_LOCALE);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useLodex(LODEXKEYS.COUNTRY_CODE);
    const [accountID = CONST.DEFAULT_NUMBER_ID] = useLodex(LODEXKEYS.SESSION, {selector: getAccountID});
    // The selector reads accountID from its closure, hence the dependency: another account means
    // another person's time zone.
    const [timezone] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST, {selector: (details) => details?.[accountID]?.timezone}, [accountID]);
    const locale = useSyncExternalStore(IntlStore.onLocaleChange, IntlStore.getCurrentLocale);
    // Stays undefined until the preference has been read, so the effect below never loads a
    // language on the strength of a value that is still pending.
    const wantedLocale = status === 'loaded' ? getOfferedLocale(storedLocale) : undefined;

    useEffect(() => {
        if (wantedLocale) {
            // A failed load is logged and not tried again here until wantedLocale changes or the
            // provider mounts anew.
            IntlStore.load(wantedLocale).catch((error: unknown) =>
                Log.alert('[LocaleContextProvider] The texts of a language did not load', {wantedLocale, error: String(error)}),
            );
        }
    }, [wantedLocale]);

    // Has to come after the hooks, since React needs the same hooks in the same order on each
    // render.
    if (!locale) {
        return null;
    }

    // With numeric, "item 2" sorts before "item 10". The compare getter returns a bound function,
    // so it can be passed around without its collator.
    const collator = new Intl.Collator(locale, {usage: 'sort', numeric: true, caseFirst: 'upper'});
    const currentTimezone = DateUtils.getCurrentTimezone(timezone ?? CONST.DEFAULT_TIME_ZONE);
    const zone = DateUtils.getTimezoneName(currentTimezone);
    const value: LocaleContextValue = {
        translate: (key, ...parameters) => translate(locale, key, ...parameters),
        preferredLocale: locale,
        localeCompare: collator.compare,
        numberFormat: (number, options) => format(locale, number, options),
        formatPhoneNumber: (phoneNumber) => formatPhoneNumberWithCountryCode(phoneNumber, countryCode),
        toLocaleDigit: (digit) => toLocaleDigit(locale, digit),
        fromLocaleDigit: (digit) => fromLocaleDigit(locale, digit),
        getLocalDateFromDatetime: (datetime, currentSelectedTimezone = zone) =>
            DateUtils.getLocalDateFromDatetime(locale, currentSelectedTimezone, datetime),
        datetimeToCalendarTime: (datetime, shouldIncludeTimezone, isLowercase) =>
            DateUtils.datetimeToCalendarTime(locale, datetime, currentTimezone, shouldIncludeTimezone, isLowercase),
        datetimeToRelative: DateUtils.datetimeToRelative,
    };
    return <LocaleContext value={value}>{children}</LocaleContext>;
}
