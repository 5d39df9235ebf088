import CONST from '@src/constants/CONST';
import type {Report} from '@src/types/lodex/reports/Report';
import {loginOf, policyOf} from '../../../books';
import type {World} from '../../../store/World';

/** What a workspace notes of whoever has spent something there. Of who sends an invoice that is no customer's business. */
export function customFieldsOf(world: World, report: Report | undefined) {
    const isSpend = report?.type === CONST.REPORT.TYPE.EXPENSE;
    return (isSpend && policyOf(world, report.policyID)?.employeeList?.[loginOf(world, report.ownerAccountID)]) || {};
}
