/*
 * Sends the reads that workspace pages need when they open. A factory turns a command into an
 * action that checks the policy ID first, and the cards page, which also needs a fund, calls
 * `read` itself. Where a page shows that it is loading, the same merge is built twice, with true
 * for the start of the request and with false for its end.
 */
import {mergeUpdate} from '@lodex';
import {READ_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import {read} from '@src/libs/server/API';
import type {CommandTaking, SentRead} from '@src/types/commands';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {LodexData} from '@src/types/lodex/Request';
import {policyKey} from './changePolicy';

/** What the pages of a workspace ask for when they open. */

const whileLoading = (mark: (isLoading: boolean) => LodexUpdate): LodexData => ({optimisticData: [mark(true)], finallyData: [mark(false)]});

/**
 * `name` serves the log alone. An undefined or empty ID ends in a warning with no request, and
 * `getUpdates` runs after that check, so a store key isn't built from a missing ID.
 */
const createPageRead =
    (name: string, command: CommandTaking<{policyID: string}, SentRead>, getUpdates?: (policyID: string) => LodexData) =>
    (policyID: string | undefined): void => {
        if (policyID) {
            read(command, {policyID}, getUpdates?.(policyID));
        } else {
            Log.warn(`${name} invalid params`, {policyID});
        }
    };

export const openPolicyWorkflowsPage = createPageRead('openPolicyWorkflowsPage', READ_COMMANDS.OPEN_POLICY_WORKFLOWS_PAGE, (policyID) =>
    whileLoading((isLoading) => mergeUpdate(policyKey(policyID), {isLoading})),
);
export const openPolicyDistanceRatesPage = createPageRead('openPolicyDistanceRatesPage', READ_COMMANDS.OPEN_POLICY_DISTANCE_RATES_PAGE);
export const openPolicyReportFieldsPage = createPageRead('openPolicyReportFieldsPage', READ_COMMANDS.OPEN_POLICY_REPORT_FIELDS_PAGE);
export const openPolicyRulesPage = createPageRead('openPolicyRulesPage', READ_COMMANDS.OPEN_POLICY_RULES_PAGE);

/**
 * The request carries the policy, while the loading flag is stored under the fund, so the caller
 * has to pass two IDs that belong together.
 */
export function openPolicyTallivoCardsPage(policyID: string, fundID: number): void {
    const key = `${LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_SETTINGS}${fundID}` as const;
    read(
        READ_COMMANDS.OPEN_POLICY_TALLIVO_CARDS_PAGE,
        {policyID},
        whileLoading((isLoading) => mergeUpdate(key, {isLoading})),
    );
}
