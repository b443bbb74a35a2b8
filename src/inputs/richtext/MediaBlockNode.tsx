/*
 * Shows a stored media file as a block of its own in a Lexical document. The media data lives in
 * node state, from which `decorate` renders a React component. That component gets the node's key,
 * and uses it to read and set the selection of the block.
 */
import { useLexicalNodeSelection } from '@lexical/react/useLexicalNodeSelection';
import { styled } from '@mui/material/styles';
import { $create, $getState, $setState, createState, DecoratorNode, type NodeKey } from 'lexical';
import type { ReactNode } from 'react';
import { DocumentReferenceFormatCode } from '@/fhir';
import { DocumentReferenceViewer, type MediaNode } from '@/ui';

const mediaState = createState('media', {
  // Stored fields win over the defaults: `{ id: 'a' }` becomes an image with id 'a' and an empty
  // filename. Spreading undefined adds nothing, so a node without stored state still gets a
  // complete value.
  parse: (stored): MediaNode => ({ type: 'image', id: '', filename: '', ...(stored as object) }),
});

/** A stored image, video, audio file or PDF as a block between paragraphs. */
export class MediaBlockNode extends DecoratorNode<ReactNode> {
  override $config() {
    return this.config('media', { extends: DecoratorNode, stateConfigs: [mediaState] });
  }

  getMedia(): MediaNode {
    return $getState(this, mediaState);
  }

  override createDOM(): HTMLElement {
    return document.createElement('div');
  }

  override updateDOM(): boolean {
    // False tells Lexical to keep the existing element. The element is only an empty container,
    // and new media data reaches the screen through `decorate`.
    return false;
  }

  override isInline(): boolean {
    return false;
  }

  override decorate(): ReactNode {
    return <MediaBlock media={this.getMedia()} nodeKey={this.getKey()} />;
  }
}

export function $createMediaBlockNode(media: MediaNode): MediaBlockNode {
  return $setState($create(MediaBlockNode), mediaState, media);
}

const Frame = styled('div')(({ theme }) => ({
  maxWidth: '50%',
  marginBottom: theme.spacing(1.5),
  '&.selected': { boxShadow: `0 0 0 3px ${theme.palette.primary.main}` },
  '& video, & audio': { maxWidth: '100%' },
}));

function MediaBlock({ media, nodeKey }: { media: MediaNode; nodeKey: NodeKey }) {
  const [isSelected, setSelected, clearSelection] = useLexicalNodeSelection(nodeKey);
  const format = DocumentReferenceFormatCode[media.type === 'video' ? 'file' : 'thumbnail'];
  // Selects the block on click. Selecting it with the arrow keys is built into the editor.
  const select = () => {
    // `setSelected` adds to an existing node selection, so without this step a second clicked
    // block would be selected together with the first.
    clearSelection();
    setSelected(true);
  };
  return (
    <Frame className={isSelected ? 'selected' : undefined} onClick={select}>
      <DocumentReferenceViewer id={media.id} format={format} altText={media.filename} />
    </Frame>
  );
}
