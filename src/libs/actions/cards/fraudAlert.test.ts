// @vitest-environment node
import {beforeAll, expect} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import {getUnresolvedCardFraudAlertAction} from '@src/libs/reports/ReportUtils/attention';
import {startSignedInClient} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {resolveFraudAlert} from './ownCards';

const CARD = 81_000_003;
/**
 * A function and not a constant, because Vitest collects the cases before beforeAll signs in, and
 * the chat's ID is read from the cache only when a case runs.
 */
const getChatID = () => Lodex.getCached('valetorReportID');

beforeAll(async () => (await startSignedInClient()).stop);

testWholeActions([
    {
        name: 'a charge that the holder does not know',
        as: 'omar',
        // An alert that is not found gives undefined here, and resolveFraudAlert then returns
        // before it writes.
        run: () => resolveFraudAlert(CARD, true, getChatID(), getUnresolvedCardFraudAlertAction(getChatID())?.reportActionID),
        shows: () => expect(getUnresolvedCardFraudAlertAction(getChatID())).toBeUndefined(),
        accepted: () => expect(Lodex.getCached('cardList')?.[CARD]?.state).toBe(CONST.TALLIVO_CARD.STATE.CLOSED),
    },
]);
