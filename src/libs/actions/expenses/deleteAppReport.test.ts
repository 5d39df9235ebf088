// @vitest-environment node
import {beforeAll, expect} from 'vitest';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import {getReport} from '@src/libs/reports/ReportUtils';
import {startSignedInClient} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {deleteAppReport} from './deleteAppReport';

const OFFICE_MOVE = '4200000000000002';

beforeAll(async () => (await startSignedInClient()).stop);

testWholeActions([
    {
        name: 'deleting a report of several expenses',
        run: () => deleteAppReport(OFFICE_MOVE),
        shows: () => expect(getTransaction(`${OFFICE_MOVE}03`)).toMatchObject({reportID: '0', amount: 13200}),
        accepted: () => expect(getReport(OFFICE_MOVE)).toBeUndefined(),
    },
]);
