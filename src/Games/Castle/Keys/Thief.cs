using Sounds = Corvanta.Games.Castle.KeysGame.NakedKnightAudioDB;

namespace Corvanta.Games.Castle.KeysGame;

/// <summary>It likes the pieces of keys as well, and runs to and fro with one until that is taken away from it.</summary>
sealed class Thief(Lair lair, Piece loot, int order) : InteractableObject
{
    const float StepsPerSecond = 8;
    const float Range = 0.9f;
    const float Beyond = 11;

    readonly SpriteRenderer paper = new(lair.Thief[0]) { Order = order };
    Ride ride = null!;
    float start;
    float sinceStart;
    bool isLeaving;

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        start = Object.Position.X;
        Object.Add(paper);
        Object.Add(new BoxCollider { Size = new Vector2(1.4f, 0.8f) });
        ride = loot.Object.Add(new Ride(loot, () => Object.Position.AsVector2() - lair.ThiefBelow));
        Object.LocalScale = new Vector3(lair.ThiefSize, 0, 1);
        this.ScaleYTo(lair.ThiefSize, 0.4f).Eased(Ease.OutBack);
        Particles.Burst(ParticleKind.Dust, Object.Position.AsVector2());
    }

    protected override void Update()
    {
        base.Update();
        paper.Sprite = lair.Thief[(int)(Clock.Time * StepsPerSecond) % lair.Thief.Length];
        if (isLeaving)
            return;
        if (loot.Place != null)
            RunAway();
        else
        {
            // They all run the same way, so that no piece hides another.
            sinceStart += Clock.Delta;
            Object.Position = Object.Position with { X = start + Range * MathF.Sin(sinceStart * 0.6f) };
        }
    }

    protected override void OnStartPointerDown()
    {
        Sounds.bounce.Play();
        Object.PunchScale(new Vector2(0.2f, -0.25f), 0.5f, vibrato: 4);
    }

    // What was taken from it finds its way back here, and not to wherever it runs.
    void RunAway()
    {
        isLeaving = true;
        ride.Destroy();
        Object.MoveXTo(start < 0 ? -Beyond : Beyond, 1.4f).Eased(Ease.InQuad).Then(Object.Destroy);
    }
}
