/*
 * Sets, replaces or removes the person who stands in for the user. A pick from the list passes the
 * locked-account check and goes to choose, which sends it unconfirmed. If the answer is a policy
 * warning, the login is kept in state, which opens the confirm modal; agreeing sends the same
 * login again as confirmed. Any other outcome, a failure included, leads back to the status page.
 * While offline, the blocking view stands around both the list and the remove row.
 */
import {useRef, useState} from 'react';
import {PersonList} from '@src/components/people/PersonList';
import {useUnlessLocked} from '@src/components/people/useUnlessLocked';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {MenuItem} from '@src/components/lists/MenuItem';
import type {SelectionListHandle} from '@src/components/lists/SelectionList';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearVacationDelegateError, deleteVacationDelegate, setVacationDelegate} from '@src/libs/actions/people/VacationDelegateActions';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {SettingsPane} from '../../SettingsPane';

const goBack = () => Navigation.goBack(ROUTES.SETTINGS_STATUS);

/** Who approves reports while the user is away. */
export default function VacationDelegatePage() {
    const {translate, formatPhoneNumber} = useLocalize();
    const unlessLocked = useUnlessLocked();
    const {email = ''} = useCurrentUserPersonalDetails();
    const [vacationDelegate] = useLodex(LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE);
    const list = useRef<SelectionListHandle>(null);
    // Holds the login in question and also opens the modal: undefined means that nothing is being
    // asked.
    const [strangerToConfirm, setStrangerToConfirm] = useState<string>();
    // One who was refused is shown on the status page until the error is put away, but stands in for nobody
    const delegate = vacationDelegate?.errors ? vacationDelegate.previousDelegate : vacationDelegate?.delegate;

    // Runs once or twice for a pick: first with isConfirmed false, then with true if the user
    // accepts the warning.
    const choose = async (login: string, isConfirmed = false) => {
        // The delegate in force goes along with the new login; ?? undefined only turns a null into
        // undefined. A rejected request is logged and becomes undefined, so it takes the else
        // branch below instead of leaving an unhandled rejection.
        const response = await setVacationDelegate(email, login, isConfirmed, delegate ?? undefined).catch((error: unknown) => {
            Log.hmmm('[Profile] The vacation delegate could not be set', {error});
            return undefined;
        });
        if (response?.jsonCode === CONST.JSON_CODE.POLICY_DIFF_WARNING) {
            // The delegate here is the one from the render in which choose was called, so the
            // awaited request has not changed it. The status page passes previousDelegate to this
            // same action.
            clearVacationDelegateError(delegate);
            setStrangerToConfirm(login);
        } else {
            goBack();
        }
    };
    return (
        <SettingsPane
            testID="VacationDelegatePage"
            title={translate('statusPage.vacationDelegate')}
            explanation={translate('statusPage.setVacationDelegate')}
            isForOwnerOnly
            onBackButtonPress={goBack}
        >
            <FullPageOfflineBlockingView>
                {!!delegate && (
                    <MenuItem
                        icon={icons['user-minus']}
                        title={translate('common.remove')}
                        description={formatPhoneNumber(delegate)}
                        onPress={() => {
                            // The spread comes first so that delegate overrides the stored one. If
                            // A was in force and B was refused, the stored record names B, but A
                            // is the one sent for removal.
                            deleteVacationDelegate({...vacationDelegate, delegate});
                            goBack();
                        }}
                    />
                )}
                <PersonList
                    ref={list}
                    excludedLogins={[email, ...(delegate ? [delegate] : [])]}
                    onSelect={({login}) => unlessLocked(() => void choose(login))()}
                />
            </FullPageOfflineBlockingView>
            <ConfirmModal
                isVisible={!!strangerToConfirm}
                title={translate('statusPage.vacationDelegate')}
                prompt={translate('statusPage.vacationDelegateWarning', {nameOrEmail: formatPhoneNumber(strangerToConfirm)})}
                confirmText={translate('common.continue')}
                cancelText={translate('common.cancel')}
                onConfirm={() => {
                    setStrangerToConfirm(undefined);
                    // Still reads the login, though the state was reset just above: the handler
                    // keeps the value of its own render, and the reset shows only in the next one.
                    void choose(strangerToConfirm ?? '', true);
                }}
                onCancel={() => setStrangerToConfirm(undefined)}
                // The next name is typed there: Enter has taken the focus out of the field before the question came
                onModalHide={() => list.current?.focusTextInput()}
            />
        </SettingsPane>
    );
}
