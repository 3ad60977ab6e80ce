namespace Corvanta.Dovodizudud.JurassicRace;

/// <summary>
/// The ground that passes under the runners. Whatever stands on it is a child of its object, so that nothing ever
/// slides; the scenery reads from it how far they have come.
/// </summary>
sealed class Track : Component
{
    const float Briskness = 2.6f;

    /// <summary>In units.</summary>
    public float Travelled { get; private set; }

    /// <summary>In units a second.</summary>
    public float Speed { get; private set; }

    /// <summary>The speed that it is coming to.</summary>
    public float Pace { get; set; }

    /// <summary>So many times its pace, for as long as somebody makes a runner hurry.</summary>
    public float Haste { get; set; } = 1;

    /// <summary>A place on the ground that is now at this x of the screen.</summary>
    public StageObject Mark(string name, float x, float height = 0) =>
        new(name, Object) { LocalPosition = new Vector3(Travelled + x, height, 0) };

    /// <summary>Changes the speed at once, as when something is in the way.</summary>
    public void Jolt(float speed = 0) => (Pace, Speed) = (speed, speed);

    /// <summary>Slows down evenly, and stands still after so many units.</summary>
    public Beat RunOut(float distance)
    {
        var seconds = 2 * distance / Math.Max(Speed, 1);
        Pace = 0;
        var last = Travelled;
        Enabled = false;
        return Tween
            .Of(this, () => Travelled, Advance, Travelled + distance, seconds)
            .Eased(Ease.OutQuad)
            .Finally(() => (Enabled, Speed) = (true, 0));

        void Advance(float travelled)
        {
            Speed = Clock.Delta > 0 ? (travelled - last) / Clock.Delta : Speed;
            MoveTo(last = travelled);
        }
    }

    protected override void Update()
    {
        Speed += (Pace * Haste - Speed) * (1 - MathF.Exp(-Briskness * Clock.Delta));
        MoveTo(Travelled + Speed * Clock.Delta);
    }

    void MoveTo(float travelled)
    {
        Travelled = travelled;
        Object.LocalPosition = Object.LocalPosition with { X = -travelled };
    }
}
