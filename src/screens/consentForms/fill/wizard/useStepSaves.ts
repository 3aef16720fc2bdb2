import { useState } from 'react';
import type { FacialMap } from '../../facialMap/useFacialMap';
import type { Consent } from '../useConsentForm';
import { useConsentSave } from '../useConsentSave';
import type { Step } from './steps';

/** Saves the whole form as a step is left, then uploads that step's pictures. */
export function useStepSaves({ form, saveCurrent }: Consent, map: FacialMap, isNew: boolean) {
  const { saveConsentForm, uploadImages } = useConsentSave(form);
  /** The steps that were left, but whose pictures have not reached the server. */
  const [owed] = useState(() => new Set<Step>());
  const savingOf = ({ formstep }: Step) => ({ kind: 'steps', isNew, formstep }) as const;

  function upload([step, ...rest]: Step[], onDone?: () => void) {
    if (!step) return onDone?.();
    const { afterUpload } = step;
    if (!afterUpload) return upload(rest, onDone);
    uploadImages(savingOf(step), (stored) => {
      owed.delete(step);
      form.set(afterUpload(stored));
      upload(rest, onDone);
    });
  }

  return {
    saveStep(step: Step) {
      if (step.afterUpload) owed.add(step);
      saveCurrent(() => {
        // A stored map that has not arrived cannot have changed, and must not go out as an empty one.
        const lacksMap = step.key === 'final' && form.read().awaitedMap;
        if (lacksMap) owed.delete(step);
        saveConsentForm(savingOf(step), () => lacksMap || upload([step]));
      });
    },
    /** Also sends the pictures of other steps whose upload failed, so that the record is complete. */
    saveAll(step: Step, onDone: () => void) {
      const steps = [...[...owed].filter((other) => other !== step), step];
      const save = () => saveConsentForm(savingOf(step), () => upload(steps, onDone));
      saveCurrent(() => (steps.some(({ key }) => key === 'final') ? map.withStoredMap(save) : save()));
    },
  };
}
