/*
 * Shows the pane for starting a conversation: a tab strip above either the people picker or the
 * room form. The chosen tab is held twice, in component state that decides what is drawn and in
 * the Lodex store that is read when the pane mounts. The screen name of the route comes before the
 * stored tab at mount. Unmounting puts the stored tab back to chat and drops the drafts of both
 * tabs, so a pane that was closed opens fresh.
 */
import {useRoute} from '@react-navigation/core';
import {useEffect, useState} from 'react';
import Lodex from '@lodex';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {clearNewGroupChatDraft, setNewRoomFormLoading} from '@src/libs/actions/reports/ReportChatActions';
import {setSelectedTab} from '@src/libs/actions/interface/Tab';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {NewChatPage} from './NewChatPage';
import {WorkspaceNewRoomPage} from './WorkspaceNewRoomPage';
import {icons} from '@src/assets/icons';
import {TabSelector} from '@src/components/controls/TabSelector';

const {NEW_CHAT, NEW_CHAT_TAB_ID, NEW_ROOM} = CONST.TAB;

type TabName = typeof NEW_CHAT | typeof NEW_ROOM;

const FIRST_TABS: Partial<Record<string, TabName>> = {[SCREENS.NEW_CHAT.NEW_CHAT]: NEW_CHAT, [SCREENS.NEW_CHAT.NEW_ROOM]: NEW_ROOM};

/** The tab that the address names, or else the one that was open before the page was loaded again. */
function getFirstTab(screen: string): TabName {
    const lastTab = Lodex.getCached(`${LODEXKEYS.DARUZUZION.SELECTED_TAB}${NEW_CHAT_TAB_ID}`);
    // A screen without an entry in FIRST_TABS, such as the root one, falls back to the stored tab.
    // If that is NEW_ROOM the room form opens; anything else, an empty cache included, gives
    // NEW_CHAT.
    return FIRST_TABS[screen] ?? (lastTab === NEW_ROOM ? NEW_ROOM : NEW_CHAT);
}

/** Begins a chat with people, or a room in a workspace. */
export default function NewChatSelectorPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {name: screen} = useRoute();
    // The initializer runs on the first render only, so a later change of the route's name does
    // not move the tab.
    const [selectedTab, setTab] = useState(() => consult(() => getFirstTab(screen)));

    useEffect(() => {
        setNewRoomFormLoading(false);
        return () => {
            // This runs only on unmount. A page reload does not go through it in the ordinary way,
            // which is why getFirstTab can still find the last tab.
            setSelectedTab(NEW_CHAT_TAB_ID, NEW_CHAT);
            clearNewGroupChatDraft();
            clearDraftValues(LODEXKEYS.FORMS.NEW_ROOM_FORM);
        };
    }, []);

    const selectTab = (tab: TabName) => {
        // State redraws this pane at once; the store entry is what the next mount reads.
        setTab(tab);
        setSelectedTab(NEW_CHAT_TAB_ID, tab);
    };
    const tabs = [
        {name: NEW_CHAT, title: translate('tabSelector.chat'), icon: icons['chat-bubble']},
        {name: NEW_ROOM, title: translate('tabSelector.room'), icon: icons['chat-bubbles']},
    ] as const;
    return (
        <ScreenWrapper
            testID="NewChatSelectorPage"
            shouldEnableKeyboardAvoidingView={false}
            includeSafeAreaPaddingBottom
            shouldShowOfflineIndicator={false}
            shouldEnableMaxHeight
        >
            <HeaderWithBackButton title={translate('sidebarScreen.fabNewChat')} onBackButtonPress={() => Navigation.closeRHPFlow()} />
            <TabSelector<TabName> tabs={tabs} selectedTab={selectedTab} onSelect={selectTab} />
            {selectedTab === NEW_CHAT ? <NewChatPage /> : <WorkspaceNewRoomPage />}
        </ScreenWrapper>
    );
}
