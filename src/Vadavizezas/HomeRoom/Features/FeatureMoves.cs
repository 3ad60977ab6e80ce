namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>What every feature can do once it is in the room.</summary>
static class FeatureMoves
{
    public const string Idle = "Idle";

    /// <summary>Adds its rest, and the wiggle by which it asks for a tap.</summary>
    public static StateChart Resting(this StateChart chart, KeyedClip rest) =>
        chart
            .State(Idle, rest)
            .Tracking(new(Idle, Idle))
            .On("TapOnMe", to: "TapOnMe")
            .State(new KeyedClip("TapOnMe").Turn((0.15f, 3), (0.35f, -3), (0.55f, 3), (0.75f, -2), (0.95f, 0)))
            .On("Interrupt", to: Idle, blend: 0.1f)
            .Then(Idle);
}
