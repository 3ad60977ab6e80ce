using Corvanta.Look;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Who goes along. Whoever speaks looks at the child, and the others look at the speaker.</summary>
public sealed class Companions : Component
{
    readonly Dictionary<string, (Actor? Figure, SoundSource Voice)> cast = [];

    public void Add(string speaker, Actor figure) =>
        cast[speaker] = (figure.SpeaksAs(speaker), figure.Object.Add(new SoundSource()));

    /// <summary>In place of what the same speaker was saying.</summary>
    public Beat Say(Take take)
    {
        var (speaker, voice) = cast.GetValueOrDefault(take.Speaker ?? "", (null, Voice));
        foreach (var (figure, _) in cast.Values)
            if (figure != speaker && speaker != null)
                figure!.LookAt(speaker.PlaceOf("face"));
        speaker?.Gaze = default;
        return voice.Play(take);
    }

    public Beat Say(SoundEntry line) => Say(line.Next());

    public void LookAt(Vector2 place)
    {
        foreach (var (figure, _) in cast.Values)
            figure!.LookAt(place);
    }

    public void Play(string motion)
    {
        foreach (var (figure, _) in cast.Values)
            figure!.Play(motion);
    }

    // Of bots, and of what is heard from somewhere.
    SoundSource Voice => field ??= Object.Add(new SoundSource());
}
