/** Only a browser shows the app more than once. */
export const restartOnChange = (_storedName: string) => {};
export const onChangeInOtherTab = (_storedNames: readonly string[], _handler: () => void) => {};
