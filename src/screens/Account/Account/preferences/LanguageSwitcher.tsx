import { useState } from 'react';
import { LanguageSelectorIcon } from '#/components/icons/LanguageSelectorIcon';
import { OptionsPicker } from '#/components/Options';
import { PageEntry } from '#/components/PageEntry';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { currentLanguage, Language, translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { LanguageName, useSwitchLanguage } from '#/features/language';

const getLanguages = (): OptionItem[] => [
  { key: Language.EN, text: translate('english') },
  { key: Language.AR, text: translate('arabic') },
];

export function LanguageSwitcher() {
  const switchLanguage = useSwitchLanguage();
  const [isOpen, setOpen] = useState(false);
  const languages = getLanguages();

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
        value={translate(currentLanguage === Language.AR ? 'arabic' : 'english')}
        button={{ testID: 'account-lang-peference-btn' }}
        onPress={() => setOpen(true)}
      />
      <OptionsPicker
        open={isOpen}
        onClose={() => setOpen(false)}
        title={translate('language')}
        dataList={languages}
        selectedItems={languages.filter(({ key }) => key === currentLanguage)}
        renderText={({ key }) => <LanguageName code={key} fontSize={14} />}
        onApply={([chosen]) => choose(chosen?.key)}
        reset={() => choose(Language.EN)}
      />
    </>
  );
}
