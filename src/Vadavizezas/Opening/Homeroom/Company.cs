using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look;

namespace Corvanta.Dovodizudud.OpeningExperience.Homeroom;

/// <summary>Friends in a room. Whoever speaks looks at the child, and is looked at by the others.</summary>
sealed class Company(HomeRoomBindings room) : Component
{
    readonly Dictionary<string, (Actor Figure, SoundSource Voice)> cast = [];

    public Company With(string speaker, Actor figure)
    {
        cast[speaker] = (figure.SpeaksAs(speaker), figure.Object.Add(new SoundSource()));
        return this;
    }

    public Beat Say(SoundEntry line)
    {
        var take = line.Next();
        var (speaker, voice) = cast[take.Speaker!];
        LookAt(speaker.PlaceOf("face"));
        speaker.Gaze = default;
        return voice.Play(take);
    }

    public void LookAt(Vector2 place)
    {
        foreach (var (figure, _) in cast.Values)
            figure.LookAt(place);
    }

    // Robin talks with his arms too.
    protected override void Update() =>
        room.robinHandler.robinAnimator.Set(RobinMoves.NormalTalk, cast["Robin"].Voice.IsPlaying);
}
