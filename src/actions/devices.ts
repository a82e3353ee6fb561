import { CONFIG_REQ } from '@/services/http';
import { byBodyStatus, perform, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';

export type Device = { id: Id; name: string; serial: string; note?: string | null; device_status?: Flag };

export const ADD_DEVICE_ACTION = write<Device, Omit<Device, 'id'>>('POST', 'DEVICE_CREATE', {
  done: 'device_added',
});

export const UPDATE_DEVICE_ACTION = write<unknown, Pick<Device, 'name' | 'serial'>>('PUT', 'DEVICE_UPDATE', {
  overlay: false,
  done: 'successfully_updated',
});

/** Unlinks a device from the store; a request header identifies the device. */
export const DELETE_DEVICE_ACTION = (body: { device_status: 0 }, serial: string) =>
  perform({
    name: 'DELETE_DEVICE_ACTION',
    method: 'DELETE',
    endpoint: 'DEVICE_DELETE',
    body,
    request: { ...CONFIG_REQ, headers: { ...CONFIG_REQ.headers, device: serial } },
    judge: byBodyStatus,
    overlay: true,
    done: 'delete_success',
  });
