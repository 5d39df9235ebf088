import * as ActiveClientManager from '@src/libs/server/ActiveClientManager';
import {reauthenticate} from '@src/libs/server/Authentication';
import {joinParts} from '@src/libs/server/clientParts';
import type {ClientParts} from '@src/libs/server/clientParts';
import {PLAIN_COMMANDS} from '@src/constants/commands';
import {registerLogSender} from '@src/libs/diagnostics/Log';
import {post} from '@src/libs/server/Network/MainQueue';
import {addMiddleware} from '@src/libs/server/Network/pipeline';
import {startQueues} from '@src/libs/server/Network/start';
import {acceptDuplicates} from '@src/libs/server/Network/steps/acceptDuplicates';
import {logRequests} from '@src/libs/server/Network/steps/logRequests';
import {createRenewSession} from '@src/libs/server/Network/steps/renewSession';
import {saveResponse} from '@src/libs/server/Network/steps/saveResponse';
import {Pagination, registerReportActionPages} from '@src/libs/server/Pagination';
import {fetchPendingUpdates, isServiceWell, takeAnswer} from '@src/libs/server/ServerUpdates';
import {noteAccount} from '@src/libs/server/ServerUpdates/applyNews';

/** Joins the client with the road to the service, and opens it. Called once in each window, after the store has started. */
export function startAPI(parts: ClientParts) {
    joinParts(parts);
    startRoad();
}

/** Opens the road to the service alone, without a client that would hear of what happens there. */
export function startRoad() {
    registerReportActionPages();
    addMiddleware(logRequests);
    addMiddleware(createRenewSession(reauthenticate));
    addMiddleware(acceptDuplicates);
    addMiddleware(Pagination);
    addMiddleware(saveResponse);
    registerLogSender((parameters) => post(PLAIN_COMMANDS.LOG, parameters));
    void ActiveClientManager.init();
    void startQueues({
        fetchPendingUpdates,
        isServiceWell,
        giveUp: (request) => takeAnswer(request, undefined, {isForAnother: noteAccount(request)}),
    });
}
