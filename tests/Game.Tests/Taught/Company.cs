namespace Corvanta.Game.Tests;

/// <summary>
/// Whether a child that waits has a sign from time to time, as long as there is help that it has not seen, and whether it
/// can understand who speaks. Later, silence is right.
/// </summary>
/// <param name="guide">None in a room of its own, where nothing is urgent.</param>
sealed class Company(Guide? guide)
{
    // Twelve, and a breath until somebody begins to speak.
    const float LongestSilence = 12.8f;

    // A voice that gives way to another fades for a moment.
    const float LongestOverlap = 0.25f;

    HashSet<Playback> sounds = [];
    HashSet<Particles> sparkles = [];
    List<(Vector3 Place, Vector3 Size, float Angle)>? poses;
    bool isTurn;
    bool isHintSeen;
    int presses;
    float silence;
    float overlap;

    public List<string> Faults { get; } = [];

    public void Look(bool isLessonHeard, float passed)
    {
        var isHeard = isLessonHeard || Ducking.IsAnyoneHeard();
        var isLed = presses != Input.Presses || Input.IsPressed || IsHinted();
        presses = Input.Presses;
        var wasTurn = isTurn;
        isTurn = IsTurn();
        // During the child's turn, only what helps it counts: what it is asked, or what is on its way to it, and hints.
        var isGoingOn = IsSomethingGoingOn();
        isHintSeen = guide is { IsHinting: true } && (isHintSeen || isGoingOn || HasMoved());
        poses = guide is { IsHinting: true } ? poses : null;
        var isShown = isTurn ? !wasTurn || isHintSeen || guide is { LetsWatch: true } : isGoingOn;
        isShown |= HasStirred();
        var isLeftAlone = guide is not { IsDestroyed: false } || (isTurn && !guide.IsHelpClimbing);
        silence = isLed || isHeard || isShown || isLeftAlone ? 0 : silence + passed;
        var speakers = isHeard ? Speakers() : [];
        overlap = speakers.Count > 1 ? overlap + passed : 0;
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
            || Seen.All<SoundSource>().Exists(source => source is { IsPlaying: true, Loops: false });
    }

    // What could be the answer hops, grows or turns.
    bool HasMoved()
    {
        var before = poses;
        poses = Cue.Answers.ConvertAll(thing => (thing.Position, thing.LocalScale, thing.LocalAngle));
        return before != null && !poses.SequenceEqual(before);
    }

    // New sparkles say "look here" without a word.
    bool HasStirred()
    {
        var before = sparkles;
        sparkles = [.. Seen.All<Particles>()];
        return !sparkles.IsSubsetOf(before);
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
            if (cue is { Hinted: not null, IsShown: true } && Seen.Shows(cue.Object))
                return true;
        return false;
    }

    static List<string?> Speakers()
    {
        var sources = Seen.All<SoundSource>().FindAll(source => source.IsPlaying);
        return
        [
            .. from source in sources
            where Ducking.SecondsLeft([.. sources.Where(other => other != source)]) > 0
            select source.Clip?.Name,
        ];
    }
}
