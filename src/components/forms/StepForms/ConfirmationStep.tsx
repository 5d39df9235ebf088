/*
 * Lays out a summary page in two parts: a scrolling list of answers, and below it a fixed area
 * with consent, error and the confirm button. The caller owns all data and decides what happens:
 * pressing a row calls that item's own onPress, and the button calls onNext. Nothing is validated
 * here, so a caller that passes consent has to check it itself in onNext and report a problem
 * through error.
 */
import type {ReactNode} from 'react';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useSafeAreaInsets} from '@src/hooks/layout/useSafeAreaInsets';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Button} from '@src/components/controls/Button';
import {FormHelpMessage} from '../FormHelpMessage';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {OnfidoTerms} from './OnfidoTerms';
import {StepHeading} from './StepHeading';

export interface SummaryItem {
    /** The question. */
    description: string;
    /** The answer. */
    title: string;
    /**
     * Only governs the arrow; onPress is passed to the row either way.
     */
    shouldShowRightIcon?: boolean;
    /** Opens the step that asks for it again. */
    onPress: () => void;
}

interface ConfirmationStepProps {
    pageTitle: string;
    /** Stands between the title and the answers. */
    intro?: string;
    /**
     * Shown in the order given. The position is part of a row's key, so two items may share a
     * description, but moving an item gives its row a new key and mounts it again.
     */
    summaryItems: readonly SummaryItem[];
    /** Names the terms of the identity check. */
    showOnfidoLinks?: boolean;
    /**
     * Used only together with showOnfidoLinks, as the words before the links.
     */
    onfidoLinksTitle?: string;
    isLoading?: boolean;
    /**
     * Appears between the consent and the button, outside the scrolling part, so it is in view
     * however far the answers are scrolled.
     */
    error?: string;
    onNext: () => void;
    shouldApplySafeAreaPaddingBottom?: boolean;
    /** Stands below the answers. */
    children?: ReactNode;
    /** What has to be ticked. It stays in sight with the button, however many answers there are. */
    consent?: ReactNode;
}

/** All answers of a flow, each leading back to its step. */
export function ConfirmationStep({
    pageTitle,
    intro,
    summaryItems,
    showOnfidoLinks = false,
    onfidoLinksTitle,
    isLoading = false,
    error = '',
    onNext,
    shouldApplySafeAreaPaddingBottom = true,
    children,
    consent,
}: ConfirmationStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The button is disabled while there is no connection, but the rows stay usable, so answers
    // can still be looked through and reopened offline.
    const {isOffline} = useNetwork();
    const {bottom} = useSafeAreaInsets();
    // Adds the inset to the usual spacing: with an inset of 34 and a pb5 of 20 the padding is 54.
    // Number keeps this an addition, since a text '20' would be joined on to give '3420'. With the
    // flag off the value is false, which drops the usual bottom spacing as well as the inset, so
    // the surroundings must provide both.
    const padding = shouldApplySafeAreaPaddingBottom && {paddingBottom: bottom + Number(styles.pb5.paddingBottom)};
    return (
        <>
            <ScrollView style={styles.flex1}>
                <View style={styles.ph5}>
                    <StepHeading>{pageTitle}</StepHeading>
                    {!!intro && <Text style={[styles.textSupporting, styles.mb3]}>{intro}</Text>}
                </View>
                {summaryItems.map(({description, title, shouldShowRightIcon, onPress}, place) => (
                    <MenuItemWithTopDescription
                        key={`${place}_${description}`}
                        description={description}
                        title={title}
                        shouldShowRightIcon={shouldShowRightIcon}
                        onPress={onPress}
                    />
                ))}
                {children}
                {showOnfidoLinks && (
                    <View style={[styles.ph5, styles.mt3]}>
                        <OnfidoTerms intro={onfidoLinksTitle} />
                    </View>
                )}
            </ScrollView>
            <View style={[styles.flexShrink0, styles.ph5, styles.pt3, padding]}>
                {!!consent && <View style={styles.mb3}>{consent}</View>}
                {!!error && <FormHelpMessage isAnswer message={error} style={styles.mb3} />}
                <Button
                    success
                    large
                    isDecisive
                    pressOnEnter
                    text={translate('common.confirm')}
                    isLoading={isLoading}
                    isDisabled={isOffline}
                    onPress={onNext}
                />
            </View>
        </>
    );
}
