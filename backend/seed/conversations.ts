import { readMessages, sendMessage } from '../domains/messages';
import { HOUR, MINUTE, type World } from '../world';
import { named } from './neighbours';
import type { Past } from './past';
import { upload } from './pictures';

/**
 * Who wrote what, by the first letter of their name; a name in brackets is a picture. A line with a moment
 * says when the lines below it were written.
 */
const conversations: Record<string, string> = {
  'Alice Ingabire & Jean Habimana': `
    -35d 15:40
    J Muraho Alice, nabonye ko mwansabye gusana ahava amazi. Ni mu gikoni cyangwa mu bwogero?
    A Muraho neza Jean! Ni munsi ya lavabo yo mu gikoni.
    A [sink-before]
    J Murakoze, ndabibonye. Ni joint ishaje, bikunze kubaho 😊
    J Nzaza ejobundi saa cyenda nk’uko mwabisabye.
    A Sawa, murakoze cyane.
    -33d 14:35
    J Ndi mu nzira. Ni hafi ya pharmacie?
    A Yego, ni urugo rufite umuryango w’icyatsi, iburyo.
    J Nahageze.
    -33d 18:40
    A Murakoze Jean! Nta mazi akiva. Mwakoze neza cyane.
    J Murakoze namwe. Nihagira ikindi kibazo, muzampamagare.
    -10d 13:00
    A Jean, muraho! Nashyizeho akazi ko gushyiraho évier nshya mu gikoni. Mwabibonye?
    J Ndabirebye ubu. Ifite bacs ebyiri?
    A Yego, ebyiri. Iri muri salon, ntirafungurwa.
    J Nta kibazo. Ejo mu gitondo ndaboherereza igiciro.
    -8d 08:10
    A 28.000 ni byiza, nabyemeye 👍
    J Murakoze! Tuzabikora ku munsi mwahisemo, saa mbiri za mu gitondo.
    A Sawa. Nzaba ndi mu rugo.
    -4d 10:05
    A Hari ikindi: umusarani wo hejuru ugomba guhindurwa. Naguze undi, nabisabye muri app.
    J Ndabibonye. Mu gikarito harimo joint n’ibiwufata hasi?
    A Byose birimo, ntekereza 😅
    J Sawa, nzazana ibindi niba hari ibibura.
    A Murakoze. Ni mu igorofa rya mbere.
    -1d 08:40
    J Mwaramutse, ndi mu nzira.
    A Mwaramutse Jean! Umuzamu arabakingurira.
    J Nahageze.
    -1d 10:20
    J Nta joint yari mu gikarito, ariko nari nayizanye.
    A Uri umuntu w’ingenzi 🙏
    J 😄
    -1d 12:15
    J Birarangiye. Dore ifoto.
    J [sink-after]
    J Mutegereze amasaha 12 mbere yo kuwoza n’isabune.
    A Ni byiza cyane! Ndaza kubireba neza, mbyemeze muri app.
    -5h
    A Jean, nabonye icyifuzo cyawe kuri robine yo mu gikoni.
    J Yego, ni 8.000. Bitwara isaha imwe.
    A Wayikorera rimwe na évier ejo?
    J Ejo sinzabona umwanya wa byombi, évier ifata umunsi wose. Naza nyuma y’iminsi ibiri.
    A Sawa, nta kibazo.
    -3h
    A Nohereje ubusabe bwa robine, saa munani.
    A Umuzamu azi ko uza.
    J Sawa, ndabireba nimugoroba.
    -40m
    J Kuri évier y’ejo: mwankurira ibintu munsi y’iya kera mbere y’uko nza?
    A Ndabikora nijoro.
    J Murakoze.
    J Nzazana n’umufasha wanjye, yitwa Eric.`,

  'Alice Ingabire & Esther Uwera': `
    -1d 09:00
    E Muraho Alice, nemeye akazi ko ku munsi mwavuze. Mukeneye ko mesa n’imyenda?
    A Muraho Esther! Yego, imyenda iri mu gitebo kinini.
    E Nta kibazo. Urufunguzo ndarufata he?
    A Kwa Mama Keza, urugo rukurikiraho. Nzamubwira.`,

  'Alice Ingabire & Innocent Twagirayezu': `
    -1d 17:20
    I Good evening madam. Do you have a ladder? The hedge is quite high.
    A Hi Innocent, yes, behind the garage.
    -2h
    I I have arrived.
    A Great. There is water and tea on the terrace.
    -25m
    I The avocado tree has many fruits. Shall I pick the ripe ones for you?`,

  'Alice Ingabire & Théogène Mbarushimana': `
    -5d 17:30
    T Mwiriwe. Akazi karangiye, mushobora kuza kureba.
    A Ndabireba ningera mu rugo.
    -5d 19:10
    A Théogène, amakaro abiri yo ku muryango aranyeganyega, kandi imirongo ntigororotse.
    T Sima yari itaruma neza. Naza ejo nkabikosora.
    -3d 18:00
    A Ntiwaje nk’uko wabivuze. Norvelith irimo kubisuzuma.
    T Mumbabarire, nari ndwaye. Nshobora kuza ku wa gatandatu?`,

  'Alice Ingabire & Fidèle Munyaneza': `
    -25d 12:00
    F Bonjour Madame, j’ai vu votre dessin. Le bois clair, c’est du pin ou du grévillea ?
    A Bonjour Fidèle. Lequel est le plus solide ?
    F Le grévillea, sans hésiter. Même prix.
    A Alors grévillea 🙂
    -20d 17:40
    F C’est fini. Laissez sécher l’huile jusqu’à demain avant d’y mettre les livres.
    A C’est magnifique. Merci beaucoup !`,

  'Alice Ingabire & Jeannette Mukandayisenga': `
    -18h
    J Hello Alice! If I do the three rooms together it is cheaper for you. I have sent you other terms.
    A Thank you, I will look at them tonight.`,

  'Alice Ingabire & Diane Mutesi': `
    -9d 16:50
    D Muraho, isuku irarangiye. Amadirishya nayo nayogeje.
    A Urakoze Diane! Nashyira amafaranga kuri mobile money?
    D Yego, kuri nimero yanjye. Murakoze.`,

  'Marie Uwase & Jean Habimana': `
    -3d 08:45
    J Bonjour Madame Marie, je suis au portail.
    M Bonjour Jean, j’arrive !
    -3d 13:00
    M Encore merci. Vous pourriez aussi voir le robinet du jardin ?
    J Avec plaisir. Envoyez-moi une demande avec le jour qui vous convient.
    -1d 17:10
    M C’est fait, pour la semaine prochaine.
    J Bien reçu, c’est accepté 👍`,

  'Olivier Nsengimana & Jean Habimana': `
    -5h
    O Hello Jean, Olivier from Kivu Builders. We need a price for six bathrooms in Niboye.
    O Could you come and measure this week?
    -30m
    O The architect would like to know the day. Is the morning fine for you?`,

  'Thierry Gasana & Jean Habimana': `
    -6d 17:20
    T The toilet seat is cracked. Was that you?
    J Good evening. It was like that in the box. I sent you a photo before I mounted it.
    T I have not seen any photo.
    -5d 09:00
    J Here it is again. The shop will exchange it, I can come with you.`,

  'Claudine Uwimana & Sonia Kabera': `
    -4d 08:20
    C Good morning, thank you for the invitation. I have just confirmed.
    S Wonderful. There is parking behind the building.
    -1d 16:40
    S Dear Claudine, we would like to offer you the job of internal auditor. The letter is on its way by e-mail.
    S Could you tell us within a week?`,

  'Claudine Uwimana & Jean Claude Muhire': `
    -1d 10:45
    J Bonjour Claudine, le rendez-vous de 10 h vous convient-il ?
    C Bonjour, très bien, merci.`,

  'Olivier Nsengimana & Diane Mutesi': `
    -2h
    O Hello Diane, we have a show flat in Niboye. Could you make it shine before the first visitors come?`,
};

export function tellConversations(world: World, past: Past) {
  for (const [names, text] of Object.entries(conversations)) {
    const people = names.split(' & ').map((name) => named(world, name));
    let time = 0;
    for (const line of text.trim().split(/\n\s*/)) {
      if (/^-\d/.test(line)) {
        time = past.moment(line);
        continue;
      }
      const sender = people.find(({ name }) => name[0] === line[0])!;
      const recipient = people.find((person) => person !== sender)!;
      const [content, picture] = [line.slice(2), /^\w \[(.+)\]$/.exec(line)?.[1]];
      past.at(time, () => {
        readMessages(world, sender.id, recipient.id);
        const message = { clientId: `${names} ${world.messages.size}`, recipientId: recipient.id };
        if (!picture) return void sendMessage(world, sender, { ...message, type: 'TEXT', content });
        sendMessage(world, sender, { ...message, type: 'IMAGE', fileUrl: upload(world, sender, picture) });
      });
      // Who does not answer has read it within the hour.
      const read = time + HOUR;
      if (read < past.moment('-0m')) past.at(read, () => readMessages(world, recipient.id, sender.id));
      time += MINUTE * (1 + Math.round(content.length / 30));
    }
  }
}
