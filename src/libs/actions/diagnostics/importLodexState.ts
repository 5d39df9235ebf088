import Lodex from '@lodex';
import {isRecord} from '@lodex/values';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';
import {setShouldForceOffline} from '@src/libs/server/Network/networkState';
import {rollbackOngoingRequest} from '@src/libs/server/Network/PersistedRequests';
import {setWritesAside} from '@src/libs/server/Network/setAside';
import {transformNumericKeysToArray} from '@src/libs/store/StoreDump';
import type {StoreDump} from '@src/libs/store/StoreDump';
import {KEYS_TO_PRESERVE} from '@src/constants/keysToPreserve';
import {clearLodexAndResetApp, keepSessionAside, setImportedStateFlag} from '@src/libs/actions/platform/App/reset';

/** What belongs to this device and its user. Keys that begin with one of these, such as the queues of the network, stay out too. */
const KEYS_TO_DROP = [
    LODEXKEYS.ACTIVE_CLIENTS,
    LODEXKEYS.FREQUENTLY_USED_EMOJIS,
    LODEXKEYS.NETWORK,
    LODEXKEYS.CREDENTIALS,
    LODEXKEYS.PREFERRED_THEME,
    LODEXKEYS.PRESERVED_USER_SESSION,
    LODEXKEYS.IS_USING_IMPORTED_STATE,
];

/** The end of the mode keeps what stands under these; only the session and the account are put right then. */
const KEYS_OF_THE_USER = new Set<string>(KEYS_TO_PRESERVE.filter((key) => key !== LODEXKEYS.SESSION && key !== LODEXKEYS.ACCOUNT));

const NO_TOKEN = 'imported';

const isStoreKey = (key: string) =>
    Object.values<unknown>(LODEXKEYS).includes(key) || Object.values(LODEXKEYS.DARUZUZION).some((family) => key.startsWith(family));
const isTaken = (key: string) => !KEYS_OF_THE_USER.has(key) && !KEYS_TO_DROP.some((dropped) => key.startsWith(dropped));

/** The records in a file. Throws for a file that holds anything else. */
function readDump(text: string): StoreDump {
    const content: unknown = JSON.parse(text);
    const records = Object.entries(isRecord(content) ? content : {}).filter(([key, value]) => value !== null && isTaken(key));
    if (!records.some(([key]) => isStoreKey(key))) {
        throw new TypeError('The file holds no store');
    }
    return Object.fromEntries(records.map(([key, value]) => [key, transformNumericKeysToArray(value)]));
}

function readSession(dump: StoreDump): object | undefined {
    const session = dump[LODEXKEYS.SESSION];
    return typeof session === 'object' && session !== null ? session : undefined;
}

/** Shows the records of somebody else's client, offline, until the user ends that. Nothing is touched unless the file can be read. */
export async function importLodexState(text: string): Promise<void> {
    const dump = readDump(text);
    rollbackOngoingRequest();
    const session = Lodex.getCached(LODEXKEYS.SESSION);
    if (session && !Lodex.getCached(LODEXKEYS.IS_USING_IMPORTED_STATE)) {
        await keepSessionAside(session);
        await setWritesAside();
    }
    try {
        // From here on the banner leads back, also after a crash.
        await setImportedStateFlag(true);
        await setShouldForceOffline(true);
        await Lodex.clear([...KEYS_TO_PRESERVE, LODEXKEYS.IS_USING_IMPORTED_STATE]);
        // Without a token the client would ask for a sign-in, which there is none for
        await Lodex.multiSet({
            ...dump,
            [LODEXKEYS.SESSION]: {...session, ...readSession(dump), authToken: NO_TOKEN, encryptedAuthToken: NO_TOKEN},
        });
    } catch (error) {
        await clearLodexAndResetApp();
        throw error;
    }
    Navigation.navigate(ROUTES.HOME);
}
