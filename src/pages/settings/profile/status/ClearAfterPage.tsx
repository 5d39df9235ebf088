/*
 * Lets the user choose when the status ends, and writes the choice to the status draft. Two drafts
 * are at work: the status draft holds what was chosen, while a separate key holds a custom moment
 * that is still being changed. A fixed period goes into the status draft at once and closes the
 * page. The custom one first opens rows for day and time, whose pages work on the separate key,
 * and reaches the status draft only through the save button, if the moment is still ahead.
 */
import {useEffect, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {MenuItem} from '@src/components/lists/MenuItem';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {ScrollView} from '@src/components/controls/ScrollView';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {saveDraftClearAfterDate, updateStatusDraft} from '@src/libs/actions/people/UserAccountActions';
import {DateUtils} from '@src/libs/formats/DateUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {SettingsPane} from '../../SettingsPane';
import {isAhead, useSavedClearAfter} from './useSavedClearAfter';

const {CUSTOM} = CONST.CUSTOM_STATUS_TYPES;
/**
 * The order of the constant is the order of the rows. It is also the order in which periods are
 * tried against a known moment, where the first match wins.
 */
const TYPES = Object.values(CONST.CUSTOM_STATUS_TYPES);

/** When the status goes away by itself: after one of a few steps, or at a day and time of the user's own. */
export default function ClearAfterPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const savedClearAfter = useSavedClearAfter();
    const [changedMoment] = useLodex(LODEXKEYS.STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE);
    // Holds the refused moment itself and not a flag. The error is shown only while the current
    // moment equals it: if 10:00 was refused and the user changes it to 11:00, the message goes
    // without any reset.
    const [refusedMoment, setRefusedMoment] = useState<string>();
    const [draft] = useLodex(LODEXKEYS.CUSTOM_STATUS_DRAFT);
    // A choice in the draft comes before the saved one, so returning to this page shows what was
    // last picked.
    const clearAfter = draft?.clearAfter ?? savedClearAfter;
    // A saved status knows only its moment: the end of today is still that, but half an hour has begun to pass
    const chosenType = draft?.clearAfterType ?? TYPES.find((type) => DateUtils.getDateFromStatusType(type) === clearAfter) ?? CUSTOM;
    // A moment that was chosen before is there to be changed
    const ownMoment = changedMoment || (chosenType === CUSTOM ? clearAfter : '');
    // A moment being changed outweighs the chosen period. If the draft says a fixed period and the
    // user presses the custom row, `chosenType` stays as it was, but the custom row is marked and
    // the rows for day and time appear.
    const isCustom = !!ownMoment;
    const goBack = () => Navigation.goBack(ROUTES.SETTINGS_STATUS);
    const change = (route: string) => {
        // The moment may so far come only from the status draft or the saved status. It has to be
        // in the separate key before the next page opens, since the date page reads it there and
        // would otherwise take its time of day from an hour from now.
        saveDraftClearAfterDate(ownMoment);
        Navigation.navigate(route);
    };
    // Runs when the page is left, whether by saving, by a fixed period or by going back. A moment
    // that was changed but not saved would otherwise still win over the draft on the next visit.
    useEffect(() => () => saveDraftClearAfterDate(''), []);

    return (
        <SettingsPane
            testID="ClearAfterPage"
            title={translate('statusPage.clearAfter')}
            explanation={translate('statusPage.whenClearStatus')}
            onBackButtonPress={goBack}
        >
            <ScrollView style={styles.flex1}>
                {TYPES.map((type) => (
                    <MenuItem
                        key={type}
                        title={translate(`statusPage.timePeriods.${type}`)}
                        isSelected={type === (isCustom ? CUSTOM : chosenType)}
                        onPress={() => {
                            if (type === CUSTOM) {
                                // Pressing the custom row again keeps the moment that is there.
                                // Only without one does it begin an hour from now. The page stays
                                // open, as day and time can still be set.
                                saveDraftClearAfterDate(ownMoment || DateUtils.getOneHourFromNow());
                                return;
                            }
                            // The moment is worked out at the press and stored along with its
                            // type. The type is needed later, because a period counted from now
                            // gives another moment each time and could no longer be recognised by
                            // it.
                            updateStatusDraft({clearAfter: DateUtils.getDateFromStatusType(type), clearAfterType: type});
                            goBack();
                        }}
                    />
                ))}
                {isCustom && (
                    <>
                        <MenuItemWithTopDescription
                            description={translate('statusPage.date')}
                            title={consult(() =>
                                DateUtils.formatWithUTCTimeZone(DateUtils.extractDate(ownMoment), CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT),
                            )}
                            shouldShowRightIcon
                            onPress={() => change(ROUTES.SETTINGS_STATUS_CLEAR_AFTER_DATE)}
                        />
                        <MenuItemWithTopDescription
                            description={translate('statusPage.time')}
                            title={consult(() => DateUtils.formatToLocalTime(new Date(ownMoment.replace(' ', 'T'))))}
                            shouldShowRightIcon
                            errorText={refusedMoment === ownMoment ? translate('statusPage.timeShouldBeAhead') : ''}
                            onPress={() => change(ROUTES.SETTINGS_STATUS_CLEAR_AFTER_TIME)}
                        />
                    </>
                )}
            </ScrollView>
            {isCustom && (
                <FixedFooter>
                    <Button
                        large
                        success
                        text={translate('statusPage.save')}
                        onPress={() => {
                            // Checked at the press, because a moment that was ahead when it was
                            // picked may have passed while the page stood open.
                            if (isAhead(ownMoment)) {
                                updateStatusDraft({clearAfter: ownMoment, clearAfterType: CUSTOM});
                                goBack();
                            } else {
                                setRefusedMoment(ownMoment);
                            }
                        }}
                    />
                </FixedFooter>
            )}
        </SettingsPane>
    );
}
