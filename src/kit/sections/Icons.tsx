/*
 * Lists the glyphs and the select pictures with their names. Both grids are built from the
 * collections themselves, so a new entry appears without a change here.
 */
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import { CaptionText, glyphs, Heading2, Heading3, Icon, InheritColourIcon } from '@/ui';

/**
 * Columns are at least 96 pixels wide and share the remaining space. `anywhere` lets long names
 * break instead of widening a column.
 */
const grid = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(96px, 1fr))',
  gap: 1,
  textAlign: 'center',
  overflowWrap: 'anywhere',
};

export default function Icons() {
  return (
    <Stack component="section" spacing={2} useFlexGap>
      <Heading2 text="Icons" />
      <Box sx={grid}>
        {Object.entries(glyphs).map(([name, glyph]) => (
          <div key={name}>
            <InheritColourIcon icon={glyph} size="2x" />
            <CaptionText text={name} />
          </div>
        ))}
      </Box>
      <Heading3 text="Pictures of the options in a select" />
      <Box sx={grid}>
        {Icon.availableIconKeys().map((key) => (
          <div key={key}>
            <img src={Icon.getIcon(key)} alt="" width={32} height={32} />
            <CaptionText text={key} />
          </div>
        ))}
      </Box>
    </Stack>
  );
}
