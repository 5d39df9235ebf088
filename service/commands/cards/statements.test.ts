import {expect, test} from 'vitest';
import {lastPeriodOf} from './statements';

test.each([
    [undefined, '2026-01-31', '2025-12-01', '2025-12-31'],
    [15, '2026-03-15', '2026-01-16', '2026-02-15'],
    [15, '2026-03-16', '2026-02-16', '2026-03-15'],
    [30, '2026-03-05', '2026-01-31', '2026-02-28'],
    // January 2026 ends on a Saturday, and May on a Sunday
    ['LAST_BUSINESS_DAY_OF_MONTH', '2026-03-05', '2026-01-31', '2026-02-27'],
    ['LAST_BUSINESS_DAY_OF_MONTH', '2026-05-30', '2026-05-01', '2026-05-29'],
] as const)('closing on %s, the last statement on %s runs from %s to %s', (closeDate, today, first, last) => {
    expect(lastPeriodOf(closeDate, new Date(`${today}T12:00:00Z`))).toEqual([first, last]);
});
