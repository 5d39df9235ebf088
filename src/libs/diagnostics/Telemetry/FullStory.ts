/*
 * Decides whether a user may be recorded and steers the page's session recorder accordingly. The
 * path through consentAndIdentify checks the environment and the email, then either shuts down an
 * initialised recorder or gets it ready and sends consent before the identity. Operations look the
 * recorder up on the global object when they run, so on a page without one they do nothing.
 */
import BUILD_ENV from '@src/constants/BUILD_ENV';
import CONST from '@src/constants/CONST';
import {getEnvironment} from '@src/libs/platform/Environment';
import {isSupportAuthToken} from '@src/libs/people/SessionUtils';

type Operation = (typeof CONST.FULLSTORY.OPERATION)[keyof typeof CONST.FULLSTORY.OPERATION];

/** What a page that records sessions puts at `sessionRecorder`. */
export type SessionRecorder = {
    isInitialized: () => boolean;
    init: (options: {orgId: string}, onReady: () => void) => void;
    call: (operation: Operation, options?: Record<string, unknown>) => void;
    getSessionAsync: (options: {format: 'id'}) => Promise<string>;
};

type RecordedUser = {accountID?: number; email?: string; [property: string]: unknown};

const {OPERATION} = CONST.FULLSTORY;
const READY_TIMEOUT = 1000;
const TEST_USER = /^fullstory/;

function isRecorder(value: unknown): value is SessionRecorder {
    return typeof value === 'object' && value !== null && 'isInitialized' in value && 'call' in value;
}

function getRecorder(): SessionRecorder | undefined {
    const recorder: unknown = Reflect.get(globalThis, 'sessionRecorder');
    return isRecorder(recorder) ? recorder : undefined;
}

function call(operation: Operation, options?: Record<string, unknown>) {
    getRecorder()?.call(operation, options);
}

/**
 * An initialised recorder resolves this through the callback of its observe operation. Otherwise
 * init's callback and a timer of 1000 ms race, and the later one has no effect; without a recorder
 * the timer alone resolves it.
 */
function onReady(): Promise<void> {
    return new Promise((resolve) => {
        const recorder = getRecorder();
        if (recorder?.isInitialized()) {
            recorder.call(OPERATION.OBSERVE, {type: 'start', callback: resolve});
            return;
        }
        recorder?.init({orgId: BUILD_ENV.SESSION_RECORDER_ORGANISATION_ID}, resolve);
        setTimeout(resolve, READY_TIMEOUT);
    });
}

/** Nobody is recorded outside production but test users; the maker's own people and sessions of its support never are. */
function mayRecord(environment: string, email: string): boolean {
    const domain = email.slice(email.lastIndexOf('@') + 1);
    const isTestUser = TEST_USER.test(email) && domain === CONST.EMAIL.QA_DOMAIN;
    // Being a test user only replaces the production condition; the partner domain and support
    // tokens still rule recording out.
    return (environment === CONST.ENVIRONMENT.PRODUCTION || isTestUser) && domain !== CONST.TALLIVO_PARTNER_NAME && !isSupportAuthToken();
}

const consent = (value: boolean) => call(OPERATION.SET_IDENTITY, {consent: value});
const identify = (user: RecordedUser) => call(OPERATION.SET_IDENTITY, {uid: String(user.accountID), properties: user});

async function startRecording(user: RecordedUser) {
    const recorder = getRecorder();
    if (!user.accountID || !recorder) {
        return;
    }
    const environment = await getEnvironment();
    if (!mayRecord(environment, user.email ?? '')) {
        // There is nothing to shut down in a recorder that was never initialised.
        if (recorder.isInitialized()) {
            call(OPERATION.SHUTDOWN);
        }
        return;
    }
    // An earlier user who may not be recorded may have shut it down, so it is restarted before it
    // is told to observe.
    if (recorder.isInitialized()) {
        call(OPERATION.RESTART);
    }
    await onReady();
    consent(true);
    identify({...user, environment});
}

/** Tells the page's session recorder whom it may record, and which parts of the screen it must not see. */
export const FullStory = {
    onReady,
    consent,
    identify,
    anonymize: () => call(OPERATION.SET_IDENTITY, {anonymous: true}),

    getSessionId(): Promise<string> | undefined {
        const recorder = getRecorder();
        // Gives undefined itself, not a promise of it, while no initialised recorder exists.
        return recorder?.isInitialized() ? recorder.getSessionAsync({format: 'id'}) : undefined;
    },

    /** A recorder that fails must not disturb the user, so its errors end here. */
    consentAndIdentify: (user: RecordedUser): Promise<void> => startRecording(user).catch(() => undefined),
};
