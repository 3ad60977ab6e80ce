namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The train rolls on while it stays in view: its wheels turn and the country goes by.</summary>
sealed class Train : Component
{
    const float UnitsPerSecond = 1.3f;
    const float WheelRadius = 0.48f;

    readonly List<StageObject> wheels = [];

    /// <summary>Times its usual speed.</summary>
    public float Pace { get; set; } = 1;

    /// <summary>How far the country has gone by, in units.</summary>
    public float Travelled { get; private set; }

    /// <summary>Lays a turning wheel over a drawn one, whose place and radius are in pixels of the drawing.</summary>
    public void PutWheel(StageObject on, float x, float y, float radius)
    {
        var wheel = new SpriteRenderer(TrainPaper.Wheel) { Order = DrawOrder.DoorObject };
        wheels.Add(
            on.Put("Wheel", wheel, new Vector2(x, y) * TrainPaper.Size / Screen.PixelsPerUnit).Sized(radius / 46).Object
        );
    }

    protected override void Update()
    {
        Travelled += Pace * UnitsPerSecond * Clock.Delta;
        foreach (var wheel in wheels)
            wheel.LocalAngle = -float.RadiansToDegrees((Travelled + Object.Position.X) / WheelRadius);
    }
}
