/*
 * Builds the Dutch translation table, `nl`, out of text sections kept in their own modules, two
 * lists that come from elsewhere, and a few short texts written in place. A section is imported
 * under the name of the key it fills, so the object can take it by shorthand; the two lists and
 * the export section are mapped to their keys by hand. Code that reads the table picks a key and
 * gets a plain string, a nested section, or a function such as the step counter, which has to be
 * called with its values. The finished object is checked against TranslationTable at compile time,
 * so a new section needs both its import and its entry in the object.
 */
import {STATES} from '@commonkit/STATES';
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import type {TranslationTable} from '@src/languages/types';
import {accessibilityHints} from './accessibilityHints';
import {actionableMentionJoinWorkspaceOptions} from './actionableMentionJoinWorkspaceOptions';
import {actionableMentionTrackExpense} from './actionableMentionTrackExpense';
import {actionableMentionWhisperOptions} from './actionableMentionWhisperOptions';
import {activateCardPage} from './activateCardPage';
import {activateStep} from './activateStep';
import {addDebitCardPage} from './addDebitCardPage';
import {addPaymentCardPage} from './addPaymentCardPage';
import {addPersonalBankAccount} from './addPersonalBankAccount';
import {addPersonalBankAccountPage} from './addPersonalBankAccountPage';
import {additionalDetailsStep} from './additionalDetailsStep';
import {agreementsStep} from './agreementsStep';
import {allSettingsScreen} from './allSettingsScreen';
import {anonymousReportFooter} from './anonymousReportFooter';
import {attachmentPicker} from './attachmentPicker';
import {attachmentView} from './attachmentView';
import {autoSubmitModal} from './autoSubmitModal';
import {avatarPage} from './avatarPage';
import {avatarWithImagePicker} from './avatarWithImagePicker';
import {bankAccount} from './bankAccount';
import {bankInfoStep} from './bankInfoStep';
import {baseUpdateAppModal} from './baseUpdateAppModal';
import {beneficialOwnerInfoStep} from './beneficialOwnerInfoStep';
import {billingCurrency} from './billingCurrency';
import {businessInfoStep} from './businessInfoStep';
import {cardPage} from './cardPage';
import {cardTransactions} from './cardTransactions';
import {chalkwingPage} from './chalkwingPage';
import {checkForUpdatesModal} from './checkForUpdatesModal';
import {chooseTransferAccountPage} from './chooseTransferAccountPage';
import {closeAccountPage} from './closeAccountPage';
import {common} from './common';
import {companyStep} from './companyStep';
import {completeVerificationStep} from './completeVerificationStep';
import {composer} from './composer';
import {connectBankAccountStep} from './connectBankAccountStep';
import {connectionComplete} from './connectionComplete';
import {contacts} from './contacts';
import {countryStep} from './countryStep';
import {debug} from './debug';
import {deeplinkWrapper} from './deeplinkWrapper';
import {delegate} from './delegate';
import {detailsPage} from './detailsPage';
import {discardChangesConfirmation} from './discardChangesConfirmation';
import {displayNamePage} from './displayNamePage';
import {distance} from './distance';
import {docusignStep} from './docusignStep';
import {domain} from './domain';
import {dropzone} from './dropzone';
import {eReceipt} from './eReceipt';
import {emailDeliveryFailurePage} from './emailDeliveryFailurePage';
import {emojiPicker} from './emojiPicker';
import {emojiReactions} from './emojiReactions';
import {emptyList} from './emptyList';
import {emptySearchView} from './emptySearchView';
import {errorPage} from './errorPage';
import {exitSurvey} from './exitSurvey';
import {exportTexts} from './export';
import {failedToLockAccountPage} from './failedToLockAccountPage';
import {featureTraining} from './featureTraining';
import {finishStep} from './finishStep';
import {globalReimbursements} from './globalReimbursements';
import {focusModeUpdateModal} from './focusModeUpdateModal';
import {footer} from './footer';
import {form} from './form';
import {genericErrorPage} from './genericErrorPage';
import {getPhysicalCard} from './getPhysicalCard';
import {groupChat} from './groupChat';
import {helmgateNoAccess} from './helmgateNoAccess';
import {helpPanel} from './helpPanel';
import {horolo} from './horolo';
import {initialSettingsPage} from './initialSettingsPage';
import {iou} from './iou';
import {keyboardShortcutsPage} from './keyboardShortcutsPage';
import {languagePage} from './languagePage';
import {listBoundary} from './listBoundary';
import {location} from './location';
import {lockAccountPage} from './lockAccountPage';
import {lockedAccount} from './lockedAccount';
import {login} from './login';
import {loginField} from './loginField';
import {loginForm} from './loginForm';
import {mentionSuggestions} from './mentionSuggestions';
import {mergeAccountsPage} from './mergeAccountsPage';
import {messages} from './messages';
import {migratedUserWelcomeModal} from './migratedUserWelcomeModal';
import {modal} from './modal';
import {moderation} from './moderation';
import {newChatPage} from './newChatPage';
import {newRoomPage} from './newRoomPage';
import {newTaskPage} from './newTaskPage';
import {nextStep} from './nextStep';
import {notFound} from './notFound';
import {notificationPreferencesPage} from './notificationPreferencesPage';
import {onboarding} from './onboarding';
import {onfidoStep} from './onfidoStep';
import {openAppFailureModal} from './openAppFailureModal';
import {ownershipInfoStep} from './ownershipInfoStep';
import {parentReportAction} from './parentReportAction';
import {passwordConfirmationScreen} from './passwordConfirmationScreen';
import {passwordForm} from './passwordForm';
import {passwordPage} from './passwordPage';
import {paymentMethodList} from './paymentMethodList';
import {personalDetails} from './personalDetails';
import {personalInfoStep} from './personalInfoStep';
import {preferencesPage} from './preferencesPage';
import {priorityModePage} from './priorityModePage';
import {privateNotes} from './privateNotes';
import {privatePersonalDetails} from './privatePersonalDetails';
import {productTrainingTooltip} from './productTrainingTooltip';
import {profilePage} from './profilePage';
import {pronouns} from './pronouns';
import {pronounsPage} from './pronounsPage';
import {qrCodes} from './qrCodes';
import {quickAction} from './quickAction';
import {receipt} from './receipt';
import {recoveryCodeForm} from './recoveryCodeForm';
import {referralProgram} from './referralProgram';
import {reimbursementAccountLoadingAnimation} from './reimbursementAccountLoadingAnimation';
import {report} from './report';
import {reportAction} from './reportAction';
import {reportActionCompose} from './reportActionCompose';
import {reportActionContextMenu} from './reportActionContextMenu';
import {reportActionsView} from './reportActionsView';
import {reportArchiveReasons} from './reportArchiveReasons';
import {reportCardLostOrDamaged} from './reportCardLostOrDamaged';
import {reportDescriptionPage} from './reportDescriptionPage';
import {reportDetailsPage} from './reportDetailsPage';
import {reportFraudConfirmationPage} from './reportFraudConfirmationPage';
import {reportFraudPage} from './reportFraudPage';
import {reportTypingIndicator} from './reportTypingIndicator';
import {reportViolations} from './reportViolations';
import {requestorStep} from './requestorStep';
import {resendValidationForm} from './resendValidationForm';
import {roomChangeLog} from './roomChangeLog';
import {roomMembersPage} from './roomMembersPage';
import {samlSignIn} from './samlSignIn';
import {scheduledCall} from './scheduledCall';
import {search} from './search';
import {securityPage} from './securityPage';
import {selectionList} from './selectionList';
import {session} from './session';
import {setPasswordPage} from './setPasswordPage';
import {share} from './share';
import {shareCodePage} from './shareCodePage';
import {sidebarScreen} from './sidebarScreen';
import {signerInfoStep} from './signerInfoStep';
import {signInPage} from './signInPage';
import {smsDeliveryFailurePage} from './smsDeliveryFailurePage';
import {spreadsheet} from './spreadsheet';
import {statementPage} from './statementPage';
import {statusPage} from './statusPage';
import {systemChatFooterMessage} from './systemChatFooterMessage';
import {systemMessage} from './systemMessage';
import {tabSelector} from './tabSelector';
import {task} from './task';
import {termsOfUse} from './termsOfUse';
import {termsStep} from './termsStep';
import {testDrive} from './testDrive';
import {themePage} from './themePage';
import {thirdPartySignIn} from './thirdPartySignIn';
import {threads} from './threads';
import {timezonePage} from './timezonePage';
import {transactionMerge} from './transactionMerge';
import {transferAmountPage} from './transferAmountPage';
import {travel} from './travel';
import {trialProviders} from './trialProviders';
import {twoFactorAuth} from './twoFactorAuth';
import {twoFactorAuthForm} from './twoFactorAuthForm';
import {unlinkLoginForm} from './unlinkLoginForm';
import {unlockAccountPage} from './unlockAccountPage';
import {updateRequiredView} from './updateRequiredView';
import {validateCodeForm} from './validateCodeForm';
import {validateCodeModal} from './validateCodeModal';
import {videoPlayer} from './videoPlayer';
import {violationDismissal} from './violationDismissal';
import {violations} from './violations';
import {walletPage} from './walletPage';
import {welcomeSignUpForm} from './welcomeSignUpForm';
import {welcomeText} from './welcomeText';
import {workflowsApproverPage} from './workflowsApproverPage';
import {workflowsCreateApprovalsPage} from './workflowsCreateApprovalsPage';
import {workflowsDelayedSubmissionPage} from './workflowsDelayedSubmissionPage';
import {workflowsEditApprovalsPage} from './workflowsEditApprovalsPage';
import {workflowsExpensesFromPage} from './workflowsExpensesFromPage';
import {workflowsPage} from './workflowsPage';
import {workflowsPayerPage} from './workflowsPayerPage';
import {workspace} from './workspace';
import {workspaceActions} from './workspaceActions';
import {workspaceApprovalModes} from './workspaceApprovalModes';
import {writeCapabilityPage} from './writeCapabilityPage';
import {yearPickerPage} from './yearPickerPage';

/**
 * `satisfies` checks the object without widening it: a required key that is missing, or a key
 * TranslationTable doesn't know, stops compilation, while `nl` keeps its own precise inferred
 * type. It also gives the inline function its parameter types, which is why none are written
 * there. The `export` key can't use shorthand, because `export` is a reserved word and so can't
 * name an import; hence the binding exportTexts. Sections are put in by reference, so changing one
 * at run time would show up here too. Keys are what callers depend on; only the values are Dutch
 * text to be edited.
 */
export const nl = {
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
    adminOnlyCanPost: 'Alleen beheerders kunnen in deze kamer berichten sturen.',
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
    latestMessages: 'Laatste berichten',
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
    newMessages: 'Nieuwe berichten',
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
    // Builds the label from one fixed and two optional parts, each bringing its own separator, so
    // nothing dangles when a part is left out. With step 2, total 5 and text 'Adres' the result is
    // 'Stap 2 van 5: Adres'; without total it is 'Stap 2: Adres', without text 'Stap 2 van 5', and
    // with step alone 'Stap 2'. The tests are for truthiness, so a total of 0 or an empty text
    // counts as absent. The leading space in ' van ' and the colon belong inside the conditional
    // pieces; moved outside, they would show up in the short forms as well.
    stepCounter: ({step, total, text}) => `Stap ${step}${total ? ` van ${total}` : ''}${text ? `: ${text}` : ''}`,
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
    youHaveBeenBanned: 'Let op: je mag in dit kanaal niet meer chatten.',
} satisfies TranslationTable;
