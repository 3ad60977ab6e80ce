using Corvanta.Look;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Friends of the child. Whoever speaks looks at the child, and is looked at by the others.</summary>
public class Companions : Component
{
    readonly Dictionary<string, (Actor Figure, SoundSource Voice)> cast = [];

    // Of bots, and of whatever is heard from somewhere.
    SoundSource Elsewhere => field ??= Object.Add(new SoundSource());

    public void Add(string speaker, Actor figure) =>
        cast[speaker] = (figure.SpeaksAs(speaker), figure.Object.Add(new SoundSource()));

    /// <summary>In place of whatever was being said: nobody talks over a friend.</summary>
    public Beat Say(Take take)
    {
        Hush();
        if (!cast.TryGetValue(take.Speaker ?? "", out var speaker))
            return Elsewhere.Play(take);
        LookAt(speaker.Figure.PlaceOf("face"));
        speaker.Figure.Gaze = default;
        return speaker.Voice.Play(take);
    }

    public Beat Say(SoundEntry line) => Say(line.Next());

    public bool IsTalking => Elsewhere.IsPlaying || cast.Values.Any(each => each.Voice.IsPlaying);

    public bool IsSpeaking(string speaker) => cast[speaker].Voice.IsPlaying;

    public void LookAt(Vector2 place)
    {
        foreach (var (figure, _) in cast.Values)
            figure.LookAt(place);
    }

    public void LookAtChild()
    {
        foreach (var (figure, _) in cast.Values)
            figure.Gaze = default;
    }

    void Hush()
    {
        Elsewhere.Stop();
        foreach (var (_, voice) in cast.Values)
            voice.Stop();
    }
}
