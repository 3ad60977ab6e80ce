using Corvanta.Look;

namespace Corvanta.Kit;

/// <summary>Plays takes, and knows whose mouth goes with them.</summary>
public static class Speakers
{
    static List<(string Speaker, Actor Actor)> Cast => Theatre.Keep<State>().Cast;

    /// <summary>Its mouth follows every take of this speaker, for as long as it lives.</summary>
    public static Actor SpeaksAs(this Actor actor, string speaker)
    {
        Cast.RemoveAll(part => part.Actor.IsDestroyed);
        Cast.Add((speaker, actor));
        return actor;
    }

    /// <summary>Plays an entry's next take, in place of what the source was playing.</summary>
    public static Playback Play(this SoundSource source, SoundEntry entry) => source.Play(entry.Next());

    /// <summary>In the mixer's group for its kind, and looping if it does.</summary>
    public static Playback Play(this SoundSource source, Take take)
    {
        (source.Group, source.Loops) = (take.Group, take.Loop);
        var playback = source.Play(take.Clip);
        Announce(take, source, playback);
        return playback;
    }

    /// <summary>A take has begun: its speaker's mouth moves, and music makes room for words.</summary>
    public static void Announce(Take take, SoundSource source, Playback playback)
    {
        if (take.Text != null && Log.Enabled)
            Log.Info($"{Clock.Time:0.0} s {take.Speaker}: {take.Text}");
        if (take.Speaker != null)
            GiveVoice(take.Speaker, source);
        if (take.Kind == TakeKind.Speech)
            Ducking.UnderSpeech(source, playback);
    }

    public static void GiveVoice(string speaker, SoundSource source)
    {
        foreach (var part in Cast)
            if (part.Speaker == speaker)
                part.Actor.Voice = source;
    }

    sealed class State
    {
        public List<(string Speaker, Actor Actor)> Cast { get; } = [];
    }
}
