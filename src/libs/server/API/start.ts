import * as ActiveClientManager from '@src/libs/server/ActiveClientManager';
import {authenticatePusher, reauthenticate, registerSessionHandlers} from '@src/libs/server/Authentication';
import type {SessionHandlers} from '@src/libs/server/Authentication';
import * as DeferredUpdates from '@src/libs/server/DeferredUpdates';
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
import {registerClientHandlers} from '@src/libs/server/Pusher/clientHandlers';
import type {ClientHandlers} from '@src/libs/server/Pusher/clientHandlers';
import {registerDeferredUpdates, registerServerUpdates} from '@src/libs/server/Network/SequentialQueue';
import {fetchPendingUpdates, takeAnswer} from '@src/libs/server/ServerUpdates';
import {noteAccount} from '@src/libs/server/ServerUpdates/applyNews';

/** What happens on the road to the service sets these off in the rest of the client. */
export interface ClientParts
    extends SessionHandlers, Pick<ClientHandlers, 'getTopmostReportID' | 'reconnectApp' | 'startTiming' | 'endTiming'> {
    /** Whether the page unloads only because its address is opened in the desktop app; the window then stays listed. */
    isHandingOver: () => boolean;
}

/** Joins the client with the road to the service, and opens it. Called once in each window, after the store has started. */
export function startAPI({resetToSignedOutState, restoreDelegateSession, isHandingOver, ...handlers}: ClientParts) {
    registerSessionHandlers({resetToSignedOutState, restoreDelegateSession});
    registerClientHandlers(handlers);
    ActiveClientManager.registerHandOverCheck(isHandingOver);
    registerDeferredUpdates(DeferredUpdates);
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
    registerServerUpdates({fetchPendingUpdates, giveUp: (request) => takeAnswer(request, undefined, {isForAnother: noteAccount(request)})});
    registerLogSender((parameters) => post(PLAIN_COMMANDS.LOG, parameters));
    registerCustomAuthorizer((channel) => ({
        authorize: (socketID, callback) => void authenticatePusher(socketID, channel.name, callback),
    }));
    void ActiveClientManager.init();
    void startQueues();
}
