import type {World} from '../store/World';
import {roundIn} from './money';
import {policyOf} from './records';

/** The tax that an amount includes at a rate of its workspace; undefined where that has no such rate. */
export function taxWithin(world: World, policyID: string | undefined, taxCode: string | undefined, amount: number, currency: string) {
    const percent = Number.parseFloat(policyOf(world, policyID)?.taxRates?.taxes[taxCode ?? '']?.value ?? '');
    return Number.isNaN(percent) ? undefined : roundIn(currency, (amount * percent) / (100 + percent));
}
