import {useEffect, useSyncExternalStore} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {LocaleContext} from '@src/hooks/formats/LocaleContext';
import type {CreatePersonalFormats, LocaleContextValue} from '@src/hooks/formats/LocaleContext';
import {IntlStore} from '@src/languages/IntlStore';
import type {Locale} from '@src/languages/locales';
import {fromLocaleDigit, toLocaleDigit} from '@src/libs/formats/LocaleDigitUtils';
import {getFullStop, getOfferedLocale, getWordSpace, translate, translateHTML} from '@src/libs/formats/Localize';
import Log from '@src/libs/diagnostics/Log';
import {format} from '@src/libs/formats/NumberFormatUtils';
import {getDeviceTimezone, watchDeviceClock} from '@src/libs/platform/device/deviceClock';
import {getSession} from '@src/libs/people/SessionUtils';
import {findBuild, reloadUnnoticed} from '@src/libs/platform/newBuild';
import type {Session} from '@src/types/lodex/people/Session';
import {useRule} from '@src/hooks/useRule';

interface LocaleProviderProps {
    /** Writes dates and phone numbers. What it needs is large, so that the client brings it only when somebody signs in. */
    createPersonalFormats: CreatePersonalFormats;
    children: ReactNode;
}

/** Other texts make other functions, so that everything that shows one is drawn anew. */
const createTranslators = (locale: Locale, _texts: object): Pick<LocaleContextValue, 'translate' | 'translateHTML'> => ({
    translate: (key, ...parameters) => translate(locale, key, ...parameters),
    translateHTML: (key, ...parameters) => translateHTML(locale, key, ...parameters),
});

const getAccountID = (session?: Session) => session?.accountID;

/** Between two tries to fetch texts. */
const RETRY_INTERVAL = 3000;

const retryLater = () => void window.setTimeout(() => void beginAnew(), RETRY_INTERVAL);

/** Elsewhere a window that begins anew could take along words or a file that somebody is just about to send. */
const isWhereLanguagesAreChosen = () => !getSession()?.authToken || window.location.pathname.startsWith(`/${ROUTES.SETTINGS_PREFERENCES}`);

/** The browser doesn't fetch the same code again. Without any texts nothing can be drawn, and else the language before stays meanwhile. */
async function beginAnew() {
    if (!IntlStore.getCurrentTable()) {
        IntlStore.noteLackOfTexts();
        window.location.reload();
    } else if (!IntlStore.isWantedInUse()) {
        if (!isWhereLanguagesAreChosen()) {
            retryLater();
        } else if (await findBuild()) {
            reloadUnnoticed();
        }
    }
}

/** Loads the texts of the user's language and gives them to everything inside, which appears once they are there. */
export function LocaleProvider({createPersonalFormats, children}: LocaleProviderProps) {
    const [storedLocale, {status}] = useLodex(LODEXKEYS.NVP_PREFERRED_LOCALE);
    const [countryCode] = useLodex(LODEXKEYS.COUNTRY_CODE);
    const [accountID = CONST.DEFAULT_NUMBER_ID] = useLodex(LODEXKEYS.SESSION, {selector: getAccountID});
    const [storedTimezone = CONST.DEFAULT_TIME_ZONE] = useLodex(
        LODEXKEYS.PERSONAL_DETAILS_LIST,
        {selector: (details) => details?.[accountID]?.timezone},
        [accountID],
    );
    const deviceTimezone = useSyncExternalStore(watchDeviceClock, getDeviceTimezone);
    const timezone = storedTimezone.automatic ? {...storedTimezone, selected: deviceTimezone} : storedTimezone;
    const table = useSyncExternalStore(IntlStore.onLocaleChange, IntlStore.getCurrentTable);
    const consult = useRule();
    const locale = consult(() => IntlStore.getCurrentLocale());
    const wantedLocale = status === 'loaded' ? getOfferedLocale(storedLocale) : undefined;

    useEffect(() => {
        if (wantedLocale) {
            IntlStore.load(wantedLocale).catch((error: unknown) => {
                Log.alert('[LocaleProvider] The texts of a language did not load', {wantedLocale, error: String(error)});
                retryLater();
            });
        }
    }, [wantedLocale]);

    if (!locale || !table) {
        return null;
    }

    const collator = new Intl.Collator(locale, {usage: 'sort', numeric: true, caseFirst: 'upper'});
    const value: LocaleContextValue = {
        ...createTranslators(locale, table),
        wordSpace: consult(getWordSpace),
        fullStop: consult(getFullStop),
        preferredLocale: locale,
        localeCompare: collator.compare,
        numberFormat: (number, options) => format(locale, number, options),
        toLocaleDigit: (digit) => toLocaleDigit(locale, digit),
        fromLocaleDigit: (digit) => fromLocaleDigit(locale, digit),
        ...createPersonalFormats({locale, countryCode, timezone}),
    };
    return <LocaleContext value={value}>{children}</LocaleContext>;
}
