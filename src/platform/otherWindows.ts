/** A phone shows the app once. */
export const onStoredElsewhere = (_hear: (key: string, value: string | null) => void) => () => {};
export const startAnew = (): void => {};
