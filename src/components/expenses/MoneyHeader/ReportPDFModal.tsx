/*
 * Shows a dialog while a report's PDF is being made, by watching the store key under which its
 * file name appears. A usable name starts the download and closes the dialog; a failure value
 * changes the text and leaves closing to the user. Closing early just calls onClose and sends no
 * cancellation.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {downloadReportPDF} from '@src/libs/actions/expenses/exportReport';
import {getReportName} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';

const FAILED = 'error';

/** Waits for the PDF that has just been asked for, and saves it. */
export function ReportPDFModal({report, onClose}: {report: Report; onClose: () => void}) {
    const {translate} = useLocalize();
    const [stored] = useLodex(`${LODEXKEYS.DARUZUZION.NVP_TALLIVO_REPORT_PDF_FILENAME}${report.reportID}`);
    // The name of an earlier PDF is there until the request has cleared it.
    const [isCleared, setIsCleared] = useState(false);
    // Setting state during render makes React render again at once, and the flag then stays true.
    // For the stored values "old.pdf", nothing, "new.pdf", fileName is undefined, undefined,
    // "new.pdf".
    if (!stored && !isCleared) {
        setIsCleared(true);
    }
    const fileName = isCleared ? stored : undefined;
    // As an effect event this sees the latest report and onClose without being a dependency, so a
    // new onClose from the parent does not start a second download.
    const save = useEffectEvent((name: string) => {
        void downloadReportPDF(name, getReportName(report));
        onClose();
    });
    useEffect(() => {
        if (fileName && fileName !== FAILED) {
            save(fileName);
        }
    }, [fileName]);
    const hasFailed = fileName === FAILED;
    return (
        <ConfirmModal
            isVisible
            title={translate(hasFailed ? 'common.downloadFailedTitle' : 'reportDetailsPage.generatingPDF')}
            prompt={translate(hasFailed ? 'reportDetailsPage.errorPDF' : 'reportDetailsPage.waitForPDF')}
            confirmText={translate(hasFailed ? 'common.buttonConfirm' : 'common.cancel')}
            success={false}
            shouldShowCancelButton={false}
            onConfirm={onClose}
            onCancel={onClose}
        />
    );
}
