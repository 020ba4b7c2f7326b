/** The web page sends no notifications, so it asks for nothing. */
export async function askForNotifications() {}
