/** The service cuts statements by the month in UTC, and writes it "202603". */
export const toPeriod = (day: Date) => day.toISOString().slice(0, 7).replace('-', '');

export const getCurrentPeriod = () => toPeriod(new Date());

export const isPeriod = (text: string) => /^20\d\d(0[1-9]|1[0-2])$/.test(text) && text <= getCurrentPeriod();

export const getFirstDay = (period: string, monthsLater = 0) =>
    new Date(Date.UTC(Number(period.slice(0, 4)), Number(period.slice(4)) - 1 + monthsLater));
