import {Str} from './str';

export type DeviceCredentials = {partnerUserID: string; partnerUserSecret: string};

/** Where a device keeps values from one run to the next. */
export type DeviceStorage = {
    get: (key: string) => Promise<unknown>;
    set: (key: string, value: unknown) => Promise<unknown>;
    remove: (key: string) => Promise<unknown>;
};

const CREDENTIALS_KEY = 'DEVICE_SESSION_CREDENTIALS';
const TALLIVO_PARTNER_PREFIX = 'tallivo.';

/** What the client names itself by when its device signs in. The password comes from the build's settings. */
export function getLoginPartnerDetails(partnerPassword: string) {
    return {
        CREDENTIALS_KEY,
        TALLIVO_PARTNER_PREFIX,
        PARTNER_NAME: 'chat-tallivo-com',
        PARTNER_PASSWORD: partnerPassword,
    } as const;
}

function isPair(value: unknown): value is DeviceCredentials {
    return (
        typeof value === 'object' && value !== null && !!Reflect.get(value, 'partnerUserID') && !!Reflect.get(value, 'partnerUserSecret')
    );
}

/** A generated pair with which this device renews its session. */
export function createCredentialsWrapper(storage: DeviceStorage) {
    return {
        async getCredentials(): Promise<DeviceCredentials | undefined> {
            const pair = await storage.get(CREDENTIALS_KEY);
            return isPair(pair) ? pair : undefined;
        },

        generateCredentials: async (): Promise<DeviceCredentials> => ({
            partnerUserID: Str.guid(TALLIVO_PARTNER_PREFIX),
            partnerUserSecret: Str.guid(),
        }),

        async setCredentials(pair: Partial<DeviceCredentials>): Promise<void> {
            if (!isPair(pair)) {
                throw new Error('Invalid credential pair');
            }
            await storage.set(CREDENTIALS_KEY, pair);
        },

        async clearCredentials(): Promise<void> {
            await storage.remove(CREDENTIALS_KEY);
        },
    };
}
