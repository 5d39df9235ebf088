import type {Answer} from '../Command';

/** Ends a command from anywhere inside it. */
export class Refusal extends Error {
    constructor(readonly answer: Answer) {
        super(answer.message);
    }
}

/** The answer to a record that a client adds a second time: its first try got through, only the reply was lost. */
export const ALREADY_EXISTS: Answer = {jsonCode: 400, message: '400 Unique Constraints Violation'};

/**
 * Refuses the running command, and takes back whatever it has written.
 *
 *     const report = reportOf(world, reportID) ?? refuse('No such report');
 *     refuse({jsonCode: 402, lodexData: [errorForTheUser]});
 */
export function refuse(reason: string | Answer = 'Not allowed here'): never {
    throw new Refusal({jsonCode: 403, ...(typeof reason === 'string' ? {message: reason} : reason)});
}
