using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// What goes in, and what comes out again.
sealed partial class TalkingBin
{
    const int OnRim = 3;
    const float Gap = 0.05f;

    // For each of them, from the back of the mouth on. What touches its neighbour, or is half hidden, can't be counted.
    static readonly Vector2 room = new(0.74f, 0.56f);
    static readonly Vector2 first = new(0, BinPuppets.Rim + 0.16f);

    readonly List<Load> held = [];

    /// <summary>What the one that counts has in its mouth. It can still be taken out.</summary>
    public IReadOnlyList<Load> Held => held;

    /// <summary>Down it goes.</summary>
    public Story Eat(Load load)
    {
        load.GoDown();
        IsEating = true;
        Open(true);
        load.ScaleTo(load.IsPile ? 0.5f : load.Size * 0.8f, 0.3f);
        yield return load.JumpTo(Mouth, 0.7f, 0.3f);
        load.Order = InsideOrder + 1;
        Sounds.FallsIn.Play();
        yield return load.MoveBy(new Vector2(0, -1.9f * Size), 0.2f).Eased(Ease.InQuad);
        load.Object.Destroy();
        IsEating = false;
        Open(false);
        Munch();
    }

    /// <summary>It looks out over the rim.</summary>
    public void Keep(Load load)
    {
        held.Add(load);
        load.DropTarget = null;
        Sounds.FallsIn.Play();
        Open(true);
        Arrange();
    }

    public void GiveBack(Load load)
    {
        held.Remove(load);
        load.DropTarget = Object;
        load.OriginalSize = new Vector3(load.Size, load.Size, 1);
        Arrange();
        Open(held.Count > 0);
    }

    /// <summary>That was too much: all of it comes out again, and is to be counted anew.</summary>
    public void Burp(IEnumerable<Vector2> spots)
    {
        Sounds.Burp.Play();
        actor.Play("burp");
        Particles.Burst(ParticleKind.Dust, Mouth);
        foreach (var (load, spot) in held.Zip(spots).ToList())
        {
            GiveBack(load);
            load.Order = Beach.InHand;
            load.TurnBy(360, 0.8f);
            load.ScaleTo(load.Size, 0.8f);
            load.JumpTo(spot, 3, 0.8f).Then(() => load.Lie(spot));
        }
    }

    public Story Swallow()
    {
        IsFull = true;
        foreach (var load in held)
        {
            load.GoDown();
            load.MoveBy(new Vector2(0, -1.6f * Size), 0.35f).Eased(Ease.InBack);
        }
        yield return Wait.Seconds(0.36f);
        held.ForEach(load => load.Object.Destroy());
        held.Clear();
        Open(false);
        Munch();
        yield return Wait.Seconds(0.9f);
    }

    public void Hiccup()
    {
        Sounds.Hiccup.Play();
        actor.Play("hiccup");
        Particles.Burst(ParticleKind.Bubbles with { Rate = 0, Burst = 8, Speed = (2, 5) }, Mouth);
    }

    public void Stamp()
    {
        actor.Play("stamp");
        Particles.Burst(
            ParticleKind.Dust with
            {
                Burst = 16,
                Area = new Vector2(3, 0.1f),
            },
            Object.Position.AsVector2()
        );
    }

    /// <summary>Like a firework, so far to one side.</summary>
    public void Spout(float aside)
    {
        Sounds.Spouts.Play();
        actor.Play("hiccup");
        Particles.Burst(
            ParticleKind.Confetti with
            {
                Burst = 26,
                Speed = (3, 9),
                Direction = (0, 360),
            },
            Mouth + new Vector2(1.5f * aside, 1.9f)
        );
    }

    public void Swell(float size)
    {
        Sounds.Swells.Play();
        this.ScaleTo(size, 0.35f).Eased(Ease.OutBack);
    }

    /// <summary>And out of it all again.</summary>
    public Beat Deflate(float size)
    {
        Sounds.Deflates.Play();
        this.PunchTurn(16, 1, vibrato: 9);
        return this.ScaleTo(size, 1).Eased(Ease.InOutSine);
    }

    void Munch()
    {
        Sounds.Munch.Play();
        actor.Play("munch");
    }

    void Arrange()
    {
        foreach (var (i, load) in held.Index())
        {
            var (row, column) = (i / OnRim, i % OnRim);
            var inRow = Math.Min(OnRim, held.Count - row * OnRim);
            var seen = load.Trash.Picture.Bounds;
            var size = Size * Math.Min((room.X - Gap) / seen.Width, (room.Y - Gap) / seen.Height);
            var spot = first + room * new Vector2(column.CenterAlign(inRow), row);
            var place = Object.Position.AsVector2() + spot * Size - size * new Vector2(seen.Centre.X, seen.Min.Y);
            (load.OriginalPosition, load.OriginalSize) = (new Vector3(place, 0), new Vector3(size, size, 1));
            load.Order = Beach.Bins - 1 - row;
            load.MoveTo(place, 0.2f);
            load.ScaleTo(size, 0.2f);
            load.TurnTo(0, 0.2f);
        }
    }
}
