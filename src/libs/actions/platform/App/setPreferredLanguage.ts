import {mergeUpdate} from '@lodex';
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {Locale} from '@src/languages/locales';
import {write} from '@src/libs/server/API';
import {getDesktopBridge} from '@src/libs/platform/desktop/desktopBridge';
import {getSession} from '@src/libs/people/SessionUtils';
import {findBuild, reloadUnnoticed} from '@src/libs/platform/newBuild';

const {NVP_PREFERRED_LOCALE} = LODEXKEYS;

/**
 * English stands in for a language that got lost on the way, and only a window that is loaded anew fetches that again. One that is still on its
 * way needs none.
 */
async function fetchAgain(locale: Locale) {
    try {
        await IntlStore.load(locale);
    } catch {
        if (await findBuild()) {
            reloadUnnoticed(true);
        }
    }
}

/** Changes the language of the client, and of what the service writes to the user. */
export function setPreferredLanguage(locale: Locale, currentLocale: Locale | null | undefined) {
    if (locale === currentLocale) {
        if (locale !== IntlStore.getCurrentLocale()) {
            void fetchAgain(locale);
        }
        return;
    }
    getDesktopBridge()?.send(DESKTOP_EVENTS.LOCALE_UPDATED, locale);
    if (!getSession()?.accountID) {
        void Lodex.set(NVP_PREFERRED_LOCALE, locale);
        return;
    }
    write(
        WRITE_COMMANDS.UPDATE_PREFERRED_LOCALE,
        {value: locale},
        {
            optimisticData: [mergeUpdate(NVP_PREFERRED_LOCALE, locale)],
            failureData: [mergeUpdate(NVP_PREFERRED_LOCALE, currentLocale ?? null)],
        },
    );
}
