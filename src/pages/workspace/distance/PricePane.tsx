import {AmountPane} from '@src/components/workspaces/AmountPane';
import type {FieldPaneProps} from '@src/components/workspaces/FieldPane';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {validateRateValue} from '@src/libs/workspaces/DistanceRateUtils';
import {getUnitRateValue} from '@src/libs/workspaces/PolicyUtils';

interface PricePaneProps extends Omit<FieldPaneProps, 'onSave'> {
    label?: string;
    /** In hundredths, with fractions of them. */
    price?: number;
    currency?: string;
    onSave: (price: number) => void;
}

const {MAX_TAX_RATE_DECIMAL_PLACES: DECIMALS} = CONST;

/** The field hands its number over with a point, in every language. */
const asItIs = (digit: string) => digit;

/** A pane for the price of one unit of distance, which is finer than money is. */
export function PricePane({price, onSave, ...pane}: PricePaneProps) {
    const {translate} = useLocalize();
    const value = price ? getUnitRateValue(asItIs, {rate: price}, true) : '';
    return (
        <AmountPane
            getError={(rate) => validateRateValue({rate}, asItIs, translate).rate}
            {...pane}
            value={value}
            decimals={DECIMALS}
            onSave={(text) =>
                Number(text) !== Number(value) &&
                onSave(Number((Number(text) * CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET).toFixed(DECIMALS)))
            }
        />
    );
}
