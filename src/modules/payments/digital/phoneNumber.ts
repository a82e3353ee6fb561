/** A phone field that was edited and cleared still holds its dial code, of up to three digits. */
export const hasPhoneNumber = (phone: string) => !/^(\+\d{0,3})?$/.test(phone);
