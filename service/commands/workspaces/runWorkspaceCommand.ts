import CONST from '@src/constants/CONST';
import type {CommandParameters} from '@src/types/commands';
import type {WorkspaceCommands} from '@src/types/commands/workspaces';
import {refuse} from '../../access';
import {callWith} from '../../callWith';
import type {Call, Handler} from '../../Command';
import {workspaceHandlers} from '.';

/** Does what a command about workspaces does, with its own checks, as a part of this one. Lists and records go as they are. */
export function runWorkspaceCommand<Name extends keyof WorkspaceCommands>(
    call: Call,
    command: Name,
    parameters: {[Parameter in keyof CommandParameters[Name]]?: unknown},
) {
    const handler = workspaceHandlers[command] as Handler | undefined;
    const answer = (handler ?? refuse()).run(callWith<string>(call, parameters));
    if (answer?.jsonCode && answer.jsonCode !== CONST.JSON_CODE.SUCCESS) {
        refuse(answer);
    }
}
