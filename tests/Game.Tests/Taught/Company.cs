namespace Corvanta.Game.Tests;

/// <summary>Whether a child that waits is told and shown what to do, and can understand who speaks.</summary>
sealed class Company(float longestWaitForHint = 10)
{
    const float LongestSilence = 12;

    // A voice that gives way to another fades for a moment.
    const float LongestOverlap = 0.25f;

    HashSet<Playback> sounds = [];
    float turn;
    float silence;
    float overlap;

    public List<string> Faults { get; } = [];

    public void Look(bool isLessonHeard, float passed)
    {
        var isHeard = isLessonHeard || Ducking.IsAnyoneHeard();
        var isLed = Input.IsPressed || IsHinted();
        var isTurn = IsTurn();
        var isShown = IsSomethingGoingOn() && !isTurn;
        turn = isLed || !isTurn ? 0 : turn + (isHeard ? 0 : passed);
        silence = isLed || isHeard || isShown ? 0 : silence + passed;
        var speakers = isHeard ? Speakers() : [];
        overlap = speakers.Count > 1 ? overlap + passed : 0;
        Judge(turn, longestWaitForHint, passed, "no hint has come");
        Judge(silence, LongestSilence, passed, "there was no word, no hint and nothing to watch");
        Judge(overlap, LongestOverlap, passed, $"two voices ({string.Join(", ", speakers)}) have spoken at once");
    }

    void Judge(float lasted, float longest, float passed, string fault)
    {
        if (lasted > longest && lasted - passed <= longest)
            Faults.Add($"At {Clock.Time:0} s {fault} for {longest} s.");
    }

    // Nothing happens on stage without a sound. What doesn't loop is a song, or as good as one.
    bool IsSomethingGoingOn()
    {
        var before = sounds;
        sounds = [];
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            sounds.Add(playback);
        return !sounds.IsSubsetOf(before)
            || Find.All<SoundSource>().Exists(source => source is { IsPlaying: true, Loops: false });
    }

    static bool IsTurn()
    {
        if (!InputController.InputAvailable)
            return false;
        foreach (var cue in Cue.All)
            if (cue is { IsAsked: true, IsShown: true })
                return true;
        return false;
    }

    static bool IsHinted()
    {
        foreach (var cue in Cue.All)
            if (cue is { Hinted: not null, IsShown: true } && Sight.Shows(cue.Object))
                return true;
        return false;
    }

    static List<string?> Speakers()
    {
        var sources = Find.All<SoundSource>().FindAll(source => source.IsPlaying);
        return
        [
            .. from source in sources
            where Ducking.SecondsLeft([.. sources.Where(other => other != source)]) > 0
            select source.Clip?.Name,
        ];
    }
}
