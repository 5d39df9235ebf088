/*
 * Lets the user choose who can find a room, through ChoicePage. Private and restricted are saved
 * at once and the page is left. Turning a room public first opens a dialog, and two flags carry
 * the answer: one shows the dialog, the other remembers a yes until the dialog has gone. Only then
 * does the page go back.
 */
import {useState} from 'react';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {updateRoomVisibility} from '@src/libs/actions/reports/ReportChatActions';
import {canChangeVisibility, goBackToDetailsPage} from '@src/libs/reports/ReportUtils';
import type {RoomVisibility} from '@src/types/lodex/reports/Report';
import {ChoicePage} from './ChoicePage';

const {PRIVATE, PUBLIC, RESTRICTED} = CONST.REPORT.VISIBILITY;

/** Who can find a room. Opening it to the whole world is worth a question. */
function VisibilityPage({report, policy, isArchived, backTo}: ReportPageProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    const [isAsked, setIsAsked] = useState(false);
    // The dialog's hide callback runs without saying which button was pressed. This flag tells it
    // whether a yes came before.
    const [isMadePublic, setIsMadePublic] = useState(false);
    const goBack = () => goBackToDetailsPage(report, backTo);
    // Sends the visibility the report has now along with the new one.
    const change = (visibility: RoomVisibility) => updateRoomVisibility(report.reportID, report.visibility, visibility);
    return (
        <ChoicePage
            testID="VisibilityPage"
            title={translate('newRoomPage.visibility')}
            choices={[PUBLIC, PRIVATE, RESTRICTED].map((value) => ({
                value,
                text: translate(`newRoomPage.visibilityOptions.${value}`),
                alternateText: translate(`newRoomPage.${value}Description`),
            }))}
            value={report.visibility}
            isNotFound={!consult(() => canChangeVisibility(report, policy, isArchived))}
            onChoose={(visibility) => {
                // A room that is already public isn't asked about again; picking public there
                // takes the direct path below.
                if (visibility === PUBLIC && report.visibility !== PUBLIC) {
                    setIsAsked(true);
                    // Nothing is saved yet, so a no leaves the room as it was and the user on this
                    // page.
                    return;
                }
                change(visibility);
                goBack();
            }}
            onBackButtonPress={goBack}
        >
            <ConfirmModal
                danger
                isVisible={isAsked}
                title={translate('common.areYouSure')}
                prompt={translate('newRoomPage.publicDescription')}
                confirmText={translate('common.yes')}
                cancelText={translate('common.no')}
                onConfirm={() => {
                    // The change is saved on the yes itself, while leaving waits for onModalHide.
                    // Going back here would take the page away with its dialog still open.
                    change(PUBLIC);
                    setIsMadePublic(true);
                    setIsAsked(false);
                }}
                onCancel={() => setIsAsked(false)}
                onModalHide={() => {
                    // After a no the flag is still false and the page stays.
                    if (isMadePublic) {
                        setIsMadePublic(false);
                        goBack();
                    }
                }}
            />
        </ChoicePage>
    );
}

export default withExistingReport(VisibilityPage);
