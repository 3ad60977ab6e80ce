using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>It brings what is to be sorted, and takes away what is left.</summary>
sealed class FlyingVacuum : Component
{
    const float Up = 5.5f;
    const float BetweenShots = 0.13f;

    // From its middle to the end of its hose.
    static readonly Vector2 nozzle = new(0, -1.5f);

    readonly Actor actor = new(Islanders.Vacuum) { Order = Beach.Hanging, HasShadow = false };

    public Actor Actor => actor;

    /// <summary>So many degrees at most what it lays down lies askew.</summary>
    public int Tilt { get; init; }

    public Vector2 Nozzle => Object.Position.AsVector2() + nozzle * Object.LocalScale.Y;

    public Beat ComeDown(Vector2? place = null)
    {
        Sounds.VacuumIn.Play();
        var above = (place ?? Beach.Vacuum) + new Vector2(0, Up);
        Object.Position = new Vector3(above, 0);
        return this.MoveTo(above - new Vector2(0, Up), 0.7f).Eased(Ease.OutBack);
    }

    public Beat GoUp()
    {
        Sounds.VacuumOut.Play();
        actor.Play("idle");
        return this.MoveBy(new Vector2(0, Up), 0.6f).Eased(Ease.InBack);
    }

    /// <summary>One after the other, each to its spot.</summary>
    public Story Shoot(IEnumerable<(Load Load, Vector2 Spot)> loads, Vector2? from = null)
    {
        yield return ComeDown(from);
        Sounds.Shoots.Play();
        actor.Play("shoot");
        foreach (var (load, spot) in loads)
        {
            load.Object.Position = new Vector3(Nozzle, 0);
            load.Object.LocalScale = new Vector3(0.3f, 0.3f, 1);
            load.Object.IsOn = true;
            load.Order = Beach.Hanging - 1;
            load.ScaleTo(load.Size, 0.5f);
            if (!load.IsPile)
                load.TurnTo(Chance.Range(-Tilt, Tilt + 1), 0.5f);
            load.JumpTo(spot, 0.9f, 0.55f).Then(() => load.Lie(spot));
            yield return Wait.Seconds(load.IsPile ? 0.4f : BetweenShots);
        }
        yield return Wait.Seconds(0.5f);
        Sounds.Shoots.Stop();
        yield return GoUp();
    }

    public Story SuckUp(IReadOnlyList<Load> loads)
    {
        yield return ComeDown();
        actor.Play("suck");
        Sounds.Slurp.Play();
        foreach (var load in loads)
        {
            load.Draggable = false;
            load.Order = Beach.Hanging - 1;
            load.ScaleTo(0.2f, 0.5f);
            load.MoveTo(Nozzle, 0.5f).Eased(Ease.InQuad).Then(load.Object.Destroy);
            yield return Wait.Seconds(0.1f);
        }
        yield return Wait.Seconds(0.5f);
        yield return GoUp();
    }

    protected override void OnCreated()
    {
        Object.Add(actor);
        Object.Put("Thread", new SpriteRenderer(Beach.Thread) { Order = Beach.Hanging - 1 }, new Vector2(0, 1.2f));
        Object.Position = new Vector3(Beach.Vacuum + new Vector2(0, Up), 0);
    }
}
