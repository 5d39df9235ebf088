import * as ActiveClientManager from '@src/libs/server/ActiveClientManager';
import {authenticatePusher, reauthenticate} from '@src/libs/server/Authentication';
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
import {registerCustomAuthorizer} from '@src/libs/server/Pusher';
import {registerServerUpdates} from '@src/libs/server/Network/SequentialQueue';
import {fetchPendingUpdates, takeAnswer} from '@src/libs/server/ServerUpdates';
import {noteAccount} from '@src/libs/server/ServerUpdates/applyNews';

/** Opens the road to the service. Called once in each process, after the store has started and before the first request. */
export function startAPI({isWindow = true} = {}) {
    registerReportActionPages();
    addMiddleware(logRequests);
    addMiddleware(createRenewSession(reauthenticate));
    addMiddleware(acceptDuplicates);
    addMiddleware(Pagination);
    addMiddleware(saveResponse);
    registerServerUpdates({fetchPendingUpdates, giveUp: (request) => takeAnswer(request, undefined, {isForAnother: noteAccount(request)})});
    registerLogSender((parameters) => post(PLAIN_COMMANDS.LOG, parameters));
    registerCustomAuthorizer((channel) => ({
        authorize: (socketID, callback) => void authenticatePusher(socketID, channel.name, callback),
    }));
    if (isWindow) {
        void ActiveClientManager.init();
    }
    void startQueues({isWindow});
}
