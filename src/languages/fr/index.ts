/*
 * Gathers the French sections into the single object fr, which has the shape of TranslationTable.
 * The sections come from modules grouped by area, such as chats, expenses, payments and shell, and
 * are attached by reference without being changed. Country and state names come from shared
 * constants instead of a French section. A text is reached by its section key and then its own
 * key, and it is either a string or a function that has to be called with its values. The
 * TranslationTable import is type-only, so it adds no dependency at run time.
 */
import {STATES} from '@commonkit/STATES';
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import type {TranslationTable} from '@src/languages/types';
import {accessibilityHints} from './shell/accessibilityHints';
import {actionableMentionJoinWorkspaceOptions} from './chats/actionableMentionJoinWorkspaceOptions';
import {actionableMentionTrackExpense} from './chats/actionableMentionTrackExpense';
import {actionableMentionWhisperOptions} from './chats/actionableMentionWhisperOptions';
import {activateCardPage} from './cards/activateCardPage';
import {activateStep} from './payments/activateStep';
import {addDebitCardPage} from './payments/addDebitCardPage';
import {addPaymentCardPage} from './payments/addPaymentCardPage';
import {addPersonalBankAccount} from './payments/addPersonalBankAccount';
import {addPersonalBankAccountPage} from './payments/addPersonalBankAccountPage';
import {additionalDetailsStep} from './payments/additionalDetailsStep';
import {agreementsStep} from './payments/agreementsStep';
import {allSettingsScreen} from './shell/allSettingsScreen';
import {anonymousReportFooter} from './chats/anonymousReportFooter';
import {attachmentPicker} from './shell/attachmentPicker';
import {attachmentView} from './shell/attachmentView';
import {autoSubmitModal} from './expenses/autoSubmitModal';
import {avatarPage} from './account/avatarPage';
import {avatarWithImagePicker} from './account/avatarWithImagePicker';
import {bankAccount} from './payments/bankAccount';
import {bankInfoStep} from './payments/bankInfoStep';
import {baseUpdateAppModal} from './shell/baseUpdateAppModal';
import {beneficialOwnerInfoStep} from './payments/beneficialOwnerInfoStep';
import {billingCurrency} from './account/billingCurrency';
import {businessInfoStep} from './payments/businessInfoStep';
import {cardPage} from './cards/cardPage';
import {cardTransactions} from './cards/cardTransactions';
import {chalkwingPage} from './chats/chalkwingPage';
import {checkForUpdatesModal} from './shell/checkForUpdatesModal';
import {chooseTransferAccountPage} from './payments/chooseTransferAccountPage';
import {closeAccountPage} from './account/closeAccountPage';
import {common} from './shell/common';
import {companyStep} from './payments/companyStep';
import {completeVerificationStep} from './payments/completeVerificationStep';
import {composer} from './chats/composer';
import {connectBankAccountStep} from './payments/connectBankAccountStep';
import {connectionComplete} from './payments/connectionComplete';
import {consent} from './shell/consent';
import {contacts} from './account/contacts';
import {countryStep} from './payments/countryStep';
import {debug} from './account/debug';
import {deeplinkWrapper} from './shell/deeplinkWrapper';
import {delegate} from './account/delegate';
import {detailsPage} from './account/detailsPage';
import {discardChangesConfirmation} from './shell/discardChangesConfirmation';
import {displayNamePage} from './account/displayNamePage';
import {distance} from './expenses/distance';
import {docusignStep} from './payments/docusignStep';
import {domain} from './workspaces/domain';
import {dropzone} from './shell/dropzone';
import {eReceipt} from './expenses/eReceipt';
import {emailDeliveryFailurePage} from './signIn/emailDeliveryFailurePage';
import {emojiPicker} from './chats/emojiPicker';
import {emojiReactions} from './chats/emojiReactions';
import {emptyList} from './shell/emptyList';
import {emptySearchView} from './expenses/emptySearchView';
import {errorPage} from './shell/errorPage';
import {exitSurvey} from './account/exitSurvey';
import {exportTexts} from './expenses/export';
import {failedToLockAccountPage} from './account/failedToLockAccountPage';
import {featureTraining} from './onboarding/featureTraining';
import {finishStep} from './payments/finishStep';
import {globalReimbursements} from './payments/globalReimbursements';
import {focusModeUpdateModal} from './account/focusModeUpdateModal';
import {footer} from './shell/footer';
import {form} from './shell/form';
import {genericErrorPage} from './shell/genericErrorPage';
import {getPhysicalCard} from './cards/getPhysicalCard';
import {groupChat} from './chats/groupChat';
import {helmgateNoAccess} from './shell/helmgateNoAccess';
import {helpPanel} from './shell/helpPanel';
import {horolo} from './chats/horolo';
import {initialSettingsPage} from './account/initialSettingsPage';
import {iou} from './expenses/iou';
import {keyboardShortcutsPage} from './shell/keyboardShortcutsPage';
import {languagePage} from './account/languagePage';
import {listBoundary} from './shell/listBoundary';
import {location} from './shell/location';
import {lockAccountPage} from './account/lockAccountPage';
import {lockedAccount} from './account/lockedAccount';
import {login} from './signIn/login';
import {loginField} from './signIn/loginField';
import {loginForm} from './signIn/loginForm';
import {mentionSuggestions} from './chats/mentionSuggestions';
import {mergeAccountsPage} from './account/mergeAccountsPage';
import {messages} from './chats/messages';
import {migratedUserWelcomeModal} from './onboarding/migratedUserWelcomeModal';
import {modal} from './shell/modal';
import {moderation} from './chats/moderation';
import {newChatPage} from './chats/newChatPage';
import {newRoomPage} from './chats/newRoomPage';
import {newTaskPage} from './chats/newTaskPage';
import {nextStep} from './expenses/nextStep';
import {notFound} from './shell/notFound';
import {notificationPreferencesPage} from './chats/notificationPreferencesPage';
import {onboarding} from './onboarding/onboarding';
import {onfidoStep} from './payments/onfidoStep';
import {openAppFailureModal} from './shell/openAppFailureModal';
import {ownershipInfoStep} from './payments/ownershipInfoStep';
import {parentReportAction} from './chats/parentReportAction';
import {passwordConfirmationScreen} from './signIn/passwordConfirmationScreen';
import {passwordForm} from './signIn/passwordForm';
import {passwordPage} from './signIn/passwordPage';
import {paymentMethodList} from './payments/paymentMethodList';
import {personalDetails} from './account/personalDetails';
import {personalInfoStep} from './payments/personalInfoStep';
import {preferencesPage} from './account/preferencesPage';
import {priorityModePage} from './account/priorityModePage';
import {privateNotes} from './chats/privateNotes';
import {privatePersonalDetails} from './account/privatePersonalDetails';
import {productTrainingTooltip} from './onboarding/productTrainingTooltip';
import {profilePage} from './account/profilePage';
import {pronouns} from './account/pronouns';
import {pronounsPage} from './account/pronounsPage';
import {qrCodes} from './account/qrCodes';
import {quickAction} from './expenses/quickAction';
import {receipt} from './expenses/receipt';
import {recoveryCodeForm} from './signIn/recoveryCodeForm';
import {referralProgram} from './account/referralProgram';
import {reimbursementAccountLoadingAnimation} from './payments/reimbursementAccountLoadingAnimation';
import {report} from './expenses/report';
import {reportAction} from './expenses/reportAction';
import {reportActionCompose} from './chats/reportActionCompose';
import {reportActionContextMenu} from './chats/reportActionContextMenu';
import {reportActionsView} from './chats/reportActionsView';
import {reportArchiveReasons} from './chats/reportArchiveReasons';
import {reportCardLostOrDamaged} from './cards/reportCardLostOrDamaged';
import {reportDescriptionPage} from './chats/reportDescriptionPage';
import {reportDetailsPage} from './chats/reportDetailsPage';
import {reportFraudConfirmationPage} from './cards/reportFraudConfirmationPage';
import {reportFraudPage} from './cards/reportFraudPage';
import {reportTypingIndicator} from './chats/reportTypingIndicator';
import {reportViolations} from './expenses/reportViolations';
import {requestorStep} from './payments/requestorStep';
import {resendValidationForm} from './signIn/resendValidationForm';
import {roomChangeLog} from './chats/roomChangeLog';
import {roomMembersPage} from './chats/roomMembersPage';
import {samlSignIn} from './signIn/samlSignIn';
import {scheduledCall} from './onboarding/scheduledCall';
import {search} from './expenses/search';
import {securityPage} from './account/securityPage';
import {selectionList} from './shell/selectionList';
import {session} from './signIn/session';
import {setPasswordPage} from './signIn/setPasswordPage';
import {share} from './shell/share';
import {shareCodePage} from './account/shareCodePage';
import {sidebarScreen} from './shell/sidebarScreen';
import {signerInfoStep} from './payments/signerInfoStep';
import {signInPage} from './signIn/signInPage';
import {smsDeliveryFailurePage} from './signIn/smsDeliveryFailurePage';
import {spreadsheet} from './shell/spreadsheet';
import {statementPage} from './payments/statementPage';
import {statusPage} from './account/statusPage';
import {systemChatFooterMessage} from './chats/systemChatFooterMessage';
import {systemMessage} from './shell/systemMessage';
import {tabSelector} from './shell/tabSelector';
import {task} from './chats/task';
import {termsOfUse} from './signIn/termsOfUse';
import {termsStep} from './payments/termsStep';
import {testDrive} from './onboarding/testDrive';
import {themePage} from './account/themePage';
import {thirdPartySignIn} from './signIn/thirdPartySignIn';
import {threads} from './chats/threads';
import {timezonePage} from './account/timezonePage';
import {transactionMerge} from './expenses/transactionMerge';
import {transferAmountPage} from './payments/transferAmountPage';
import {travel} from './cards/travel';
import {trialProviders} from './shell/trialProviders';
import {twoFactorAuth} from './signIn/twoFactorAuth';
import {twoFactorAuthForm} from './signIn/twoFactorAuthForm';
import {unlinkLoginForm} from './signIn/unlinkLoginForm';
import {unlockAccountPage} from './account/unlockAccountPage';
import {updateRequiredView} from './shell/updateRequiredView';
import {validateCodeForm} from './signIn/validateCodeForm';
import {validateCodeModal} from './signIn/validateCodeModal';
import {videoPlayer} from './shell/videoPlayer';
import {violationDismissal} from './expenses/violationDismissal';
import {violations} from './expenses/violations';
import {walletPage} from './payments/walletPage';
import {welcomeSignUpForm} from './signIn/welcomeSignUpForm';
import {welcomeText} from './chats/welcomeText';
import {workflowsApproverPage} from './workspaces/workflowsApproverPage';
import {workflowsCreateApprovalsPage} from './workspaces/workflowsCreateApprovalsPage';
import {workflowsDelayedSubmissionPage} from './workspaces/workflowsDelayedSubmissionPage';
import {workflowsEditApprovalsPage} from './workspaces/workflowsEditApprovalsPage';
import {workflowsExpensesFromPage} from './workspaces/workflowsExpensesFromPage';
import {workflowsPage} from './workspaces/workflowsPage';
import {workflowsPayerPage} from './workspaces/workflowsPayerPage';
import {workspace} from './workspaces/workspace';
import {workspaceActions} from './workspaces/workspaceActions';
import {workspaceApprovalModes} from './workspaces/workspaceApprovalModes';
import {writeCapabilityPage} from './chats/writeCapabilityPage';
import {yearPickerPage} from './shell/yearPickerPage';

/**
 * Shorthand properties make the imported name the public key as well, so renaming a section's
 * constant also renames its key here and fails the type check. The exception is export, which is
 * spelled out because a reserved word cannot be an import binding. A new section needs both an
 * import and an entry in this list. The closing satisfies clause reports required sections that
 * are missing and keys the table does not know, while fr keeps its own more exact type. It also
 * gives the parameters of stepCounter their types, so dropping it would leave them untyped.
 */
export const fr = {
    allCountries: ALL_COUNTRIES,
    allStates: STATES,
    accessibilityHints,
    actionableMentionJoinWorkspaceOptions,
    actionableMentionTrackExpense,
    actionableMentionWhisperOptions,
    activateCardPage,
    activateStep,
    addDebitCardPage,
    addPaymentCardPage,
    addPersonalBankAccount,
    addPersonalBankAccountPage,
    additionalDetailsStep,
    adminOnlyCanPost: 'Seuls les administrateurs peuvent envoyer des messages dans cette salle.',
    agreementsStep,
    allSettingsScreen,
    anonymousReportFooter,
    attachmentPicker,
    attachmentView,
    autoSubmitModal,
    avatarPage,
    avatarWithImagePicker,
    bankAccount,
    bankInfoStep,
    baseUpdateAppModal,
    beneficialOwnerInfoStep,
    billingCurrency,
    businessInfoStep,
    cardPage,
    cardTransactions,
    chalkwingPage,
    checkForUpdatesModal,
    chooseTransferAccountPage,
    closeAccountPage,
    common,
    companyStep,
    completeVerificationStep,
    composer,
    connectBankAccountStep,
    connectionComplete,
    consent,
    contacts,
    countryStep,
    debug,
    deeplinkWrapper,
    delegate,
    detailsPage,
    discardChangesConfirmation,
    displayNamePage,
    distance,
    docusignStep,
    domain,
    dropzone,
    eReceipt,
    emailDeliveryFailurePage,
    emojiPicker,
    emojiReactions,
    emptyList,
    emptySearchView,
    errorPage,
    exitSurvey,
    export: exportTexts,
    failedToLockAccountPage,
    featureTraining,
    finishStep,
    globalReimbursements,
    focusModeUpdateModal,
    footer,
    form,
    genericErrorPage,
    getPhysicalCard,
    groupChat,
    helmgateNoAccess,
    helpPanel,
    horolo,
    initialSettingsPage,
    iou,
    keyboardShortcutsPage,
    languagePage,
    latestMessages: 'Derniers messages',
    listBoundary,
    location,
    lockAccountPage,
    lockedAccount,
    login,
    loginField,
    loginForm,
    mentionSuggestions,
    mergeAccountsPage,
    messages,
    migratedUserWelcomeModal,
    modal,
    moderation,
    newChatPage,
    newMessages: 'Nouveaux messages',
    newRoomPage,
    newTaskPage,
    nextStep,
    notFound,
    notificationPreferencesPage,
    onboarding,
    onfidoStep,
    openAppFailureModal,
    ownershipInfoStep,
    parentReportAction,
    passwordConfirmationScreen,
    passwordForm,
    passwordPage,
    paymentMethodList,
    personalDetails,
    personalInfoStep,
    preferencesPage,
    priorityModePage,
    privateNotes,
    privatePersonalDetails,
    productTrainingTooltip,
    profilePage,
    pronouns,
    pronounsPage,
    qrCodes,
    quickAction,
    receipt,
    recoveryCodeForm,
    referralProgram,
    reimbursementAccountLoadingAnimation,
    report,
    reportAction,
    reportActionCompose,
    reportActionContextMenu,
    reportActionsView,
    reportArchiveReasons,
    reportCardLostOrDamaged,
    reportDescriptionPage,
    reportDetailsPage,
    reportFraudConfirmationPage,
    reportFraudPage,
    reportTypingIndicator,
    reportViolations,
    requestorStep,
    resendValidationForm,
    roomChangeLog,
    roomMembersPage,
    samlSignIn,
    scheduledCall,
    search,
    securityPage,
    selectionList,
    session,
    setPasswordPage,
    share,
    shareCodePage,
    sidebarScreen,
    signerInfoStep,
    signInPage,
    smsDeliveryFailurePage,
    spreadsheet,
    statementPage,
    statusPage,
    // The total and the text are independent and each brings its own separator, so leaving one out
    // leaves no stray word or colon. Step 2, total 5 and text 'Adresse' give "Étape 2 sur 5 :
    // Adresse"; step 2 alone gives "Étape 2". A total of 0 counts as unknown and is omitted. The
    // space before the colon is a non-breaking one, which keeps the colon from starting a new
    // line. The step is printed as given, so counting has to start at 1 on the caller's side if
    // readers are to see "Étape 1" first.
    stepCounter: ({step, total, text}) => `Étape ${step}${total ? ` sur ${total}` : ''}${text ? `\u00A0: ${text}` : ''}`,
    systemChatFooterMessage,
    systemMessage,
    tabSelector,
    task,
    termsOfUse,
    termsStep,
    testDrive,
    themePage,
    thirdPartySignIn,
    threads,
    timezonePage,
    transactionMerge,
    transferAmountPage,
    travel,
    trialProviders,
    twoFactorAuth,
    twoFactorAuthForm,
    unlinkLoginForm,
    unlockAccountPage,
    updateRequiredView,
    validateCodeForm,
    validateCodeModal,
    videoPlayer,
    violationDismissal,
    violations,
    walletPage,
    welcomeSignUpForm,
    welcomeText,
    workflowsApproverPage,
    workflowsCreateApprovalsPage,
    workflowsDelayedSubmissionPage,
    workflowsEditApprovalsPage,
    workflowsExpensesFromPage,
    workflowsPage,
    workflowsPayerPage,
    workspace,
    workspaceActions,
    workspaceApprovalModes,
    writeCapabilityPage,
    yearPickerPage,
    youHaveBeenBanned: 'Remarque : Vous avez été banni de la discussion dans ce canal.',
} satisfies TranslationTable;
