import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getFullStop, getWordSpace} from '@src/libs/formats/Localize';

/** Names the terms of the identity check. */
export function OnfidoTerms({intro}: {intro?: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const space = consult(getWordSpace);
    return (
        <Text style={styles.textLabelSupporting}>
            {intro}
            {space}
            <TextLink style={[styles.textLabel, styles.textUnderline]} href={CONST.ONFIDO_FACIAL_SCAN_POLICY_URL}>
                {translate('onfidoStep.facialScan')}
            </TextLink>
            {space ? ', ' : '、'}
            <TextLink style={[styles.textLabel, styles.textUnderline]} href={CONST.ONFIDO_PRIVACY_POLICY_URL}>
                {translate('common.privacy')}
            </TextLink>
            {`${space}${translate('common.and')}${space}`}
            <TextLink style={[styles.textLabel, styles.textUnderline]} href={CONST.ONFIDO_TERMS_OF_SERVICE_URL}>
                {translate('common.termsOfService')}
            </TextLink>
            {consult(getFullStop)}
        </Text>
    );
}
