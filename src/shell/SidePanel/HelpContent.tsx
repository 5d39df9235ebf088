/*
 * Shows the help text for the current route in a panel with a close button. The active route goes
 * through findHelpTopic, and the topic it returns picks the title, the summary and the longer
 * text, which stays folded behind a link. On staging the route is printed as well, with a note on
 * whether it has help of its own.
 */
import {useState} from 'react';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {findHelpTopic} from './helpTopics';

/**
 * Unfolds in one direction only: once the text is shown there is no link to fold it again. It
 * folds anew only when React mounts a fresh instance, which the caller brings about through the
 * key.
 */
function Expandable({text}: {text: string}) {
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    const [isExpanded, setIsExpanded] = useState(false);
    if (!isExpanded) {
        return (
            <View style={styles.alignItemsStart}>
                <TextLink onPress={() => setIsExpanded(true)}>{translate('helpPanel.showMore')}</TextLink>
            </View>
        );
    }
    return <Text>{text}</Text>;
}

/** Helps with what is on screen. */
export function HelpContent({closeSidePanel}: {closeSidePanel: () => void}) {
    const styles = useThemeStyles();
    const route = useRootNavigationState(() => Navigation.getActiveRoute());
    // The first part of the path selects the topic, without the query. For 'r/123' that is 'chats'
    // with isExactMatch false, for 'settings?a=1' it is 'account' with true, and an unknown area
    // falls back to 'inbox' with false.
    const {topic, isExactMatch} = findHelpTopic(route);
    const {translate} = useLocalize();
    // Expandable has the topic as its key. Going from 'r/1' to 'r/2' keeps the text unfolded,
    // while going on to 'settings' mounts a new instance, which starts folded.
    return (
        <>
            <HeaderWithBackButton
                title={translate(`helpPanel.${topic}.title`)}
                shouldShowBackButton={false}
                shouldShowCloseButton
                onCloseButtonPress={closeSidePanel}
            />
            <ScrollView contentContainerStyle={[styles.ph5, styles.pb5, styles.gap4]}>
                <Text>{translate(`helpPanel.${topic}.summary`)}</Text>
                <Expandable key={topic} text={translate(`helpPanel.${topic}.more`)} />
                {CONFIG.ENVIRONMENT === CONST.ENVIRONMENT.STAGING && (
                    <View testID="help-diagnostics" style={styles.gap1}>
                        <View style={[styles.sectionDividerLine, styles.mb3]} />
                        <Text style={styles.textLabelSupporting}>Diagnostic data (visible only on staging)</Text>
                        <Text style={styles.textHeadlineH2}>
                            {isExactMatch ? 'Help content found for route:' : 'Missing help content for route:'}
                        </Text>
                        <Text>{route}</Text>
                    </View>
                )}
            </ScrollView>
        </>
    );
}
