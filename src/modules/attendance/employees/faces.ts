import { useState } from 'react';
import {
  config,
  sendPhoto,
  type AttendanceEmployeeRecord,
  type FacePhotoSlot,
  type StoredMedia,
} from '@/actions/ServiceFacade';
import { language } from '@/languages';
import type { PickedPhoto } from '@/platform/media';
import type { Id } from '@/state/records';

type StoredFace = { id: Id; url_file: string };

const slots = (): FacePhotoSlot[] => {
  const { faceForward, faceRight, faceLeft, faceUp, faceDown } = language;
  const labels = { front: faceForward, right: faceRight, left: faceLeft, above: faceUp, below: faceDown };
  return Object.entries(labels).map(([angle, label]) => ({
    file_name: '',
    angle,
    label,
    url: '',
    url_empty: `${config.BASE_URL}/img/staff_face/${angle}.png`,
  }));
};

/** Upload results by angle; uploads run in parallel. */
function useSent<Stored>() {
  const [sent, setSent] = useState<Record<string, Stored>>({});
  const keep = (angle: string, stored: Stored) => setSent((before) => ({ ...before, [angle]: stored }));
  return [sent, keep] as const;
}

/** A new employee's face photos are saved with the form. */
export function useNewFaces() {
  const [sent, keep] = useSent<StoredMedia>();
  const faces = slots().map((slot) => ({ ...slot, ...sent[slot.angle] }));
  return {
    files: faces.filter(({ file_name }) => file_name !== ''),
    faces: faces.map(({ angle, label, url, url_empty }) => ({
      angle,
      label,
      url: url || url_empty,
      isEmpty: !url,
    })),
    async onPick(angle: string, photo: PickedPhoto) {
      const stored = await sendPhoto<StoredMedia>('ATTENDANCE_UPLOAD_MEDIA_FACE_ONLY', photo);
      const { file_name, url, width, height } = stored ?? {};
      if (file_name) keep(angle, { file_name, url, width, height });
    },
  };
}

/** An existing employee's face photos are saved immediately, even if the form is then discarded. */
export function useStoredFaces({ id, face_photos }: AttendanceEmployeeRecord) {
  const [sent, keep] = useSent<StoredFace>();
  return {
    faces: (face_photos ?? []).map(({ angle, label, url_photo }) => {
      const url = sent[angle]?.url_file;
      return {
        angle,
        label,
        url: url ?? url_photo ?? '',
        isEmpty: !url && (!url_photo || url_photo.includes('.png')),
      };
    }),
    async onPick(angle: string, photo: PickedPhoto) {
      const stored = await sendPhoto<StoredFace>('ATTENDANCE_UPLOAD_MEDIA_FACE', photo, {
        employee_id: id,
        angle,
      });
      if (stored) keep(angle, stored);
    },
  };
}
