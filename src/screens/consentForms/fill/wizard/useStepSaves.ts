import { useState } from 'react';
import type { FacialMap } from '../../facialMap/useFacialMap';
import type { ConsentForm } from '../consentValues';
import { useConsentSave } from '../useConsentSave';
import type { Step } from './steps';

/** Saves the whole form as a step is left, then uploads that step's pictures. */
export function useStepSaves(form: ConsentForm, map: FacialMap, isNew: boolean) {
  const { saveConsentForm, uploadImages } = useConsentSave(form, map);
  /** The steps that were left, but whose pictures have not reached the server. */
  const [owed] = useState(() => new Set<Step>());
  const savingOf = ({ formstep }: Step) => ({ kind: 'steps', isNew, formstep }) as const;

  function upload([step, ...rest]: Step[], onDone?: () => void) {
    if (!step) return onDone?.();
    uploadImages(savingOf(step), (stored) => {
      owed.delete(step);
      form.set(step.afterUpload!(stored));
      upload(rest, onDone);
    });
  }

  return {
    saveStep(step: Step) {
      if (step.afterUpload) owed.add(step);
      saveConsentForm(savingOf(step), () => upload(step.afterUpload ? [step] : []));
    },
    /** A form is only complete with the pictures of earlier steps whose upload failed. */
    finish(last: Step, onDone: () => void) {
      owed.delete(last);
      saveConsentForm(savingOf(last), () => upload([...owed, last], onDone));
    },
  };
}
