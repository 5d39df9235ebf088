/*
 * Follows the session and account in Lodex and passes the user's identity, a session ID and a few
 * attributes to an agent that a separately loaded script installs. What is sent first awaits one
 * shared promise, so updates that come early are held back. FraudProtection.init resolves that
 * promise with the agent, or with undefined when there is no document, customer ID or usable
 * agent, and the held updates then do nothing.
 */
import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import BUILD_ENV from '@src/constants/BUILD_ENV';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getOldDeckEnvironmentURL} from '@src/libs/platform/Environment';
import Log from '@src/libs/diagnostics/Log';

/** What the vendor's script installs at `fraudProtection`. It may lack any operation but the first. */
type Agent = {
    init: (options: {cid: string; backUrl: string; gafUrl: string}) => void;
    AuthStatus?: {AUTHORIZED: number; GUEST: number};
    setAuthStatus?: (status: number) => void;
    setIdentity?: (identity: string) => void;
    setSessionID?: (sessionID: string) => void;
    setAttribute?: (name: string, value: string, options: {persist: boolean; encryption?: 'sha1'}) => void;
};

const SCRIPT = 'fraud-protection.js';

/**
 * The promise's executor runs at once, so this is assigned before init can be called.
 */
let resolveAgent: (agent: Agent | undefined) => void;
const agentPromise = new Promise<Agent | undefined>((resolve) => {
    resolveAgent = resolve;
});

let identity = '';
let sessionID = '';

function isAgent(value: unknown): value is Agent {
    return typeof value === 'object' && value !== null && typeof Reflect.get(value, 'init') === 'function';
}

function loadScript(): Promise<void> {
    return new Promise((resolve, reject) => {
        const script = document.createElement('script');
        script.async = true;
        script.src = `/${SCRIPT}`;
        script.addEventListener('load', () => resolve());
        script.addEventListener('error', () => {
            Log.warn(`[Fraud Protection] Failed to load the ${SCRIPT} script.`);
            reject(new Error(`Failed to load the ${SCRIPT} script.`));
        });
        document.head.appendChild(script);
    });
}

async function sendIdentity() {
    // Both values are copied before the wait, so a change of account meanwhile cannot pair this
    // identity with a later session ID.
    const [sentIdentity, sentSessionID] = [identity, sessionID];
    const agent = await agentPromise;
    // An empty identity counts as a guest. An agent without AuthStatus gets status 0.
    agent?.setAuthStatus?.((sentIdentity ? agent.AuthStatus?.AUTHORIZED : agent.AuthStatus?.GUEST) ?? 0);
    agent?.setIdentity?.(sentIdentity);
    agent?.setSessionID?.(sentSessionID);
}

async function setAttribute(name: string, value: string, isHashed = false, persist = false): Promise<void> {
    const agent = await agentPromise;
    agent?.setAttribute?.(name, value, {persist, ...(isHashed && {encryption: 'sha1'})});
}

function followAccount() {
    Lodex.connectWithoutView({
        key: LODEXKEYS.SESSION,
        callback: (session) => {
            // Without an auth token there is no identity, even if the account ID is still stored.
            // A renewed token for account 5 gives '5' again, so nothing is sent.
            const newIdentity = session?.authToken ? String(session.accountID ?? '') : '';
            if (newIdentity !== identity) {
                identity = newIdentity;
                sessionID = identity ? Str.guid() : '';
                void sendIdentity();
            }
        },
    });
    Lodex.connectWithoutView({
        key: LODEXKEYS.ACCOUNT,
        callback: (account) => {
            void setAttribute('email', account?.primaryLogin ?? '', false, true);
            void setAttribute('mfa', account?.requiresTwoFactorAuth ? '2fa_enabled' : '2fa_disabled', false, true);
            void setAttribute('is_validated', String(!!account?.validated), false, true);
        },
    });
}

/** Tells the fraud-protection service who uses the page. Builds without a customer ID load nothing and tell nobody. */
export const FraudProtection = {
    async init(): Promise<void> {
        if (typeof document === 'undefined' || !BUILD_ENV.FRAUD_PROTECTION_CUSTOMER_ID) {
            resolveAgent(undefined);
            return;
        }
        // Subscribing before the script has loaded loses nothing, since each send awaits
        // agentPromise.
        followAccount();
        const [serviceURL = ''] = await Promise.all([getOldDeckEnvironmentURL(), loadScript()]);
        const agent: unknown = Reflect.get(globalThis, 'fraudProtection');
        if (!isAgent(agent)) {
            resolveAgent(undefined);
            return;
        }
        // The scheme and one trailing slash are cut from the service's address, which leaves a
        // scheme-relative `backUrl` that begins with `//`.
        agent.init({
            cid: BUILD_ENV.FRAUD_PROTECTION_CUSTOMER_ID,
            backUrl: `${serviceURL.replace(/^https?:/, '').replace(/\/$/, '')}/api/fl`,
            gafUrl: BUILD_ENV.FRAUD_PROTECTION_PAGE,
        });
        // Resolved only after agent.init, or the held identity and attributes would reach an agent
        // that is not set up yet.
        resolveAgent(agent);
    },

    sendEvent: (eventType: string) => setAttribute('event_type', eventType),
    setAttribute,
};
