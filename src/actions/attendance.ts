/*
 * Defines the requests behind attendance: staff, shifts, presences, devices, the settings and the
 * map lookups. Almost nothing runs here except the shared factories, which turn a method, an
 * endpoint key and a few options into a callable action. The types split what is read from what is
 * sent, so a record can carry formatted or descriptive fields that its body leaves out. The place
 * and address lookups are the exception in form: a private request does the work and an exported
 * wrapper lets each call choose the overlay.
 */
import { read, readList, readOne, removeByPost, write, type Prepared } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import { saveDocument } from './files';

/** A shift that ends before it starts ends on the next day. */
export type ShiftRecord = { id: Id; name: string; start_time?: string | null; end_time?: string | null };

/** Either the full shift record or only a reference to it. */
export type PlannedShift = { id?: Id; shift_id?: Id; name: string };

/**
 * A day may carry its identity as `id` or `day_id` and its label as `name` or `day_name`. All four
 * are optional, so code that reads one has to allow for the other.
 */
export type AdvanceShiftDay = {
  id?: Id;
  day_id?: Id;
  name?: string;
  day_name?: string | null;
  shift?: PlannedShift[] | null;
};

/** Has an `id` only once a photo is stored for that angle. */
type FacePhoto = { id?: Id; angle: string; label: string; url_photo: string | null };

/** A face photo of an employee who is not saved yet. */
export type FacePhotoSlot = {
  /**
   * Null is possible, so a slot in `face_files` doesn't prove that a file exists for that angle.
   */
  file_name: string | null;
  angle: string;
  label: string;
  url: string;
  url_empty: string;
  width?: number;
  height?: number;
};

export type AttendanceEmployeeRecord = {
  id: Id;
  name: string;
  department?: string | null;
  pin?: string | null;
  email?: string | null;
  is_personnel?: Flag;
  photo?: string | null;
  photo_md?: string | null;
  use_advance_shift?: Flag;
  advance_shift?: AdvanceShiftDay[] | null;
  face_photos?: FacePhoto[] | null;
};

/**
 * One body serves both adding and updating. `department` and the two advance shift fields have to
 * be given even when there is nothing to say (null or an empty list), while `pin`, `email` and
 * `password` can be left out.
 */
export type EmployeeBody = {
  name: string;
  department: string | null;
  pin?: string;
  email?: string;
  password?: string;
  is_personnel?: 1;
  /** The profile photo's file name. */
  file_name?: string;
  use_advance_shift: Flag;
  /**
   * One entry for each day, with its shift ids in a list. An undefined id keeps its place: as
   * JSON, [4, undefined] becomes [4, null], not [4].
   */
  advance_shift: { day_id?: Id; shift_id: (Id | undefined)[] }[];
  face_files?: FacePhotoSlot[];
};

/**
 * Common to the record that is read and the body that is sent, so a field added here appears in
 * both. The times and the note may be null but not missing.
 */
type PresenceFields = {
  employee_id?: Id;
  date: string;
  shift_id?: Id | null;
  time_coming: string | null;
  time_going: string | null;
  note: string | null;
};

/** One employee's attendance on one day. Fields that begin with `f` are formatted by the service. */
export type PresenceRecord = PresenceFields & {
  id: Id;
  name?: string;
  employee_name?: string | null;
  fdatetime?: string;
  shift_name?: string | null;
  fshift_datetime?: string;
  /** Minutes. */
  time_late?: number;
  time_earlier?: number;
  overtime?: number;
  ftime_late?: string;
  ftime_earlier?: string;
  fovertime?: string;
  fduration?: string;
  /** The app that recorded it: "A" attendance, "E" personnel, "P" POS. */
  source?: 'A' | 'E' | 'P' | (string & {}) | null;
};

export type AttendanceDeviceRecord = {
  id: Id;
  name: string;
  serial: string;
  note?: string | null;
  device_status?: Flag;
  device_status_label?: string | null;
  attendance_log?: { fdate?: string }[];
};

/**
 * The position and the distance may be numbers or text, so convert them before calculating: "5" +
 * 1 gives "51", not 6.
 */
export type AttendanceSettingRecord = {
  location_lat?: number | string | null;
  location_lon?: number | string | null;
  address?: string | null;
  attendance_maximimum_distance?: number | string | null;
  attendance_maximimum_distance_active?: Flag | null;
  status_desc?: string | null;
};

/**
 * `status_desc` can be read but not sent back, so it has to be taken out of a loaded record before
 * that is saved.
 */
type SettingBody = Omit<AttendanceSettingRecord, 'status_desc'> & { id?: Id };

/**
 * The list, the single record, adding, updating and deleting use the same endpoint key, so a
 * change to that entry reaches all five staff actions.
 */
export const GET_ATTENDANCE_STAFFS_ACTION = readList<AttendanceEmployeeRecord>('ATTENDANCE_STAFF');
export const GET_ATTENDANCE_STAFF_ACTION = readOne<AttendanceEmployeeRecord>('ATTENDANCE_STAFF');
export const ADD_ATTENDANCE_STAFF_ACTION = write<AttendanceEmployeeRecord, EmployeeBody>(
  'POST',
  'ATTENDANCE_STAFF',
  { done: 'staff_added' },
);
/**
 * Unlike adding, this turns the `overlay` option off, and its result is typed `unknown`: a caller
 * can't take the updated employee from it without checking the shape first.
 */
export const UPDATE_ATTENDANCE_STAFF_ACTION = write<unknown, EmployeeBody>('PUT', 'ATTENDANCE_STAFF', {
  overlay: false,
  done: 'successfully_updated',
});
export const DELETE_ATTENDANCE_STAFF_ACTION = removeByPost('ATTENDANCE_STAFF');

export const GET_ATTENDANCE_DAYS_ACTION = readList<{ id: Id; name: string }>('ATTENDANCE_DAYS');

export const GET_ATTENDANCE_SHIFT_ACTION = readList<ShiftRecord>('ATTENDANCE_SHIFT');
export const ADD_ATTENDANCE_SHIFT_ACTION = write<ShiftRecord, Omit<ShiftRecord, 'id'>>(
  'POST',
  'ATTENDANCE_SHIFT',
  { done: 'shift_added' },
);
export const UPDATE_ATTENDANCE_SHIFT_ACTION = write<unknown, Omit<ShiftRecord, 'id'>>(
  'PUT',
  'ATTENDANCE_SHIFT',
  { overlay: false, done: 'successfully_updated' },
);
export const DELETE_ATTENDANCE_SHIFT_ACTION = removeByPost('ATTENDANCE_SHIFT');

export const GET_ATTENDANCE_PRESENCES_ACTION = readList<PresenceRecord>('ATTENDANCE_PRESENCE');
export const ADD_ATTENDANCE_PRESENCE_ACTION = write<PresenceRecord, PresenceFields>(
  'POST',
  'ATTENDANCE_PRESENCE',
  { done: 'attandance_added' },
);
/**
 * Leaves `overlay` at its default, unlike the updates of staff and shifts.
 */
export const UPDATE_ATTENDANCE_PRESENCE_ACTION = write<unknown, PresenceFields>(
  'PUT',
  'ATTENDANCE_PRESENCE',
  { done: 'successfully_updated' },
);
export const DELETE_ATTENDANCE_PRESENCE_ACTION = removeByPost('ATTENDANCE_PRESENCE');
export const DOWNLOAD_ATTENDANCE_PRESENCES_ACTION = saveDocument('ATTENDANCE_PRESENCE_EXPORT');

export const GET_ATTENDANCE_DEVICES_ACTION = readList<AttendanceDeviceRecord>('DEVICE');

export const GET_ATTENDANCE_SETTING_ACTION = read<AttendanceSettingRecord>('ATTENDANCE_SETTING');
/**
 * Saves with POST, and the result is typed as the setting record, where the PUT updates above
 * promise nothing about theirs.
 */
export const UPDATE_ATTENDANCE_SETTING_ACTION = write<AttendanceSettingRecord, Prepared<SettingBody>>(
  'POST',
  'ATTENDANCE_SETTING',
  { done: 'successfully_updated' },
);

export type PlaceSuggestion = { description: string; place_id: string };
/**
 * Each level may be missing or null, so reach the coordinates with optional chaining. The
 * longitude is `lng` here but `lon` in the address lookup below.
 */
type FoundPlace = { geometry?: { location?: { lat?: number; lng?: number } | null } | null };
type FoundAddresses = { results?: { formatted_address: string }[] };

/**
 * A POST that only looks something up, hence `storesNothing`. `pick` hands over the whole body, so
 * callers find the suggestions under `predictions`, which may be absent.
 */
const suggestPlaces = write<{ predictions?: PlaceSuggestion[] }, { address?: string }>(
  'POST',
  'MAPS_PLACE_AUTOCOMPLETE',
  { name: 'GET_PLACE_AUTOCOMPLETE_ACTION', storesNothing: true, fail: 'log', pick: (body) => body as object },
);
/**
 * The second argument is skipped with undefined because the options come third.
 */
export const GET_PLACE_AUTOCOMPLETE_ACTION = (body: { address?: string }, overlay = true) =>
  suggestPlaces(body, undefined, { overlay });

export const GET_PLACE_DETAILS_ACTION = readOne<FoundPlace>('MAPS_PLACE_DETAILS', {
  // Unwraps `result`; a null or missing one becomes {}, so a caller can read `geometry` from it
  // without a null check and gets undefined.
  pick: (body) => (body as { result?: FoundPlace | null }).result ?? {},
});

const findAddresses = write<FoundAddresses, { lat?: number; lon?: number }>('POST', 'GEO_LOCATION', {
  name: 'GET_GEO_ATTENDANCE_ACTION',
  storesNothing: true,
  fail: 'log',
  // The cast checks nothing at run time, so `results` still has to be tested before it is used.
  pick: (body) => body as FoundAddresses,
});
/** Reverse geocoding. */
export const GET_GEO_ATTENDANCE_ACTION = (position: { lat?: number; lon?: number } = {}, overlay = true) =>
  findAddresses(position, undefined, { overlay });
