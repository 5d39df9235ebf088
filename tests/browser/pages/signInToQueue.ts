/*
 * Signs a page in through the client's own API, in two trips to the page. The code is read from
 * the service between them, because the first trip asks for it and the second must send it. The
 * global declaration gives `window.client` its type in the tests as well.
 */
import type {Page} from 'playwright-core';
import type {RunningService} from '../../../service';
import type {TestClient} from './queue';

declare global {
    interface Window {
        client: TestClient;
    }
}

/** Signs in on the page that holds the client without screens, and loads the account. */
export async function signInToQueue(page: Page, service: RunningService, login: string) {
    await page.evaluate(async (email) => {
        await window.client.ActiveClientManager.isReady();
        await window.client.API.makeRequestWithSideEffects('BeginSignIn', {email});
    }, login);
    await page.evaluate(
        async ({email, validateCode}) => {
            const {API} = window.client;
            await API.write('SigninUser', {email, validateCode, preferredLocale: null, deviceInfo: ''});
            await API.waitForWrites('OpenApp');
            await API.write('OpenApp', {});
            await API.waitForWrites('OpenApp');
        },
        {email: login, validateCode: service.codes.get(login) ?? ''},
    );
}
