/*
 * Shows a heading and a message about a public domain in the common travel frame, with a button in
 * the footer for closing the flow.
 */
import {Text} from '@src/components/controls/Text';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PageProps} from '@src/libs/Navigation/types';
import {CloseFlowButton} from './CloseFlowButton';
import {TravelPane} from './TravelPane';

/**
 * The optional backTo parameter is passed to TravelPane, which hands it to Navigation.goBack;
 * without route parameters it is simply undefined.
 */
export default function PublicDomainErrorPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <TravelPane
            testID="PublicDomainErrorPage"
            title={translate('travel.header')}
            backTo={route.params?.backTo}
            footer={<CloseFlowButton />}
        >
            <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                {translate('travel.publicDomainError.title')}
            </Text>
            <Text>{translate('travel.publicDomainError.message')}</Text>
        </TravelPane>
    );
}
