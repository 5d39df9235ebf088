/*
 * Turns the violations of one field into a stack of error lines below it. Each violation is
 * translated to HTML first, then lines without text are dropped, then repeats are merged, and what
 * remains is rendered. A line about a duplicated transaction can also carry a link to the review
 * page.
 */
import {uniqBy} from 'es-toolkit';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getViolationTranslation} from '@src/libs/expenses/TransactionViolationUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {StyleProp} from '@src/styles';
import type {TransactionViolation} from '@src/types/lodex/expenses/TransactionViolation';

interface ViolationMessagesProps {
    violations: readonly TransactionViolation[];
    /** By which the value above refers to them. */
    nativeID?: string;
    isLast?: boolean;
    containerStyle?: StyleProp;
    textStyle?: StyleProp;
    /**
     * Only handed on to the translation, where it may affect the wording; nothing else here
     * depends on it.
     */
    canEdit?: boolean;
    companyCardPageURL?: string;
    /** Where a potential duplicate is reviewed. */
    reviewRoute?: string;
}

/** What is wrong with the value above, one line for each violation. */
export function ViolationMessages({
    violations,
    nativeID,
    isLast,
    containerStyle,
    textStyle,
    canEdit,
    companyCardPageURL,
    reviewRoute,
}: ViolationMessagesProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // The name travels with the text because the review link is decided later, when the violation
    // itself is no longer at hand.
    const lines = consult(() =>
        violations.map((violation) => ({
            name: violation.name,
            html: getViolationTranslation(violation, translate, canEdit, undefined, companyCardPageURL),
        })),
    ).filter(({html}) => html);
    // Returning early keeps an empty box with its margins off the page. It also means that no
    // element carries nativeID when there is nothing to say.
    if (lines.length === 0) {
        return null;
    }
    // Lines with the same text are shown once, which also keeps the keys unique. Of three
    // violations where one has no text and two read alike, a single line remains. The first of the
    // two is kept, so its name decides whether the review link appears. containerStyle comes last
    // and can override the spacing.
    return (
        <View nativeID={nativeID} style={[styles.ph5, styles.gap1, isLast ? styles.mb2 : styles.mb1, containerStyle]}>
            {uniqBy(lines, ({html}) => html).map(({name, html}) => (
                <FormHelpMessage key={html} style={styles.mt0}>
                    <View style={[styles.flexRow, styles.flexWrap, {columnGap: 8}]}>
                        <RenderHTML html={html} style={[styles.textLabelError, textStyle]} />
                        {name === CONST.VIOLATIONS.DUPLICATED_TRANSACTION && !!reviewRoute && (
                            <TextLink style={[styles.textLabel, styles.link]} onPress={() => Navigation.navigate(reviewRoute)}>
                                {translate('iou.reviewDuplicates')}
                            </TextLink>
                        )}
                    </View>
                </FormHelpMessage>
            ))}
        </View>
    );
}
