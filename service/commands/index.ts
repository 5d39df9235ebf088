import type {Handlers} from '../Command';
import {accountHandlers} from './account';
import {appHandlers} from './app';
import {commentHandlers} from './comments';
import {movingHandlers} from './moving';
import {reportHandlers} from './reports';
import {roomHandlers} from './rooms';
import {searchHandlers} from './search';
import {securityHandlers} from './security';
import {settingsHandlers} from './settings';
import {signInHandlers} from './signIn';
import {taskHandlers} from './tasks';
import {workspaceHandlers} from './workspaces';

/** Commands that anybody may send. */
export const openHandlers: Handlers = signInHandlers;

/** Commands that need a session. */
export const handlers: Handlers = {
    ...appHandlers,
    ...accountHandlers,
    ...reportHandlers,
    ...commentHandlers,
    ...roomHandlers,
    ...taskHandlers,
    ...movingHandlers,
    ...searchHandlers,
    ...settingsHandlers,
    ...securityHandlers,
    ...workspaceHandlers,
};
