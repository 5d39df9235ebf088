/*
 * Collects a name, a picture and a currency for a workspace and hands them to one creation call
 * together with an ID drawn beforehand. The name lives in the form, the picture in local state,
 * and the currency in the stored form draft, since it is picked on another page. The ID, the
 * picture and the proposed name also feed the avatar preview, so it follows the inputs before
 * anything is created. Submitting picks the page to land on, by route name first and by screen
 * width second. Leaving the page clears the draft.
 */
import {useEffect, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Avatar} from '@src/components/media/Avatar';
import {AvatarFilePicker} from '@src/components/media/AvatarCropModal';
import {Button} from '@src/components/controls/Button';
import {CurrencySelector} from '@src/components/forms/CurrencySelector';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useRestrictedPrimaryPolicy} from '@src/hooks/workspaces/useRestrictedPrimaryPolicy';
import {createWorkspaceWithPolicyDraftAndNavigateToIt} from '@src/libs/actions/platform/App';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import type {WorkspacePicture} from '@src/libs/actions/workspaces';
import {generateDefaultWorkspaceName, generatePolicyID, getWorkspaceNameError} from '@src/libs/workspaces/PolicyUtils';
import type {PageProps} from '@src/libs/Navigation/types';

/**
 * The form, its name field and the clearing on unmount are all given this one ID, so that what is
 * cleared on leaving belongs to the form that was shown. The currency is read from the draft key
 * that goes with it.
 */
const FORM_ID = LODEXKEYS.FORMS.WORKSPACE_CONFIRMATION_FORM;

/** What a new workspace is called and counts in, before it is created. One that is made for travel leads on to it. */
export default function WorkspaceConfirmationPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // The dollar steps in while the user's details hold no currency. The result is in turn the
    // fallback for the currency below, so the order is: draft, then local currency, then dollar.
    const {localCurrencyCode = CONST.CURRENCY.USD} = useCurrentUserPersonalDetails();
    // The currency is chosen on a page of its own, which leaves it in the draft
    const [currency = localCurrencyCode] = useLodex(LODEXKEYS.FORMS.WORKSPACE_CONFIRMATION_FORM_DRAFT, {
        // The default beside the hook applies to undefined alone, so a draft that holds an empty
        // string or something other than a string has to be turned into undefined here. With a
        // draft of {currency: 'EUR'} the page shows EUR; with {currency: ''} it falls back to the
        // local currency.
        selector: (draft) => (typeof draft?.currency === 'string' && draft.currency ? draft.currency : undefined),
    });
    // Not used on the page itself, but passed on unchanged to the creation call.
    const [introSelected] = useLodex(LODEXKEYS.NVP_INTRO_SELECTED);
    const {isRestrictedPolicyCreation} = useRestrictedPrimaryPolicy();
    // The generator is passed uncalled, so React runs it for the first render and keeps the
    // result. The avatar, the creation call and the route afterwards must share this ID; drawing
    // one per render would change the avatar while typing and lead to a workspace other than the
    // one previewed.
    const [policyID] = useState(generatePolicyID);
    // Worked out once, from the ownerEmail in the address's query, with an empty string passed
    // when there is none. It is both the field's starting value and the avatar's name while the
    // field is empty, so it must not change between renders.
    const [proposedName] = useState(() =>
        consult(() => generateDefaultWorkspaceName(new URLSearchParams(window.location.search).get('ownerEmail') ?? '')),
    );
    // Undefined until a picture has been picked, and then sent along as it stands. The avatar
    // reads its uri; without one it is left with the policy ID and the name to draw from.
    const [picture, setPicture] = useState<WorkspacePicture>();

    // What was typed for an earlier workspace is no proposal for this one
    useEffect(() => () => clearDraftValues(FORM_ID), []);
    // This return has to stay below the hooks. React needs the same hooks in the same order on
    // every render, and the restriction may change while the page is open.
    if (isRestrictedPolicyCreation) {
        return <NotFoundPage />;
    }
    return (
        <ScreenWrapper testID="WorkspaceConfirmationPage" includeSafeAreaPaddingBottom shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={translate('workspace.new.confirmWorkspace')} />
            <FormProvider
                isDecisive
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('onboarding.workspace.createWorkspace')}
                enabledWhenOffline
                validate={({name}) => ({name: getWorkspaceNameError(name)})}
                onSubmit={({name}) => {
                    // The route is chosen at the moment of submitting, so a window resized in the
                    // meantime counts with its latest width: small screens go to the initial page,
                    // wider ones to the overview.
                    const home = isSmallScreenWidth ? ROUTES.WORKSPACE_INITIAL : ROUTES.WORKSPACE_OVERVIEW;
                    // The promise is dropped on purpose with void, as nothing here waits for it.
                    // The name is trimmed at this point, so "  Acme " is created as "Acme". A page
                    // opened through the travel route goes on to the trips whatever the screen
                    // width; otherwise the target is built from the same policy ID that is being
                    // created.
                    void createWorkspaceWithPolicyDraftAndNavigateToIt({
                        introSelected,
                        policyName: name.trim(),
                        policyID,
                        currency,
                        file: picture,
                        routeToNavigateAfterCreate:
                            route.name === SCREENS.TRAVEL.WORKSPACE_CONFIRMATION ? ROUTES.TRAVEL_MY_TRIPS : home.getRoute(policyID),
                    });
                }}
            >
                {({inputValues}) => (
                    <View style={styles.gap4}>
                        <AvatarFilePicker
                            isWorkspace
                            accessibilityLabel={translate('workspace.common.workspaceAvatar')}
                            onPicked={(file) => setPicture({uri: file.uri, name: file.name, file})}
                        >
                            {({openPicker, errorText}) => (
                                <View style={[styles.alignItemsCenter, styles.gap4, styles.pt2]}>
                                    <Avatar
                                        source={picture?.uri}
                                        avatarID={policyID}
                                        name={inputValues.name || proposedName}
                                        type={CONST.ICON_TYPE_WORKSPACE}
                                        size={CONST.AVATAR_SIZE.X_LARGE}
                                    />
                                    <Button
                                        small
                                        icon={icons.camera}
                                        text={translate('avatarWithImagePicker.uploadPhoto')}
                                        onPress={openPicker}
                                    />
                                    <FormHelpMessage isAnswer message={errorText} />
                                </View>
                            )}
                        </AvatarFilePicker>
                        <InputWrapper
                            formID={FORM_ID}
                            InputComponent={TextInput}
                            inputID="name"
                            label={translate('workspace.common.workspaceName')}
                            defaultValue={proposedName}
                            autoFocus
                            spellCheck={false}
                        />
                        <View style={{marginHorizontal: -20}}>
                            <CurrencySelector
                                value={currency}
                                label={translate('workspace.editor.currencyInputLabel')}
                                currencySelectorRoute={ROUTES.CURRENCY_SELECTION}
                                shouldShowCurrencySymbol
                            />
                        </View>
                    </View>
                )}
            </FormProvider>
        </ScreenWrapper>
    );
}
