/*
 * Checks how a monthly schedule is worded with and without a chosen day.
 */
import {expect, test} from 'vitest';
import CONST from '@src/constants/CONST';
import {IntlStore} from '@src/languages/IntlStore';
import {translateLocal} from '@src/libs/formats/Localize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {describeSchedule} from './wording';

test.each([
    [undefined, 'Last day of the month'],
    [1, 'Monthly · 1st'],
] as const)('a monthly schedule with the day %s is called "%s"', async (autoReportingOffset, text) => {
    // The texts must be loaded before translateLocal can find them.
    await IntlStore.load('en');
    // The cast allows a policy with just these two fields, and an undefined day falls back to the
    // last one.
    const policy = {autoReportingFrequency: CONST.POLICY.AUTO_REPORTING_FREQUENCIES.MONTHLY, autoReportingOffset} as Policy;
    expect(describeSchedule({translate: translateLocal, preferredLocale: 'en'}, policy)).toBe(text);
});
