export { Accordion } from './buttons/Accordion';
export { BackButton } from './buttons/BackButton';
export { BsStyleButton } from './buttons/BsStyleButton';
export { Button } from './buttons/Button';
export { ButtonGroup } from './buttons/ButtonGroup';
export { baseButtonStyles } from './buttons/baseButtonStyles';
export { ExternalLink, PlainExternalLink } from './buttons/ExternalLink';
export { FormButtonBar } from './buttons/FormButtonBar';
export { IconButton } from './buttons/IconButton';
export { KitLink } from './buttons/KitLink';
export { LinkableButton } from './buttons/LinkableButton';
export { LinkButton } from './buttons/LinkButton';
export { InfoMailLink, SupportMailLink } from './buttons/mailLinks';
export { PlanActionExitButton } from './buttons/PlanActionExitButton';
export { RoundBackButton } from './buttons/RoundBackButton';
export { TextLink } from './buttons/TextLink';
export { textLinkLook } from './buttons/textLinkLook';
export { UnderlinedLinkButton } from './buttons/UnderlinedLinkButton';
export { DateTimeText } from './cards/DateTimeText';
export { ListCard } from './cards/ListCard';
export {
  AutoRotatingCarousel,
  AutoRotatingCarousel as SwipeCarousel,
} from './carousel/AutoRotatingCarousel';
export { CarouselSlide } from './carousel/CarouselSlide';
export { Dialog } from './dialogs/Dialog';
export { DialogActions } from './dialogs/DialogActions';
export {
  DialogContent,
  DialogContentNoPadding,
  DialogContentStart,
} from './dialogs/DialogContent';
export { DialogTitle } from './dialogs/DialogTitle';
export { Tooltip } from './dialogs/Tooltip';
export { EmailSuggestionField } from './fields/email/EmailSuggestionField';
export { FormFieldType } from './fields/formFieldType';
export { HelpTooltip } from './fields/HelpTooltip';
export { inputLook } from './fields/inputLook';
export { LabelledField } from './fields/LabelledField';
export { NativeSelect } from './fields/NativeSelect';
export { PhoneField } from './fields/phone/PhoneField';
export { PhoneNumberInput } from './fields/phone/PhoneNumberInput';
export { phoneFieldMessages } from './fields/phone/phoneFieldMessages';
export { PhoneType } from './fields/phone/phoneType';
export { RadioButton } from './fields/RadioButton';
export { RadioButtonFieldset, RadioGroupLegend } from './fields/RadioButtonFieldset';
export { RadioButtonGroup } from './fields/RadioButtonGroup';
export { RadioGroup } from './fields/RadioGroup';
export { SearchSelect } from './fields/searchSelect/SearchSelect';
export { Slider } from './fields/slider/Slider';
export { TextField } from './fields/TextField';
export type { Glyph } from './icons/glyph';
export * as glyphs from './icons/glyphs';
export { Icon } from './icons/Icon';
export { IconSvg } from './icons/IconSvg';
export { InheritColourIcon } from './icons/InheritColourIcon';
export { iconElement } from './icons/iconElement';
export { Card } from './layout/Card';
export { CenteringBox } from './layout/CenteringBox';
export { Container } from './layout/Container';
export { Divider } from './layout/Divider';
export { HeaderBar } from './layout/HeaderBar';
export { HighlightBox } from './layout/HighlightBox';
export { belowHeader, headerBarHeight } from './layout/headerBarHeight';
export { IconBadge } from './layout/IconBadge';
export { ListItem } from './layout/ListItem';
export { PageBanner } from './layout/PageBanner';
export { Panel } from './layout/Panel';
export { pressable } from './layout/pressable';
export { boxRadius } from './layout/raisedBox';
export { SafeAreaSpacer } from './layout/SafeAreaSpacer';
export { Spinner } from './layout/Spinner';
export { shareHeight } from './layout/shareHeight';
export { statusHeight } from './layout/statusHeight';
export { Table } from './layout/Table';
export { TopBar } from './layout/TopBar';
export { ContentParser } from './markdown/ContentParser';
export { getCompositionId } from './markdown/getCompositionId';
export { MarkdownContent } from './markdown/MarkdownContent';
export { MarkdownRenderer } from './markdown/MarkdownRenderer';
export { preloadMarkdownParser } from './markdown/MarkdownText';
export {
  type MarkdownRules,
  type MediaNode,
  markdownMediaRules,
} from './markdown/markdownMediaRules';
export { removeMarkdown } from './markdown/removeMarkdown';
export { safeImageSource } from './markdown/safeImageSource';
export { DocumentReferenceViewer } from './media/DocumentReferenceViewer';
export { FilePreviewFailed } from './media/FilePreviewFailed';
export { appCommonMessages } from './messages/appCommonMessages';
export {
  noneRegionOption,
  provinceOptions,
  provinceOptionsWithNone,
  type RegionOption,
  usStateOptions,
} from './messages/regionOptions';
export { usStateMessages } from './messages/usStateMessages';
export { NavBar } from './navigation/NavBar';
export { TabProvider } from './navigation/TabProvider';
export { ActionListItem, actionIconColours } from './platform/ActionListItem';
export { ActionMenu } from './platform/ActionMenu';
export { ColouredIconButton } from './platform/ColouredIconButton';
export { DismissibleAlert } from './platform/DismissibleAlert';
export { kitAlertPieces } from './platform/kitAlertPieces';
export { kitAvatarPieces } from './platform/kitAvatarPieces';
export { kitLinkStyles } from './platform/kitLinkStyles';
export { kitListRowPieces, listItemStyles } from './platform/kitListRowPieces';
export { type PagedColumn, PagedTable } from './platform/PagedTable';
export { StatusChip } from './platform/StatusChip';
export { tableMessages } from './platform/tableMessages';
export { testTypeCellMessages } from './platform/testTypeCellMessages';
export { LiveText } from './status/LiveText';
export { LoadingStatus } from './status/LoadingStatus';
export { type LoaderProps, LoadingStatusProvider } from './status/LoadingStatusProvider';
export { LocalManagedSection } from './status/LocalManagedSection';
export { ManagedSection } from './status/ManagedSection';
export type { SectionError } from './status/sectionError';
export { Alert } from './text/Alert';
export { formatIfMessage } from './text/formatIfMessage';
export { formatMessageOrString } from './text/formatMessageOrString';
export { getDisplayName } from './text/getDisplayName';
export { Heading1, Heading2, Heading3 } from './text/Headings';
export { KitText } from './text/KitText';
export { Label } from './text/Label';
export { MessageOrText } from './text/MessageOrText';
export { MessageTypography } from './text/MessageTypography';
export { isIntlMessage, type Message, type TextOrMessage } from './text/message';
export { PageTitle } from './text/PageTitle';
export { BodyText, CaptionText, SmallText } from './text/Paragraphs';
export { SectionTitle } from './text/SectionTitle';
export { usePrevious } from './text/usePrevious';
export { carnWellTheme } from './theme/carnWellTheme';
export { createKitTheme } from './theme/createKitTheme';
export { editionTheme } from './theme/editionTheme';
export { solvaneTheme, velmoraTheme } from './theme/editionThemes';
export { focusRing } from './theme/focusRing';
export {
  chosenInForcedColours,
  edgeInForcedColours,
  groundInForcedColours,
  inForcedColours,
  markInForcedColours,
} from './theme/forcedColours';
export { KitThemeProvider } from './theme/KitThemeProvider';
export { largeTextOnPhone } from './theme/largeTextOnPhone';
export { media } from './theme/media';
export { platformTheme } from './theme/platformTheme';
export { solvanePalette } from './theme/solvanePalette';
export { transition } from './theme/transition';
export { variables } from './theme/variables';
export { zIndex } from './theme/zIndex';
