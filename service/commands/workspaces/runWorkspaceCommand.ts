import CONST from '@src/constants/CONST';
import {refuse} from '../../access';
import type {Call} from '../../Command';
import type {Fields} from '../../store/records';
import {workspaceHandlers} from '.';

/** Does what a command about workspaces does, with its own checks, as a part of this one. */
export function runWorkspaceCommand(call: Call, command: string, parameters: Fields) {
    const fields = new Map(
        Object.entries(parameters).map(([name, value]) => [name, typeof value === 'string' ? value : JSON.stringify(value)]),
    );
    const form = {
        fields,
        text: (name: string) => fields.get(name) ?? '',
        json: (name: string) => parameters[name],
        list: () => [],
        file: () => undefined,
    };
    const answer = (workspaceHandlers[command] ?? refuse()).run({...call, ...form});
    if (answer?.jsonCode && answer.jsonCode !== CONST.JSON_CODE.SUCCESS) {
        refuse(answer);
    }
}
