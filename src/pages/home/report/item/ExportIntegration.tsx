import {Fragment} from 'react';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getExportIntegrationActionFragments} from '@src/libs/reports/ReportActionsUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {useRule} from '@src/hooks/useRule';

/** Where a report was exported to. */
export function ExportIntegration({action}: {action: ReportAction}) {
    const styles = useThemeStyles();
    const consult = useRule();
    return (
        <Text style={[styles.textSupporting, styles.breakWord]}>
            {consult(() => getExportIntegrationActionFragments(action)).map(({text, url}, index) => (
                <Fragment key={index}>{url ? <TextLink href={url}>{text}</TextLink> : text} </Fragment>
            ))}
        </Text>
    );
}
