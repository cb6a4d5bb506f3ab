/** How the back end files a request to send a card. */
export const NOTIFICATION = { code: 'notification', display: 'Notification' };
