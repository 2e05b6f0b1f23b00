import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { useRestartHold } from '@/services/updates/useRestartHold';
import { UnsavedChangesModal } from './UnsavedChangesModal';
import { type Guard, type GuardedForm, UnsavedChangesContext } from './useFormUnsavedChanges';

const saveForm = async ({ validate, save }: GuardedForm) => {
  if (!(await validate())) return false;
  await save();
  return true;
};

/** Keeps people from losing what they typed when they leave a screen. Asks for one changed form after the other. */
export const UnsavedChangesGuard = ({ children }: { children: ReactNode }) => {
  const navigation = useNavigation();
  const [forms] = useState(() => new Map<string, () => GuardedForm>());
  const [changed, setChanged] = useState<readonly string[]>([]);
  const [asked, setAsked] = useState<string>();
  const [isSaving, setIsSaving] = useState(false);
  const settled = useRef<string[]>([]);
  const isLeaving = useRef(false);
  const [guard] = useState<Guard>(() => ({
    add: (id, getForm) => {
      forms.set(id, getForm);
      return () => forms.delete(id);
    },
    setIsChanged: (id, isChanged) =>
      setChanged((ids) => {
        if (ids.includes(id) === isChanged) return ids;
        return isChanged ? [...ids, id] : ids.filter((other) => other !== id);
      }),
  }));

  const isModalOpen = asked !== undefined && changed.includes(asked);
  if (asked !== undefined && !isModalOpen && !isSaving) setAsked(undefined);

  const askNext = () => {
    const next = [...forms].find(([id, getForm]) => getForm().isChanged && !settled.current.includes(id));
    setAsked(next?.[0]);
    if (next || !navigation.isFocused()) return;
    isLeaving.current = true;
    navigation.goBack();
    isLeaving.current = false;
  };
  const handleLeave = (id: string) => {
    settled.current.push(id);
    askNext();
  };

  const hasChanges = changed.length > 0;
  useRestartHold(hasChanges);
  usePreventRemove(hasChanges, ({ data: { action } }) => {
    // A reset takes all screens away, since somebody has been signed out.
    if (isLeaving.current || action.type === 'RESET') {
      navigation.dispatch(action);
      return;
    }
    settled.current = [];
    askNext();
  });

  // Whoever closes the dialog while a long save runs wants to stay.
  const isStaying = useRef(false);
  const stay = () => {
    isStaying.current = true;
    setAsked(undefined);
  };

  const handleSave = async (id: string) => {
    const form = forms.get(id)?.();
    if (!form) return;
    isStaying.current = false;
    setIsSaving(true);
    // A failed save has told its reason by itself.
    const isSaved = await saveForm(form).catch(() => false);
    setIsSaving(false);
    if (isSaved && !isStaying.current) handleLeave(id);
    else setAsked(undefined);
  };

  return (
    <UnsavedChangesContext value={guard}>
      {children}
      <UnsavedChangesModal
        visible={isModalOpen}
        isSaving={isSaving}
        onSave={() => asked !== undefined && handleSave(asked)}
        onLeave={() => asked !== undefined && handleLeave(asked)}
        onCancel={stay}
      />
    </UnsavedChangesContext>
  );
};
