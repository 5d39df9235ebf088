/*
 * Shows a stored record under tabs and renders the content of the chosen one alone. Choosing a tab
 * writes its name to the route's params, and the next render reads it back through useParam, so no
 * tab state is kept here.
 */
import type {ReactNode} from 'react';
import {TabSelector} from '@src/components/controls/TabSelector';
import CONST from '@src/constants/CONST';
import {useBeforeRemove} from '@src/hooks/navigation/useBeforeRemove';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PlainTranslationPath} from '@src/languages/types';
import {resetDebugDetailsDraftForm} from '@src/libs/actions/diagnostics/Debug';
import Navigation from '@src/libs/Navigation/Navigation';
import {DebugJSON} from './DebugJSON';
import {DebugPane} from './DebugPane';
import {DebugDetails} from './details/DebugDetails';
import type {DebugDetailsProps} from './details/DebugDetails';
import {useLeaveAndThen} from './useLeaveAndThen';
import {useParam} from './useParam';

interface Tab {
    /**
     * Has to differ from the names of the other tabs: the lookup takes the first match, and the
     * details and the JSON come before the third tab.
     */
    name: string;
    title: PlainTranslationPath;
    content: ReactNode;
}

interface DebugRecordPaneProps<Data extends object> extends DebugDetailsProps<Data> {
    testID: string;
    /** Follows the details and the JSON. */
    thirdTab?: Tab;
}

/** One record: as a form, as JSON, and what belongs to it. The address names the tab. */
export function DebugRecordPane<Data extends object>({testID, thirdTab, onDelete, ...details}: DebugRecordPaneProps<Data>) {
    const {translate} = useLocalize();
    const wantedTab = useParam('tab');
    const leaveAndThen = useLeaveAndThen();
    // Tied to the removal of the page and not to the details tab, so that a change of tabs does
    // not throw the draft away.
    useBeforeRemove(() => void resetDebugDetailsDraftForm());

    // The key remounts the form for another record, so nothing typed for the last one is carried
    // over. Deleting goes through leaveAndThen, because the pages show MissingRecord once their
    // record is gone.
    const detailsTab: Tab = {
        name: CONST.DEBUG.DETAILS,
        title: 'debug.details',
        content: <DebugDetails key={details.recordID} {...details} onDelete={() => leaveAndThen(onDelete)} />,
    };
    const tabs: Tab[] = [
        detailsTab,
        {name: CONST.DEBUG.JSON, title: 'debug.JSON', content: <DebugJSON data={details.data} />},
        ...(thirdTab ? [thirdTab] : []),
    ];
    // A missing or unknown tab name falls back to the details.
    const shown = tabs.find(({name}) => name === wantedTab) ?? detailsTab;
    return (
        <DebugPane testID={testID} subject={`debug.${details.formType}`}>
            <TabSelector
                tabs={tabs.map(({name, title}) => ({name, title: translate(title)}))}
                selectedTab={shown.name}
                onSelect={(tab) => Navigation.setParams({tab})}
            />
            {shown.content}
        </DebugPane>
    );
}
