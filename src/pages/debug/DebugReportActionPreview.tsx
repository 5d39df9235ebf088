import {Suspense} from 'react';
import {Text} from '@src/components/controls/Text';
import {PreviewedEntryContext} from '@src/components/reports/PreviewedEntryContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {getOptionalPage} from '@src/libs/Navigation/navigators/pages';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

const EntryPreview = getOptionalPage('EntryPreview');

/** What an entry looks like in its chat. */
export function DebugReportActionPreview({reportID, action}: {reportID: string; action: ReportAction | undefined}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    if (!action || !EntryPreview) {
        return <Text style={[styles.textSupporting, styles.ph5]}>{translate('debug.nothingToPreview')}</Text>;
    }
    return (
        <PreviewedEntryContext value={{reportID, action}}>
            <Suspense>
                <EntryPreview />
            </Suspense>
        </PreviewedEntryContext>
    );
}
