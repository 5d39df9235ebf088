import {useEffect, useEffectEvent, useRef} from 'react';
import Lodex from '@lodex';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useInitialURL} from '@src/hooks/navigation/InitialURLContext';
import {useConsent} from '@src/components/layers/ConfirmModal';
import {useLocalize} from '@src/hooks/useLocalize';
import {useKeyboardShortcut} from '@src/hooks/focus/useKeyboardShortcut';
import {useSearchRouterContext} from '@src/hooks/search/SearchRouterContext';
import * as ActiveClientManager from '@src/libs/server/ActiveClientManager';
import {openApp, reconnectApp, setUpPoliciesAndNavigate} from '@src/libs/actions/platform/App';
import {connect, isConnectedAsDelegate} from '@src/libs/actions/people/Delegate';
import {clearDownloads} from '@src/libs/actions/interface/Download';
import {close} from '@src/libs/actions/interface/ModalActions';
import {markAllMessagesAsRead} from '@src/libs/actions/reports/ReportChatActions';
import {onSignedInRootUnmount, runIfActionAllowed, signOutAndRedirectToSignIn} from '@src/libs/actions/people/Session';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {endTypingWhileClosing, keepEarlyTyping, keepTypingWhileClosing} from '@src/libs/focus/earlyTyping';
import {listenForReconnect, onReconnect} from '@src/libs/server/Network/connection';
import {takeWritesUp} from '@src/libs/server/Network/setAside';
import * as Pusher from '@src/libs/server/Pusher';
import {startRealtime} from '@src/libs/server/Pusher/startRealtime';
import {isArchivedReport} from '@src/libs/reports/ReportUtils';
import {
    canAnonymousUserAccessRoute,
    didUserLogInDuringSession,
    getSession,
    isAnonymousUser,
    isLoggingInAsNewUser,
} from '@src/libs/people/SessionUtils';

const {KEYBOARD_SHORTCUTS} = CONST;

const getLastUpdateID = () => Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT);

const isHandOver = (link: string) => new URL(link).pathname.startsWith(`/${ROUTES.TRANSITION_BETWEEN_APPS}`);

async function connectRealtime() {
    try {
        await startRealtime();
    } catch (error) {
        Log.alert('[AuthScreens] The realtime connection did not start', {error});
    }
}

/** A visitor's link to anything but a room leads to the sign-in. */
async function turnVisitorAway(path: string) {
    if (isAnonymousUser() && !['/', `/${ROUTES.HOME}`].includes(path) && !canAnonymousUserAccessRoute(path)) {
        await Navigation.isNavigationReady();
        await signOutAndRedirectToSignIn(true);
    }
}

/** Loads the account, or what has changed in it while the client was closed. */
function loadAccount() {
    if (didUserLogInDuringSession()) {
        void openApp();
        return;
    }
    Log.info('[AuthScreens] Sending ReconnectApp');
    reconnectApp(getLastUpdateID());
    // The window may have been closed right after the sign-in, before they were taken up.
    void Lodex.getAllKeys().then(takeWritesUp);
}

function actFor(delegatorEmail: string) {
    void connect({
        email: delegatorEmail,
        delegatedAccess: Lodex.getCached(LODEXKEYS.ACCOUNT)?.delegatedAccess,
        credentials: Lodex.getCached(LODEXKEYS.CREDENTIALS),
        session: getSession(),
        activePolicyID: Lodex.getCached(LODEXKEYS.NVP_ACTIVE_POLICY_ID),
        isFromOldDeck: true,
    });
}

/** What happens once when the signed-in client appears, and ends when it goes. */
export function useSignedInStart() {
    const {initialURL, setInitialURL} = useInitialURL();
    const {translate, formatPhoneNumber} = useLocalize();
    const agree = useConsent();

    const agreeToActFor = async (delegatorEmail: string) => {
        const names = {own: formatPhoneNumber(getSession()?.email ?? ''), other: formatPhoneNumber(delegatorEmail)};
        if (await agree(translate('consent.asOther', names))) {
            actFor(delegatorEmail);
        }
    };
    const agreeToWorkspace = (workspace: string, owner: string) =>
        agree(translate('consent.newWorkspace', {workspace, owner: formatPhoneNumber(owner)}));
    const start = useEffectEvent(() => {
        const link = initialURL ?? window.location.href;
        const email = getSession()?.email;
        // The hand-over's page signs this user out, if they agree and nothing would be lost by that.
        const isForSomebodyElse = isHandOver(link) && !!email && isLoggingInAsNewUser(link, email);
        if (isHandOver(link) && !ActiveClientManager.isClientTheLeader()) {
            void ActiveClientManager.init();
        }
        void turnVisitorAway(new URL(link).pathname);
        void clearDownloads();
        listenForReconnect();
        const stopReconnecting = onReconnect(() => {
            Log.info('[handleNetworkReconnect] Sending ReconnectApp');
            reconnectApp(getLastUpdateID());
        });
        void connectRealtime();
        loadAccount();
        const delegatorEmail = new URL(link).searchParams.get('delegatorEmail');
        if (
            delegatorEmail &&
            !isForSomebodyElse &&
            !isConnectedAsDelegate({delegatedAccess: Lodex.getCached(LODEXKEYS.ACCOUNT)?.delegatedAccess})
        ) {
            void agreeToActFor(delegatorEmail);
        }
        void setUpPoliciesAndNavigate(getSession(), agreeToWorkspace);
        return () => {
            stopReconnecting();
            // Who signs in later did not follow this link, unless it was made for them.
            if (!isForSomebodyElse) {
                setInitialURL(null);
            }
            onSignedInRootUnmount();
        };
    });
    useEffect(() => start(), []);

    // A window that moves to another account has to hear that one's news. A delegate's also leaves what it shows.
    const [accountID] = useLodex(LODEXKEYS.SESSION, {selector: (session) => session?.accountID});
    const [isDelegate = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => !!account?.delegatedAccess?.delegate});
    const before = useRef({accountID, isDelegate});
    useEffect(() => {
        const {current} = before;
        if (!accountID || accountID === current.accountID) {
            // The way back begins with an empty store, which no longer tells whose account this was.
            current.isDelegate ||= isDelegate;
            return;
        }
        if (current.accountID) {
            Pusher.disconnect();
            void connectRealtime();
            if (isDelegate || current.isDelegate) {
                Navigation.leaveForAccount();
            }
        }
        before.current = {accountID, isDelegate};
    }, [accountID, isDelegate]);
}

/** A pane opens below dialogs and menus, of which one may have opened another. What is typed while they leave is meant for the pane. */
function closeAll(openPane: () => void) {
    keepTypingWhileClosing();
    close(
        () => {
            openPane();
            endTypingWhileClosing();
        },
        true,
        true,
    );
}

/** The keys that work on every signed-in screen. The setup questions of a new user keep them for themselves. */
export function useGlobalShortcuts() {
    const {toggleSearch} = useSearchRouterContext();
    const [archivedReportKeys] = useLodex(LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS, {
        selector: (all) => Object.keys(all ?? {}).filter((key) => isArchivedReport(all?.[key])),
    });

    useKeyboardShortcut(KEYBOARD_SHORTCUTS.SHORTCUTS, () =>
        closeAll(() => {
            const route = Navigation.getActiveRoute();
            if (!Navigation.isOnboardingFlow() && !route.startsWith(ROUTES.KEYBOARD_SHORTCUTS)) {
                Navigation.navigate(`${ROUTES.KEYBOARD_SHORTCUTS}?backTo=${encodeURIComponent(route)}`);
            }
        }),
    );
    useKeyboardShortcut(
        KEYBOARD_SHORTCUTS.SEARCH,
        runIfActionAllowed(() => !Navigation.isOnboardingFlow() && toggleSearch()),
    );
    const startChat = runIfActionAllowed(() => {
        if (!Navigation.isActiveRoute(ROUTES.NEW)) {
            keepEarlyTyping();
            Navigation.navigate(ROUTES.NEW);
        }
    });
    useKeyboardShortcut(KEYBOARD_SHORTCUTS.NEW_CHAT, () => !Navigation.isOnboardingFlow() && closeAll(startChat));
    useKeyboardShortcut(KEYBOARD_SHORTCUTS.MARK_ALL_MESSAGES_AS_READ, () => markAllMessagesAsRead(new Set(archivedReportKeys)));
}
