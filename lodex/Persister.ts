import type {Cache} from './Cache';
import {LOG_KEY, StoreLogger} from './logger';
import type {RecentKeys} from './RecentKeys';
import type {Storage} from './storage/Storage';
import type {LostWrite} from './types';

const MAX_RETRIES = 5;

/** Parts of the names and messages, in lower case, with which platforms report a full storage. */
const STORAGE_FULL_MARKERS = [
    'quotaexceeded',
    'quota exceeded',
    'disk is full',
    'disk full',
    'no space left',
    'not enough space',
    'out of space',
];

function textOf(error: unknown) {
    return error instanceof Error ? `${error.name} ${error.message}`.toLowerCase() : String(error).toLowerCase();
}

function isStorageFull(error: unknown) {
    const text = textOf(error);
    return STORAGE_FULL_MARKERS.some((marker) => text.includes(marker));
}

function cannotBeStored(error: unknown) {
    return textOf(error).includes('datacloneerror');
}

interface Tools {
    cache: Cache;
    storage: Storage;
    recentKeys: RecentKeys;
    logger: StoreLogger;
    /** Takes an evicted key away, from memory too. */
    remove: (key: string) => Promise<void>;
}

/** Brings writes to storage: tries again after a failure, makes room when storage is full, and tells of what was lost. */
export class Persister {
    private readonly tools: Tools;
    /** What storage holds under these keys is older than memory. */
    readonly outdated = new Set<string>();
    onWriteLost: ((write: LostWrite) => void) | undefined;

    constructor(tools: Tools) {
        this.tools = tools;
    }

    /**
     * Resolves also when storage has refused the write for now: `onWriteLost` tells of it, and memory holds it meanwhile. Rejects when the
     * values can't be stored at all.
     */
    async retryOperation(method: string, keys: readonly string[], write: () => Promise<void>): Promise<void> {
        const logger = keys.includes(LOG_KEY) ? new StoreLogger() : this.tools.logger;
        for (let attempt = 0; ; attempt += 1) {
            try {
                await (attempt === 0 ? write() : this.writeCurrentValues(keys));
                keys.forEach((key) => this.outdated.delete(key));
                return;
            } catch (error) {
                logger.logInfo(
                    `Failed to save to storage. Error: ${String(error)}. lodexMethod: ${method}. retryAttempt: ${attempt}/${MAX_RETRIES}`,
                );
                if (cannotBeStored(error)) {
                    logger.logAlert('Attempted to set invalid data set in Lodex. Please ensure all data is serializable.');
                    this.giveUp(keys, error);
                    throw error;
                }
                if (attempt === MAX_RETRIES) {
                    logger.logAlert(
                        `Storage operation failed after ${MAX_RETRIES} retries. Error: ${String(error)}. lodexMethod: ${method}.`,
                    );
                    this.giveUp(keys, error);
                    return;
                }
                if (isStorageFull(error) && !(await this.makeRoom(keys))) {
                    this.giveUp(keys, error);
                    return;
                }
            }
        }
    }

    /** A later write may have changed the keys since: an old value must never overtake it. */
    private writeCurrentValues(keys: readonly string[]) {
        return this.tools.storage.multiSet(keys.map((key) => [key, this.tools.cache.getStored(key) ?? null]));
    }

    giveUp(keys: readonly string[], error: unknown) {
        keys.forEach((key) => this.outdated.add(key));
        this.onWriteLost?.({keys: [...keys], error});
    }

    private async makeRoom(keysToWrite: readonly string[]): Promise<boolean> {
        const {cache, recentKeys, logger, remove} = this.tools;
        const key = recentKeys.leastRecent(cache.keys(), new Set(keysToWrite));
        if (key === undefined) {
            logger.logAlert('Out of storage. But found no acceptable keys to remove.');
            await this.reportStorageQuota();
            return false;
        }
        logger.logInfo(`Out of storage. Evicting least recently accessed key (${key}) and retrying.`);
        await this.reportStorageQuota();
        await remove(key);
        return true;
    }

    private async reportStorageQuota() {
        const {storage, logger} = this.tools;
        try {
            const {bytesUsed, bytesRemaining} = await storage.getDatabaseSize();
            logger.logInfo(`Storage quota: ${bytesUsed} bytes used, ${bytesRemaining} bytes remaining`);
        } catch (error) {
            logger.logAlert(`Unable to get the storage quota. Error: ${String(error)}`);
        }
    }
}
