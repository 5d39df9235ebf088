import type {Call, Handler, Work} from '../Command';
import {refuse} from './refuse';

/** Something that must hold before a command does its work. */
export interface Check<Name extends string = never> {
    holds: (call: Call<Name>) => boolean;
    /** Lets the command through without a session. */
    isOpen?: boolean;
    refusal?: Parameters<typeof refuse>[0];
}

/** A check that says who may send a command. */
export interface Right<Name extends string = never> extends Check<Name> {
    isRight: true;
}

/**
 * Makes a handler: first who may send the command, then a check for every further record that it names, last its work.
 *
 *     [WRITE_COMMANDS.ADD_WORKSPACE_ROOM]: allow(memberOf(), unusedIDs('reportID'), addRoom),
 *     [WRITE_COMMANDS.CREATE_TASK]: allow(seesReport('parentReportID'), ifSent('policyID', memberOf), createTask),
 */
export function allow<Name extends string = never>(
    ...parts: [Right<NoInfer<Name>>, ...Array<Check<NoInfer<Name>>>, Work<NoInfer<Name>>]
): Handler<Name> {
    const checks = parts.filter((part) => typeof part !== 'function');
    const work = parts.find((part) => typeof part === 'function');
    return {
        isOpen: checks.every(({isOpen}) => isOpen),
        run: (call) => {
            const failed = checks.find(({holds}) => !holds(call));
            return failed ? refuse(failed.refusal) : work?.(call);
        },
    };
}

/** A right that none of the ready-made ones describes. */
export function when<Name extends string = never>(holds: (call: Call<Name>) => boolean, refusal?: Check['refusal']): Right<Name> {
    return {isRight: true, holds, refusal};
}

export function either<Name extends string = never>(...rights: Array<Right<Name>>): Right<Name> {
    return when((call) => rights.some(({holds}) => holds(call)));
}

/** Checks a field that may be left out: `ifSent('policyID', memberOf)`. */
export function ifSent<Name extends string>(field: Name, checkOf: (field: Name) => Check<Name>): Check<Name> {
    const check = checkOf(field);
    return {...check, holds: (call) => !call.text(field) || check.holds(call)};
}
