/*
 * Offers a button that opens a hidden file input and also accepts dropped files. Both ways end in
 * `take`, which sorts the files into one of the `Drop` outcomes and passes it to `onDrop`. Nothing
 * is stored here except whether an acceptable drag is over the button, so the caller decides what
 * each outcome means.
 */
import { styled } from '@mui/material/styles';
import { type DragEvent, useRef, useState } from 'react';
import { BsStyleButton, glyphs, InheritColourIcon, MessageOrText, type TextOrMessage } from '@/ui';
import { expandAcceptTypes, isAccepted } from './acceptTypes';

const ZoneButton = styled(BsStyleButton)(({ theme }) => ({
  gap: theme.spacing(1),
  minHeight: 44,
  '&.dragged-over': { outline: `2px dashed ${theme.palette.primary.main}`, outlineOffset: 2 },
}));

/** The outcome of dropping or choosing files. */
export type Drop = { kind: 'several' } | { kind: 'rejected' } | { kind: 'accepted'; file: File };

type Props = {
  label: TextOrMessage;
  accept?: string;
  /**
   * A file of exactly this size is still accepted.
   */
  maxBytes?: number;
  disabled?: boolean;
  qaId?: string;
  /** Called before the file chooser opens. */
  onOpen?: () => void;
  onDrop: (drop: Drop) => void;
};

/** A button that takes one file, chosen or dropped on it. */
export function DropZone(props: Props) {
  const { label, maxBytes = Infinity, disabled, qaId, onOpen, onDrop } = props;
  // The file chooser and `take` use the same list. The check in `take` is needed because a drop
  // bypasses the chooser's filter.
  const accept = expandAcceptTypes(props.accept);
  const input = useRef<HTMLInputElement>(null);
  const [isDraggedOver, setIsDraggedOver] = useState(false);

  const take = ([file, ...others]: readonly File[]) => {
    // An empty list, as from a drop of text, is ignored without calling `onDrop`.
    if (!file || disabled) return;
    // The number is tested first, so two files of a wrong type count as `several`, not as
    // `rejected`.
    if (others.length > 0) onDrop({ kind: 'several' });
    else if (!isAccepted(file, accept) || file.size > maxBytes) onDrop({ kind: 'rejected' });
    else onDrop({ kind: 'accepted', file });
  };
  const handleDragOver = (event: DragEvent) => {
    // Without this the browser would not allow a drop on the button.
    event.preventDefault();
    // During a drag the browser reveals the types of the items but not the files, so the size is
    // first checked on the drop.
    setIsDraggedOver([...event.dataTransfer.items].every((item) => isAccepted(item, accept)));
  };
  const handleDrop = (event: DragEvent) => {
    // By default the browser leaves the page and opens the dropped file.
    event.preventDefault();
    // A drop is not followed by a dragleave event, so the outline has to be cleared here.
    setIsDraggedOver(false);
    take([...event.dataTransfer.files]);
  };

  return (
    <>
      <ZoneButton
        className={isDraggedOver ? 'dragged-over' : undefined}
        data-qa-id={qaId}
        disabled={disabled}
        onClick={() => {
          onOpen?.();
          input.current?.click();
        }}
        onDragOver={handleDragOver}
        onDragLeave={() => setIsDraggedOver(false)}
        onDrop={handleDrop}
      >
        <InheritColourIcon icon={glyphs.upload} />
        <MessageOrText>{label}</MessageOrText>
      </ZoneButton>
      <input
        ref={input}
        type="file"
        hidden
        accept={accept}
        disabled={disabled}
        onChange={({ target }) => {
          // The files must be read before the reset below, which empties the input's list.
          take([...(target.files ?? [])]);
          // Without this, choosing the same file again would fire no change event.
          target.value = '';
        }}
      />
    </>
  );
}
