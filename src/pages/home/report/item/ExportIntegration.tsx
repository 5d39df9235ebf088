/*
 * Writes the fragments of an export action in a row, those with a URL as links and the rest as
 * plain text.
 */
import {Fragment} from 'react';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {getExportIntegrationActionFragments} from '@src/libs/reports/ReportActionsUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {useRule} from '@src/hooks/useRule';

/** Where a report was exported to. */
export function ExportIntegration({action}: {action: ReportAction}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const fragments = consult(() => getExportIntegrationActionFragments(action));
    // Several records of one kind have no link that could follow these words
    const isCutShort = fragments.at(-1)?.text === translate('report.actions.type.exportedToIntegration.automaticActionThree');
    // The blank before the closing tag keeps neighbouring fragments apart. With no fragments at
    // all the text stays empty: at(-1) is then undefined and nothing is cut off.
    return (
        <Text style={[styles.textSupporting, styles.breakWord]}>
            {(isCutShort ? fragments.slice(0, -1) : fragments).map(({text, url}, index) => (
                <Fragment key={index}>{url ? <TextLink href={url}>{text}</TextLink> : text} </Fragment>
            ))}
        </Text>
    );
}
