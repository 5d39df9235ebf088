import {isSecretName} from '@commonkit/redact';
import type {Request} from '@src/types/lodex/Request';

const ID_NAME = /IDs?$/;

/** What a log line may say of a request: its command and the IDs in it, never what people wrote. */
export function describeRequest({command, requestID, writeID, isRollback, data = {}}: Request) {
    const ids = Object.fromEntries(Object.entries(data).filter(([name]) => ID_NAME.test(name) && !isSecretName(name)));
    return {command, requestID, writeID, isRollback, data: ids};
}
