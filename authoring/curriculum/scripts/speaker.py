"""Says sounds, words and sentences in IPA."""

import files
from accents import SOUNDS, clapped_ipa, linked, word_ipa

# Little words that fluent speakers weaken, and others that bear no stress inside a sentence.
WEAK_FORMS = {"a": "ə", "the": "ðə", "and": "ənd", "can": "kən", "to": "tə", "at": "ət"}
UNSTRESSED = "am are by has he i in is it me my on she they we will with you your".split()


class Speaker:
    def __init__(self, accent, words):
        self.accent = accent
        cut_words = [line.split("-") for line in files.lines("phonics/beats")] + [word.beats for word in words]
        self.beats = {"".join(beats): beats for beats in cut_words}

    def text(self, text):
        """A word, or several that belong together and are all stressed: twenty-one."""
        words = text.replace("-", " ").split()
        return linked(" ".join(map(self.stressed, words)) if len(words) > 1 else self.word(text))

    def sentence(self, text):
        words = text.lower().split()
        return linked(" ".join(map(self.in_sentence, words, words[1:] + [""])))

    def clapped(self, word):
        return clapped_ipa(self.beats[word], self.accent)

    def blend(self, sounds):
        return linked("".join(SOUNDS[sound][self.accent] for sound in sounds))

    def alone(self, sound):
        """The IPA of a sound on its own, and whether it may be held."""
        return SOUNDS[sound]["alone"] or self.blend([sound]), SOUNDS[sound]["hold"]

    def in_sentence(self, word, following):
        if word == "the" and following.startswith(tuple("aeiou")):
            return "ði"
        if word in WEAK_FORMS and following:
            return WEAK_FORMS[word]
        return self.word(word) if word in UNSTRESSED else self.stressed(word)

    def stressed(self, word):
        ipa = self.word(word)
        return ipa if "ˈ" in ipa else "ˈ" + ipa

    def word(self, word):
        return word_ipa(self.beats.get(word.lower(), [word.lower()]), self.accent)
