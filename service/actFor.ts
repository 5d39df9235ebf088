import type {Call} from './Command';
import {passBills} from './commands/expenses/creating/bills';
import {callOf, type Service} from './Service';

/** Changes something in the name of somebody who has not asked for it just now. */
export function actFor(service: Service, accountID: number, work: (call: Call) => void) {
    const command = {name: '', fields: new Map(), files: new Map()};
    service.world.change((change) => {
        work(callOf(service, command, {change, accountID, authToken: ''}));
        passBills({service, change});
    });
}
