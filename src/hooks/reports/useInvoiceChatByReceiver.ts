import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {isInvoiceRoom, isThread} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {useArchivedReportsIdSet} from './useArchivedReportsIdSet';

const {REPORT, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;

type Receiver = NonNullable<Report['invoiceReceiver']>;

const getReceiverID = (receiver: Receiver) => (receiver.type === 'individual' ? receiver.accountID : receiver.policyID);

/** The open room in which a workspace sends its invoices to a person or to another workspace. @public */
export function useInvoiceChatByReceiver(
    receiverID: string | number | undefined,
    receiverType: Receiver['type'],
    policyID: string | undefined,
): Report | undefined {
    const archived = useArchivedReportsIdSet();
    const [rooms] = useLodex(
        REPORT,
        {
            // Every slip asks, but only that of an invoice has a receiver.
            selector: (reports) =>
                receiverID === undefined ? [] : Object.values(reports ?? {}).filter((report) => isInvoiceRoom(report) && !isThread(report)),
        },
        [receiverID],
    );
    return rooms?.find(
        (room) =>
            room?.invoiceReceiver?.type === receiverType &&
            getReceiverID(room.invoiceReceiver) === receiverID &&
            room.policyID === policyID &&
            !archived.has(`${REPORT_NAME_VALUE_PAIRS}${room.reportID}`),
    );
}
