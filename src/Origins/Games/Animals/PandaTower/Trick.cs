/*
 * Holds three building lessons, each a pair of block lists with a spoken line apiece, and the
 * sheet that plays them. Show lowers the sheet, runs ShowBoth beside a watch for a tap, and raises
 * the sheet again; ShowBoth has Build put up the falling tower first and the standing one after
 * it. Build and Show share the tower field, and a tap reaches Show through isSkipped. Two shows on
 * one sheet must therefore follow one another and not overlap.
 */
using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>A building trick, which the panda shows on a sheet beside it: first what falls, then what stands.</summary>
sealed record Trick(Sounds Wrong, IReadOnlyList<Placed> Falling, Sounds Right, IReadOnlyList<Placed> Standing)
{
    /// <summary>
    /// Sizes are in cells, while the columns and rows below count in half cells: a small block is 1
    /// high, so the next one sits 2 rows up, and on a large one it sits 4 up. A small block in
    /// column 2 and a plank in column 0 both have their middle at 3.
    /// </summary>
    static readonly BlockKind small = new(BlockShape.Square, 1, 1);
    static readonly BlockKind large = new(BlockShape.Square, 2, 2);
    static readonly BlockKind plank = new(BlockShape.Rectangle, 3, 1);

    /// <summary>A thin column needs a long block in between.</summary>
    public static Trick SmallBlocks { get; } =
        new(
            Sounds.SmallBlock1,
            [new(small, 2, 0), new(small, 2, 2), new(small, 2, 4), new(small, 2, 6)],
            Sounds.SmallBlock2,
            [new(small, 2, 0), new(small, 2, 2), new(plank, 0, 4), new(small, 2, 6)]
        );

    /// <summary>The big ones go below.</summary>
    public static Trick BigBlocks { get; } =
        new(
            Sounds.BigBlock1,
            [new(small, 2, 0), new(large, 0, 2)],
            Sounds.BigBlock2,
            [new(large, 1, 0), new(small, 2, 4)]
        );

    /// <summary>Some here, some there.</summary>
    public static Trick OneSide { get; } =
        new(
            Sounds.Balance1,
            [new(small, 2, 0), new(plank, 0, 2), new(small, 0, 4), new(small, 0, 6)],
            Sounds.Balance2,
            [new(small, 2, 0), new(plank, 0, 2), new(small, 0, 4), new(small, 4, 4)]
        );
}

/// <summary>The sheet on which tricks are shown. It hangs above the panda.</summary>
sealed class TrickSheet : Component
{
    const int Order = Grove.PandaOrder + 5;
    const float Cell = 0.62f;
    const float Away = 7;
    const float Tipped = 64;

    static readonly Vector2 foot = new(-0.95f, -1.5f);

    // What falls needs room beside it.
    static readonly Vector2 aside = new(0.6f, 0);

    /// <summary>
    /// Set by Build; Show removes it when a tap cuts Build short.
    /// </summary>
    StageObject? tower;
    bool isSkipped;

    /// <summary>Whoever knows it already taps it away.</summary>
    public Story Show(Trick trick)
    {
        Sounds.PopUp.Play();
        yield return Object.MoveBy(new Vector2(0, -Away), 0.6f).Eased(Ease.OutBack);
        // Reset only once the sheet hangs still, so a tap while it slides down skips nothing.
        isSkipped = false;
        var showing = StartRoutine(ShowBoth(trick));
        yield return Wait.Any(showing, Wait.Until(() => isSkipped));
        showing.Stop();
        // Either line may be sounding when the tap comes, so both are stopped.
        trick.Wrong.Stop();
        trick.Right.Stop();
        tower?.Destroy();
        yield return Object.MoveBy(new Vector2(0, Away), 0.5f).Eased(Ease.InBack);
    }

    protected override void OnCreated()
    {
        // It waits 7 units above its place, the same distance that Show moves it down and up
        // again.
        Object.LocalPosition += new Vector3(0, Away, 0);
        Object.Add(new SpriteRenderer(Grove.Sketch) { Order = Order });
        Object.Add(new Toy(() => isSkipped = true));
    }

    Story ShowBoth(Trick trick)
    {
        yield return Wait.For(Build(trick.Falling, trick.Wrong, stands: false));
        yield return Wait.For(Build(trick.Standing, trick.Right, stands: true));
    }

    Story Build(IReadOnlyList<Placed> blocks, Sounds line, bool stands)
    {
        var paints = Grove.Paints("");
        tower = new StageObject("Sketch", Object) { LocalPosition = new Vector3(stands ? foot : foot + aside, 0) };
        // What tips turns about the upper edge of the lowest one.
        var hinge = new StageObject("Hinge", tower)
        {
            LocalPosition = new Vector3(blocks[0].Column, blocks[0].Top, 0) * Cell / Placed.Halves,
        };
        var words = line.Play();
        foreach (var (i, block) in blocks.Index())
        {
            var middle =
                new Vector2(block.Column + block.Kind.Width, block.Row + block.Kind.Height) * Cell / Placed.Halves;
            // The first block hangs on the tower and the others on the hinge, so their places are
            // taken relative to it. Turning the hinge then tips all but the lowest block.
            var at = i == 0 ? middle : middle - hinge.LocalPosition.AsVector2();
            var paper = new SpriteRenderer(Grove.Of(block.Kind)) { Order = Order + 1, Colour = paints[i] };
            (i == 0 ? tower : hinge).Put("Block", paper, at + new Vector2(0, 1)).Sized(Cell);
            Sounds.Land.Play();
            yield return paper.MoveTo(at, 0.25f, local: true).Eased(Ease.InQuad);
        }
        if (stands)
            Particles.Burst(ParticleKind.Stars, hinge.Position.AsVector2());
        else
        {
            Sounds.Topple.Play();
            yield return hinge.TurnTo(Tipped, 0.7f).Eased(Ease.InQuad);
        }
        // The line began before the first block fell; the tower stays until it has been spoken to
        // the end.
        yield return words;
        yield return Wait.Seconds(0.6f);
        tower.Destroy();
    }
}
