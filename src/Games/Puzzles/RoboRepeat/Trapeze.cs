using Corvanta.Look.Paper;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>Two who have found each other look on from above. Touched, they say it again.</summary>
sealed class Trapeze(IReadOnlyList<Chatterer> twins, bool hangsLow) : Component
{
    const float Apart = 0.85f;
    const float Height = 7;
    const int InFrontOfLamps = 5;

    /// <summary>To its place, from above.</summary>
    public Tween Lower()
    {
        var place = Object.Position;
        Object.Position += Height * Vector3.UnitY;
        return Object.MoveTo(place, 1).Eased(Ease.OutBack);
    }

    /// <summary>What they have just heard, they have to say, too.</summary>
    public Story Repeat(SoundClip? said, float pitch)
    {
        foreach (var twin in twins)
            twin.Play("speak");
        this.PunchScale(0.16f, 0.5f, vibrato: 3);
        yield return Wait.Seconds(AudioHandler.PlayCurriculum(said, pitch: pitch));
        foreach (var twin in twins)
            twin.Play("idle");
    }

    public Tween Raise() => Object.MoveBy(new Vector2(0, Height), 0.6f).Eased(Ease.InBack).Then(Object.Destroy);

    protected override void OnCreated()
    {
        // Its lines pass behind those who sit higher up.
        Object.Add(new SortingGroup { Order = hangsLow ? InFrontOfLamps : InFrontOfLamps + 1 });
        foreach (var x in new[] { -Apart, Apart })
            PutLine(0.035f, Colour.Cream, new(x, 0), new(x, Height));
        PutLine(0.12f, Colour.Kraft, new(-Apart - 0.1f, 0), new(Apart + 0.1f, 0));
        foreach (var twin in twins)
            Object
                .Put("Twin", twin, new Vector2((twin.Side.IsLeft ? -0.5f : 0.5f) * Apart, 0.04f))
                .Sized(Places.GuestSize);
        Object.LocalAngle = -2;
        this.TurnTo(2, 1.7f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    void PutLine(float width, Rgba colour, params Vector2[] points) =>
        Array.ForEach(points, Object.Put("Line", new PaperLine(width) { Colour = colour }).Add);
}
