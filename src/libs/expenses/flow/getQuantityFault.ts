/** What is wrong with the typed quantity of a per diem's line. It is read as far as it is a whole number. */
export function getQuantityFault(text: string) {
    if (!text) {
        return 'common.error.fieldRequired';
    }
    const quantity = Number.parseInt(text, 10);
    if (Number.isNaN(quantity)) {
        return 'iou.error.invalidQuantity';
    }
    return quantity > 0 ? undefined : 'iou.error.quantityGreaterThanZero';
}
