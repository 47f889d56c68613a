import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export type Locale = 'en' | 'fr' | 'rw';
export const LOCALES: Locale[] = ['en', 'fr', 'rw'];

type Sentence = Record<Locale, string>;

/**
 * What people are told, mostly when something is refused. A name in capitals is also the `code` of the
 * error. Where the app has the sentence, its catalogs are the only place that holds it.
 */
export const texts = {
  UNAUTHORIZED: said('Please sign in again.', 'Veuillez vous reconnecter.', 'Ongera winjire.'),
  VALIDATION_ERROR: inCatalog('common.errors.field.invalid'),
  RATE_LIMITED: inCatalog('common.errors.codes.rateLimited'),
  AUTH_RATE_LIMITED: inCatalog('common.errors.codes.rateLimited'),
  ACCOUNT_ALREADY_EXISTS: inCatalog('common.errors.codes.accountExists'),
  CONTACT_ALREADY_VERIFIED: inCatalog('auth.changeContact.alreadyVerified'),
  EMAIL_REQUIRED: inCatalog('otp.emailFallback.emailRequired'),
  INVALID_PHONE_NUMBER: inCatalog('auth.changeContact.invalidPhone'),
  CHALLENGE_INVALID_CODE: inCatalog('common.errors.codes.invalidCode'),
  CHALLENGE_EXPIRED: inCatalog('common.errors.codes.codeExpired'),
  CHALLENGE_ALREADY_USED: inCatalog('common.errors.codes.codeUsed'),
  CHALLENGE_ATTEMPTS_EXCEEDED: inCatalog('common.errors.codes.attemptsExceeded'),
  CHALLENGE_SEND_LIMIT: inCatalog('otp.sendLimit'),
  CHALLENGE_DELIVERY_FAILED: inCatalog('otp.deliveryFailed'),
  EMAIL_FALLBACK_UNAVAILABLE: inCatalog('otp.emailFallback.unavailable'),
  AUTH_LIMITER_UNAVAILABLE: inCatalog('common.errors.codes.limiterUnavailable'),
  PHONE_VERIFICATION_NOT_PENDING: said(
    'No phone number of yours waits for a code.',
    'Aucun numéro de téléphone n’attend de code.',
    'Nta nimero ya telefoni yawe itegereje kode.',
  ),
  ONBOARDING_INCOMPLETE: inCatalog('common.errors.codes.onboardingIncomplete'),
  INVALID_TITLE: inCatalog('common.errors.codes.invalidTitle'),
  PROFILE_NOT_READY: inCatalog('common.errors.codes.profileNotReady'),
  IDEMPOTENCY_KEY_REUSED: said(
    'This was already sent with other content. Please try again.',
    'Ceci a déjà été envoyé avec un autre contenu. Veuillez réessayer.',
    'Ibi byari byaroherejwe bifite ibindi birimo. Ongera ugerageze.',
  ),

  failed: inCatalog('common.errors.generic'),
  notFound: said(
    'We couldn’t find this. It may have been removed.',
    'Introuvable. Cet élément a peut-être été supprimé.',
    'Ntitwabashije kubibona. Bishobora kuba byarasibwe.',
  ),
  notAllowed: said(
    'Your account can’t do this.',
    'Votre compte ne permet pas cette action.',
    'Konti yawe ntiyemerewe gukora ibi.',
  ),
  wrongState: said(
    'This has changed in the meantime. Refresh and try again.',
    'La situation a changé entre-temps. Actualisez et réessayez.',
    'Ibi byahindutse hagati aho. Ongera ufungure urupapuro maze wongere ugerageze.',
  ),
  verifyFirst: said(
    'Verify your phone or email first.',
    'Vérifiez d’abord votre téléphone ou votre e-mail.',
    'Banza wemeze telefoni cyangwa imeyili yawe.',
  ),
  codeMessage: said(
    '{{code}} is your Norvelith code. It works for 5 minutes. Don’t share it with anyone.',
    '{{code}} est votre code Norvelith. Il est valable 5 minutes. Ne le communiquez à personne.',
    '{{code}} ni kode yawe ya Norvelith. Imara iminota 5. Ntukagire undi muntu uyiha.',
  ),
  hintMessage: said(
    'You have a Norvelith account. Sign in with {{contact}}: we send you a code, there is no password.',
    'Vous avez un compte Norvelith. Connectez-vous avec {{contact}} : nous vous envoyons un code, il n’y a pas de mot de passe.',
    'Ufite konti ya Norvelith. Injira ukoresheje {{contact}}: tukoherereza kode, nta jambo ry’ibanga rikenewe.',
  ),
  emailForCode: inCatalog('phone.emailHint'),
  priceNeeded: said(
    'Enter a price above 0, or choose to quote on the visit.',
    'Indiquez un prix supérieur à 0, ou choisissez un devis sur place.',
    'Andika igiciro kirenze 0, cyangwa uhitemo gutanga igiciro umaze kureba akazi.',
  ),
  profileExists: said(
    'You already have a profile.',
    'Vous avez déjà un profil.',
    'Usanzwe ufite umwirondoro.',
  ),
  alreadyDone: said('This is already done.', 'C’est déjà fait.', 'Ibi byarakozwe.'),
  adviceStory: said(
    'Write a few sentences about your experience.',
    'Écrivez quelques phrases sur votre expérience.',
    'Andika interuro nke ku bunararibonye bwawe.',
  ),
  adviceServices: said(
    'Describe and price the services that clients can book.',
    'Décrivez vos services et indiquez leurs prix.',
    'Sobanura serivisi utanga n’ibiciro byazo.',
  ),
  adviceReach: said(
    'Say where and when you work.',
    'Dites où et quand vous travaillez.',
    'Vuga aho ukorera n’igihe ukorera.',
  ),
  advicePhoto: said(
    'Add a clear photo of your face.',
    'Ajoutez une photo nette de votre visage.',
    'Shyiraho ifoto igaragaza neza mu maso hawe.',
  ),
  adviceExperience: said('Add your work history.', 'Ajoutez votre expérience.', 'Ongeraho akazi wakoze.'),
  adviceEducation: said('Add your education.', 'Ajoutez votre formation.', 'Ongeraho amashuri wize.'),
  adviceLanguages: said(
    'Add the languages that you speak.',
    'Ajoutez les langues que vous parlez.',
    'Ongeraho indimi uvuga.',
  ),
  adviceCv: said('Add your CV.', 'Ajoutez votre CV.', 'Ongeraho CV yawe.'),
  noFile: said(
    'Choose a file and try again.',
    'Choisissez un fichier et réessayez.',
    'Hitamo dosiye maze wongere ugerageze.',
  ),
  noImage: said(
    'Choose a JPEG, PNG or WebP picture.',
    'Choisissez une image JPEG, PNG ou WebP.',
    'Hitamo ifoto ya JPEG, PNG cyangwa WebP.',
  ),
  noCv: said(
    'Choose a PDF, a Word document (DOCX) or a picture of your CV.',
    'Choisissez un PDF, un document Word (DOCX) ou une image de votre CV.',
    'Hitamo CV iri muri PDF, muri Word (DOCX) cyangwa ifoto yayo.',
  ),
  fileTooLarge: said(
    'This file is too large. Choose one of at most 10 MB.',
    'Ce fichier est trop volumineux. Choisissez-en un de 10 Mo au maximum.',
    'Iyi dosiye ni nini cyane. Hitamo itarengeje MB 10.',
  ),
  messageLength: said(
    'Write a message of at most 2,000 characters.',
    'Écrivez un message de 2 000 caractères au maximum.',
    'Andika ubutumwa butarengeje inyuguti 2.000.',
  ),

  notYourMove: said(
    'Only the other person can do this.',
    'Seule l’autre personne peut le faire.',
    'Ibi byakorwa gusa n’uwo mukorana.',
  ),
  workerPaused: said(
    'This worker isn’t taking bookings at the moment. Choose another one.',
    'Ce prestataire n’accepte pas de réservations pour le moment. Choisissez-en un autre.',
    'Uyu mukozi ntari kwakira abakiriya muri iki gihe. Hitamo undi.',
  ),
  serviceNeeded: inCatalog('bookings.book.errors.service'),
  placeNeeded: inCatalog('bookings.book.errors.location'),
  startPassed: said(
    'This time has already passed. Choose a later one.',
    'Cette heure est déjà passée. Choisissez-en une autre.',
    'Iki gihe cyararenze. Hitamo ikindi kiri imbere.',
  ),
  endBeforeStart: said(
    'The end must be after the start.',
    'La fin doit être après le début.',
    'Igihe cyo kurangiza kigomba kuza nyuma y’icyo gutangira.',
  ),
  counterOpen: inCatalog('bookings.counter.workerBody'),
  alreadyRated: said(
    'You have already reviewed this booking.',
    'Vous avez déjà évalué cette réservation.',
    'Ibi byatumijwe wamaze kubitangaho igitekerezo.',
  ),

  localJobClosed: inCatalog('localJobs.detail.closedBody'),
  proposalSent: said(
    'You have already sent a proposal for this job.',
    'Vous avez déjà envoyé une proposition pour ce travail.',
    'Wamaze kohereza icyifuzo kuri uyu murimo.',
  ),
  publishFirst: said(
    'Publish your profile first, so that the client can see who you are.',
    'Publiez d’abord votre profil, pour que le client sache qui vous êtes.',
    'Banza utangaze umwirondoro wawe, kugira ngo umukiriya amenye uwo uri we.',
  ),
  jobClosed: said(
    'This job no longer takes applications.',
    'Ce poste n’accepte plus de candidatures.',
    'Aka kazi ntikacyakira ubusabe.',
  ),
  alreadyApplied: said(
    'You have already applied for this job.',
    'Vous avez déjà postulé à ce poste.',
    'Wamaze gusaba aka kazi.',
  ),
  screenedOut: inCatalog('jobs.detail.disqualified'),
  answerAll: said(
    'Choose one answer to each question.',
    'Choisissez une réponse à chaque question.',
    'Hitamo igisubizo kimwe kuri buri kibazo.',
  ),
  interviewOver: said(
    'This interview is over or was cancelled.',
    'Cet entretien est terminé ou a été annulé.',
    'Iki kiganiro cyararangiye cyangwa cyarahagaritswe.',
  ),
} satisfies Record<string, () => Sentence>;

export type TextKey = keyof typeof texts;

/** The sentence in the language of the person it goes to, its {{places}} filled in. */
export function sentence(key: TextKey, locale: Locale, params: Record<string, string | number> = {}) {
  return texts[key]()[locale].replace(/{{(\w+)}}/g, (place, name) => String(params[name] ?? place));
}

function said(en: string, fr: string, rw: string) {
  return () => ({ en, fr, rw });
}

/** A text of the app, such as "otp.sendLimit". */
export function inCatalog(key: string) {
  const [file = '', ...path] = key.split('.');
  const read = (locale: Locale) => {
    const text = path.reduce((node, name) => node?.[name], catalog(locale, file));
    if (typeof text !== 'string') throw new Error(`No text ${key} in ${locale}`);
    return text;
  };
  return () => ({ en: read('en'), fr: read('fr'), rw: read('rw') });
}

const loaded = new Map<string, any>();

function catalog(locale: Locale, file: string) {
  const path = join(__dirname, `../src/i18n/catalogs/${locale}/${file}.json`);
  if (!loaded.has(path)) loaded.set(path, JSON.parse(readFileSync(path, 'utf8')));
  return loaded.get(path);
}

/** The first language of the header that we speak. */
export function localeOf(acceptLanguage = ''): Locale {
  const asked = acceptLanguage.split(',').map((part) => part.trim().slice(0, 2).toLowerCase());
  return asked.find((code): code is Locale => LOCALES.includes(code as Locale)) ?? 'en';
}
