import { useState } from 'react';
import { LanguageSelectorIcon } from '#/components/icons/LanguageSelectorIcon';
import { OptionsPicker } from '#/components/Options';
import { PageEntry } from '#/components/PageEntry';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { type FormatMessage, Language, useCurrentLanguage, useFormatMessage } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { LanguageName, useSwitchLanguage } from '#/features/language';

const getLanguages = (formatMessage: FormatMessage): OptionItem[] => [
  { key: Language.EN, text: formatMessage('english') },
  { key: Language.AR, text: formatMessage('arabic') },
];

export function LanguageSwitcher() {
  const formatMessage = useFormatMessage();
  const current = useCurrentLanguage();
  const switchLanguage = useSwitchLanguage();
  const [isOpen, setOpen] = useState(false);
  const languages = getLanguages(formatMessage);

  const choose = (key?: string) => {
    const language = key === Language.AR ? Language.AR : Language.EN;
    switchLanguage(language, false).catch(reportAs(ExceptionContexts.CHANGE_LANG_EXCEPTION));
  };

  return (
    <>
      <PageEntry
        testID="account-lang-nav-btn"
        title="language"
        picture={<LanguageSelectorIcon />}
        value={formatMessage(current === Language.AR ? 'arabic' : 'english')}
        button={{ testID: 'account-lang-peference-btn' }}
        onPress={() => setOpen(true)}
      />
      <OptionsPicker
        open={isOpen}
        onClose={() => setOpen(false)}
        title={formatMessage('language')}
        dataList={languages}
        selectedItems={languages.filter(({ key }) => key === current)}
        renderText={({ key }) => <LanguageName code={key} fontSize={14} />}
        onApply={([chosen]) => choose(chosen?.key)}
        reset={() => choose(Language.EN)}
      />
    </>
  );
}
