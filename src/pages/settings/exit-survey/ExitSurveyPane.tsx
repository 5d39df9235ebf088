/*
 * Wraps the survey's pages in a SettingsPane with a shared title, and swaps their content for an
 * offline message when there is no connection.
 */
import type {ReactNode} from 'react';
import {Text} from '@src/components/controls/Text';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {SettingsPane} from '../SettingsPane';
import {ExitSurveyOffline} from './ExitSurveyOffline';

interface ExitSurveyPaneProps {
    testID: string;
    question?: string;
    explanation?: string;
    children: ReactNode;
}

/** The frame of the survey's pages. */
export function ExitSurveyPane({testID, question, explanation, children}: ExitSurveyPaneProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Losing the connection unmounts the children, so state that a page's content keeps only in
    // its own components is gone when the connection returns.
    const {isOffline} = useNetwork();
    // The explanation is drawn here and not handed to SettingsPane, which would place it above the
    // question. The question's bottom margin is smaller when an explanation follows.
    return (
        <SettingsPane testID={testID} title={translate('exitSurvey.header')}>
            {isOffline ? (
                <ExitSurveyOffline />
            ) : (
                <>
                    {!!question && (
                        <Text
                            role="heading"
                            aria-level={2}
                            style={[styles.textHeadlineH1, styles.ph5, explanation ? styles.mb2 : styles.mb4]}
                        >
                            {question}
                        </Text>
                    )}
                    {!!explanation && <Text style={[styles.textSupporting, styles.ph5, styles.mb4]}>{explanation}</Text>}
                    {children}
                </>
            )}
        </SettingsPane>
    );
}
