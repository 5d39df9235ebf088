import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Answer} from '../Command';

/** Ends a command from anywhere inside it. */
export class Refusal extends Error {
    constructor(
        private readonly reason: Answer,
        private readonly getCorrections?: () => LodexUpdate[],
    ) {
        super(reason.message);
    }

    /** Read it once the command's writes are taken back: what it says of the records is how they stand then. */
    get answer(): Answer {
        return this.getCorrections ? {...this.reason, corrections: this.getCorrections()} : this.reason;
    }
}

/** The answer to a record that a client adds a second time: its first try got through, only the reply was lost. */
export const ALREADY_EXISTS: Answer = {jsonCode: 400, message: '400 Unique Constraints Violation'};

/**
 * Refuses the running command, and takes back whatever it has written.
 *
 *     const report = reportOf(world, reportID) ?? refuse('No such report');
 *     refuse({jsonCode: 402, lodexData: [errorForTheUser]});
 *
 * `getCorrections` tells how the records stand without those writes.
 */
export function refuse(reason: string | Answer = 'Not allowed here', getCorrections?: () => LodexUpdate[]): never {
    throw new Refusal({jsonCode: 403, ...(typeof reason === 'string' ? {message: reason} : reason)}, getCorrections);
}
