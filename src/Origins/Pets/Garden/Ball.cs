using System.Diagnostics.CodeAnalysis;

namespace Corvanta.PetRoom;

/// <summary>The ball that lies on the lawn. Bunnies kick it to each other, and so does a finger.</summary>
public sealed class Ball(PetManager room) : Component, IPressed
{
    const float Radius = 0.38f;
    const float RollingSeconds = 0.7f;
    const int Passes = 4;

    readonly SortingGroup group = new();
    readonly SpriteRenderer paper = new(GardenScenery.Ball);
    Meadow meadow = Meadow.Nearest;

    /// <summary>Somebody is playing with it.</summary>
    public bool IsInPlay { get; private set; }

    public Vector2 Here => Object.Position.AsVector2();

    /// <summary>To and fro between two friends. One without a friend plays with itself.</summary>
    internal Story PlayWith(Bunny bunny, Bunny? friend)
    {
        if (IsInPlay)
        {
            bunny.Play("leap");
            yield return Wait.Seconds(1.5f);
            yield break;
        }
        IsInPlay = true;
        room.Remarks.Note(bunny, "ball");
        try
        {
            (meadow, var player) = (bunny.Meadow, bunny);
            yield return Fly(FeetOf(bunny), 0.5f);
            for (var pass = 0; pass < Passes; pass++)
            {
                player.LookAt(() => Here);
                player.Play("kick");
                yield return Wait.Seconds(0.24f);
                room.Play("BunnyPlayingBall", player.Meadow.Volume);
                var catcher = player == bunny && IsReady(friend) ? friend : bunny;
                catcher.LookAt(() => Here);
                yield return Fly(FeetOf(catcher), player == catcher ? 1.4f : 0.8f);
                player = catcher;
            }
            player.Play("leap");
            yield return Wait.Seconds(1.2f);
        }
        finally
        {
            IsInPlay = false;
        }
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        room.Play("BunnyPlayingBall");
        if (IsInPlay)
            paper.PunchScale(0.2f, 0.4f, vibrato: 5);
        else
        {
            var place = meadow.AnySpot();
            Fly(place, 1.2f);
            room.Call(place);
        }
    }

    protected override void OnCreated()
    {
        Object.Add(group);
        Object.Put("Shadow", new SpriteRenderer(GardenScenery.BallShadow));
        Object.Put("Paper", paper, new Vector2(0, Radius));
        Object.Add(new BoxCollider(1.2f, 1.2f) { Offset = new(0, Radius) });
        Object.Add(Cue.Tap(CueRole.Toy));
    }

    protected override void LateUpdate() => group.Order = meadow.OrderAt(Here.Y) + 1;

    bool IsReady([NotNullWhen(true)] Bunny? friend) =>
        friend is { IsBusy: false, IsAsleep: false } && friend.Meadow == meadow;

    static Vector2 FeetOf(Bunny bunny) =>
        bunny.Meadow.Keep(bunny.Here + new Vector2(0.62f * bunny.Meadow.Size, -0.06f));

    /// <summary>Its shadow stays on the ground.</summary>
    Tween Fly(Vector2 place, float height)
    {
        Tweens.Of(paper.Object).Kill();
        paper.Object.LocalPosition = new Vector3(0, Radius, 0);
        paper.JumpTo(new Vector2(0, Radius), height, RollingSeconds, local: true);
        paper.TurnBy((place.X - Here.X) * -110, RollingSeconds);
        this.ScaleTo(meadow.Size, RollingSeconds);
        return this.MoveTo(place, RollingSeconds).Eased(Ease.Linear);
    }
}
