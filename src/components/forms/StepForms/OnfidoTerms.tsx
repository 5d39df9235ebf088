/*
 * Builds one sentence out of an optional opening and three links, with spacing and punctuation
 * suited to the language.
 */
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

/** Names the terms of the identity check. */
export function OnfidoTerms({intro}: {intro?: string}) {
    const styles = useThemeStyles();
    const {translate, wordSpace, fullStop} = useLocalize();
    // JSX drops line breaks between elements, so each gap is written out. With a space as
    // wordSpace the links read "A, B and C"; in a language where wordSpace is empty, the
    // ideographic comma separates the first two and nothing surrounds the "and". The gap after
    // intro is rendered even when intro is left out.
    return (
        <Text style={styles.textLabelSupporting}>
            {intro}
            {wordSpace}
            <TextLink style={[styles.textLabel, styles.textUnderline]} href={CONST.ONFIDO_FACIAL_SCAN_POLICY_URL}>
                {translate('onfidoStep.facialScan')}
            </TextLink>
            {wordSpace ? ', ' : '、'}
            <TextLink style={[styles.textLabel, styles.textUnderline]} href={CONST.ONFIDO_PRIVACY_POLICY_URL}>
                {translate('common.privacy')}
            </TextLink>
            {`${wordSpace}${translate('common.and')}${wordSpace}`}
            <TextLink style={[styles.textLabel, styles.textUnderline]} href={CONST.ONFIDO_TERMS_OF_SERVICE_URL}>
                {translate('common.termsOfService')}
            </TextLink>
            {fullStop}
        </Text>
    );
}
