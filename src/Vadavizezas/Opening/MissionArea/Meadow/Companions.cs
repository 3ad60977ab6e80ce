using Corvanta.Look;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Who goes along. Whoever speaks looks at the child, and the others look at the speaker.</summary>
public sealed class Companions(Actor pellix, Actor robin, Actor rurizu) : Component
{
    readonly Dictionary<string, (Actor? Figure, SoundSource Voice)> cast = [];
    bool isRobinTalking;

    public Actor Pellix => pellix;
    public Actor Robin => robin;

    /// <summary>Shy, and mostly out of sight.</summary>
    public Actor Rurizu => rurizu;

    /// <summary>In place of what the same speaker was saying.</summary>
    public Beat Say(Take take)
    {
        var (speaker, voice) = cast.GetValueOrDefault(take.Speaker ?? "", cast[""]);
        if (speaker != null)
            LookAt(speaker.PlaceOf("face"));
        speaker?.Gaze = default;
        return voice.Play(take);
    }

    public Beat Say(SoundEntry line) => Say(line.Next());

    public void LookAt(Vector2 place)
    {
        pellix.LookAt(place);
        robin.LookAt(place);
    }

    public void LookAtChild() => (pellix.Gaze, robin.Gaze) = (default, default);

    /// <summary>Both of them.</summary>
    public void Play(string motion)
    {
        pellix.Play(motion);
        robin.Play(motion);
    }

    /// <summary>On the spot.</summary>
    public void Walk()
    {
        LookAtChild();
        pellix.Play("walk");
        robin.Play("stride");
    }

    protected override void OnCreated()
    {
        cast["Pellix"] = (pellix.SpeaksAs("Pellix"), pellix.Object.Add(new SoundSource()));
        cast["Robin"] = (robin.SpeaksAs("Robin"), robin.Object.Add(new SoundSource()));
        cast["Rurizu"] = (rurizu.SpeaksAs("Rurizu"), Object.Add(new SoundSource()));
        // Bots, and what is heard from somewhere.
        cast[""] = (null, Object.Add(new SoundSource()));
    }

    // Robin talks with his arms too.
    protected override void Update()
    {
        if (isRobinTalking == cast["Robin"].Voice.IsPlaying)
            return;
        isRobinTalking = !isRobinTalking;
        if (robin.Doing is "idle" or "talk")
            robin.Play(isRobinTalking ? "talk" : "idle");
    }
}
