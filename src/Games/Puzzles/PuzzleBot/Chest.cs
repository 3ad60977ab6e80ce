using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>Where Patch keeps its pieces. The little door hangs on one hinge.</summary>
sealed class Chest : InteractableObject
{
    // The order of the picture on top: whatever slides past covers it.
    const int Behind = 4;

    static readonly Vector2 hinge = new(-1.3f, 1.75f);
    static readonly Vector2 top = new(0, 5.4f);

    StageObject door = null!;

    public void Rattle()
    {
        Sounds.PuzzleBotWaiting.Play();
        door.ShakeTurn(9, 0.9f, vibrato: 9);
    }

    /// <summary>The pieces fly out.</summary>
    public Beat Open()
    {
        Sounds.Locked.Play();
        foreach (var (i, bit) in BenchPictures.Bits.Index())
        {
            var flying = Object.Put("Bit", new SpriteRenderer(bit) { Order = 5 }, new Vector2(0, 1.6f)).Object;
            flying.TurnBy(i % 2 == 0 ? 500 : -500, 1.4f);
            flying.JumpTo(new Vector2(-4 + 2.6f * i, -5), 6, 1.4f, local: true).Then(flying.Destroy);
        }
        return Spring();
    }

    public Beat Spring() => door.ScaleXTo(-0.35f, 0.4f).Eased(Ease.OutBack);

    /// <summary>The mended picture stands there for all to see.</summary>
    public Beat PutOn(SpriteRenderer picture) =>
        picture
            .MoveTo(Object.Position.AsVector2() + top, 0.9f)
            .With(picture.ScaleTo(0.52f, 0.9f))
            .Then(() => picture.Order = Behind);

    /// <summary>It hangs straight again.</summary>
    public Beat Shut()
    {
        Sounds.Locked.Play();
        return door.ScaleXTo(1, 0.4f).Eased(Ease.OutBack).With(door.TurnTo(0, 0.4f));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Put("Inside", new SpriteRenderer(BenchPictures.Chest));
        door = Object.Put("Door", new SpriteRenderer(BenchPictures.Door) { Order = 3 }, hinge).Object;
        door.LocalAngle = -4;
        // Small fingers aim at the door and land beside it.
        Object.Add(new BoxCollider(6, 6) { Offset = new Vector2(0, 2) });
    }

    protected override void OnStartPointerDown() => Sounds.Tap.Play();
}
