/*
 * Turns the settings of a workflow into the words shown for them: its schedule, its submitters and
 * the place of an approver. The functions take the translator as an argument instead of calling a
 * hook, so they also work outside components, as in the test.
 */
import CONST from '@src/constants/CONST';
import type {useLocalize} from '@src/hooks/useLocalize';
import {toLocaleOrdinal} from '@src/libs/formats/LocaleDigitUtils';
import {getWordSpace, lowerCaseNoun} from '@src/libs/formats/Localize';
import {getCorrectedAutoReportingFrequency} from '@src/libs/workspaces/PolicyUtils';
import type {Workflow} from '@src/libs/workspaces/WorkflowUtils';
import type {AutoReportingFrequency, Policy} from '@src/types/lodex/workspaces/Policy';

type Translate = ReturnType<typeof useLocalize>['translate'];
type Words = Pick<ReturnType<typeof useLocalize>, 'translate' | 'preferredLocale'>;

const {INSTANT, IMMEDIATE, WEEKLY, SEMI_MONTHLY, MONTHLY, TRIP, MANUAL} = CONST.POLICY.AUTO_REPORTING_FREQUENCIES;

/**
 * The last part of each translation key. A frequency missing here would get neither a text nor a
 * place among the choices.
 */
const FREQUENCY_TEXTS = {
    [INSTANT]: 'instant',
    [IMMEDIATE]: 'daily',
    [WEEKLY]: 'weekly',
    [SEMI_MONTHLY]: 'twiceAMonth',
    [MONTHLY]: 'monthly',
    [TRIP]: 'byTrip',
    [MANUAL]: 'manually',
} as const;

/**
 * Follows the order of the table above. Object.keys gives plain strings, hence the cast.
 */
export const FREQUENCIES = Object.keys(FREQUENCY_TEXTS) as AutoReportingFrequency[];

export const describeFrequency = (translate: Translate, frequency: AutoReportingFrequency) =>
    translate(`workflowsPage.frequencies.${FREQUENCY_TEXTS[frequency]}`);

/** Reports go on the last day of the month until another is chosen. */
export const getOffset = (policy: Policy | undefined) =>
    policy?.autoReportingOffset ?? CONST.POLICY.AUTO_REPORTING_OFFSET.LAST_DAY_OF_MONTH;

/**
 * A number is a day of the month, so 1 becomes "1st" in English. Other offsets are names that have
 * a text of their own.
 */
export const describeOffset = ({translate, preferredLocale}: Words, offset: ReturnType<typeof getOffset>) =>
    typeof offset === 'number' ? toLocaleOrdinal(preferredLocale, offset) : translate(`workflowsPage.frequencies.${offset}`);

export function describeSchedule(words: Words, policy: Policy): string {
    // Instant stands in when the policy yields no frequency.
    const frequency = getCorrectedAutoReportingFrequency(policy) ?? INSTANT;
    const offset = getOffset(policy);
    // The day matters to a monthly schedule alone, so a leftover offset is not shown with the
    // others.
    if (frequency !== MONTHLY) {
        return describeFrequency(words.translate, frequency);
    }
    // Day 1 gives "Monthly · 1st", while the last day is described by its own text without
    // "Monthly".
    return typeof offset === 'number'
        ? `${describeFrequency(words.translate, frequency)} · ${describeOffset(words, offset)}`
        : describeOffset(words, offset);
}

export const describeSubmitters = (translate: Translate, {isDefault, members}: Workflow) =>
    isDefault ? translate('workspace.common.everyone') : members.map(({displayName}) => displayName).join(', ');

/** "Approver" for the only one, else "First approver" and so on. */
export function describePlace({translate, preferredLocale}: Words, index: number, count: number): string {
    const approver = translate('workflowsPage.approver');
    // The index counts from 0: index 1 of 3 is passed on as 2 and gives the second approver.
    return count > 1 ? `${toLocaleOrdinal(preferredLocale, index + 1, true)}${getWordSpace()}${lowerCaseNoun(approver)}` : approver;
}
