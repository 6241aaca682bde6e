import { isRTL } from '@sellvane/platform/mirror';

/** Sample texts in the language of the run. */
export const say = (english: string, arabic: string) => (isRTL ? arabic : english);

export const words = {
  apply: say('Apply', 'تطبيق'),
  cancel: say('Cancel', 'إلغاء'),
  car: say('Toyota Land Cruiser', 'تويوتا لاند كروزر'),
  error: say('Enter an e-mail address', 'أدخل بريدًا إلكترونيًا'),
  field: say('E-mail address', 'البريد الإلكتروني'),
  hint: say('We send the report there', 'نرسل التقرير إليه'),
  long: say(
    'Your listing has been paused until the documents are checked.',
    'تم إيقاف إعلانك مؤقتًا حتى يتم التحقق من المستندات.',
  ),
  remember: say('Remember me', 'تذكرني'),
};
