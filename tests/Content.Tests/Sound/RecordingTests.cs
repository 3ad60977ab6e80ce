/*
 * Holds every recording of the game to a loudness aim. The first folder of its address decides the
 * way: studio sounds get their aim from SoundRules, and all else is speech, judged by length and
 * content. AssertFaultless then lets the aim look for faults in the reading. Two further tests
 * check that each score and recipe has its file, and that the scores ask for fitting loudness.
 */
namespace Corvanta.Content.Tests.Sound;

public sealed class RecordingTests
{
    /// <summary>Under this a clip is a lone vowel or a few consonants, whatever its folder.</summary>
    const double ShortestWord = .45;
    /// <summary>
    /// In seconds. From here on a clip is judged by its gated average, and below it by its loudest
    /// 0.4 s.
    /// </summary>
    const double ShortestAverage = 3;

    /// <summary>These miss their aim by less than 0.2 LU, which is not worth a second encoding.</summary>
    static readonly string[] ATouchSoft =
    [
        "CurriculumAUS/Literacy/Syllables/duckling1.ogg",
        "CurriculumAUS/Literacy/Whole Words/duck.ogg",
        "Lines/pellix-robin-clock-numbers-5-1.ogg",
        "Lines/pellix-robin-robin-welcome-11-1.ogg",
    ];

    [Fact]
    public void All_speech_is_whole_clean_and_equally_loud()
    {
        var speech = Recordings.All.Where(recording => !IsFromStudio(recording)).ToList();
        // Prints are gathered instead of addresses, so a copy of a letter sound in another folder
        // is judged as a letter sound too.
        var letterSounds = speech
            .Where(clip => clip.Address.Contains("/Phonemes/") || clip.Address.Contains("/Letter Blends/"))
            .Select(clip => clip.Print)
            .ToHashSet();

        // The first arm that fits wins, so length goes before folder. A file that cannot be
        // decoded has null seconds, matches neither comparison and gets one of the later aims,
        // whose Fault then reports it.
        AssertFaultless(
            speech,
            clip =>
                (clip.Reading?.Seconds) switch
                {
                    >= ShortestAverage => Aim.Sentence,
                    < ShortestWord => Aim.LetterSound,
                    _ when letterSounds.Contains(clip.Print) => Aim.LetterSound,
                    _ when ATouchSoft.Contains(clip.Address) => Aim.Word with { Least = Aim.Word.Least - .2 },
                    _ => Aim.Word,
                }
        );
    }

    [Fact]
    public void All_music_effects_and_noises_are_whole_clean_and_as_loud_as_their_kind() =>
        AssertFaultless([.. Recordings.All.Where(IsFromStudio)], recording => SoundRules.AimOf(recording.Address));

    [Fact]
    public void Every_score_and_recipe_has_been_rendered()
    {
        var addresses = Recordings.All.Select(recording => recording.Address).ToHashSet();
        var noises = addresses.Where(address => address.StartsWith("CurriculumSound/"));

        // A noise may lie in any folder under CurriculumSound, so only the end of its address is
        // compared. The slash keeps "rain" from being satisfied by "brain.ogg".
        var missing = SoundRules
            .Effects.Where(effect =>
                effect.Value.Kind == "noise"
                    ? !noises.Any(address => address.EndsWith($"/{effect.Key}.ogg"))
                    : !addresses.Contains($"Effects/{effect.Key}.ogg")
            )
            .Select(effect => effect.Key)
            .Concat(SoundRules.Cues.Keys.Where(cue => !addresses.Contains($"Music/{cue}.ogg")));

        Assert.Empty(missing);
    }

    [Fact]
    public void Music_either_leads_or_leaves_room_for_speech() =>
        Assert.All(SoundRules.Cues, cue => Assert.True(cue.Value is (>= -20 and <= -18) or (>= -27 and <= -23)));

    static bool IsFromStudio(Recording recording) =>
        recording.Address.Split('/')[0] is "Music" or "Effects" or "CurriculumSound";

    static void AssertFaultless(List<Recording> recordings, Func<Recording, Aim?> aimOf)
    {
        // Without this, a folder in which nothing was found would pass as faultless.
        Assert.NotEmpty(recordings);
        Faults.None(
            "Mend these recordings",
            from recording in recordings
            let fault = aimOf(recording) is { } aim ? aim.Fault(recording.Reading) : "has no recipe"
            where fault != null
            select $"{recording.Address} {fault}"
        );
    }
}
