// No-ops: the browser is for development and receives no push notifications.
export type PushData = Record<string, unknown>;
export const createChannel = async (_id: string, _name: string): Promise<unknown> => undefined;
export const isAllowed = async () => false;
export const requestPermission = async () => false;
export const readToken = async () => '';
export const dropToken = async () => undefined;
export const foreGroundNotificationListener = () => undefined;
export const backgroundNotificationListener = () => undefined;
export const getInitialNotification = (_onTap: (data?: PushData) => void) => undefined;
export const getNotificationOpened = (_onTap: (data?: PushData) => void) => undefined;
