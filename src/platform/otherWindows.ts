/** On a phone the app has only one window. */
export const onStoredElsewhere = (_onChange: (key: string, value: string | null) => void) => () => {};
export const startAnew = (): void => {};
