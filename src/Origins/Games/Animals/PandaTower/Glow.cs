/*
 * Answers the coach with light on the grid. The public methods choose cells out of All, which
 * leaves out lanterns, and Blink or Rise starts one Flash routine for each. Flash makes the light
 * of a cell on first use and keeps it in lights, shrunk to nothing between flashes, while a ghost
 * is made anew and destroyed after its time.
 */
using Cell = (int Column, int Row);
using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>Lights up cells of the grid, and shows a pale block where one would fit.</summary>
sealed class Glow(Site site) : Component
{
    const float Up = 0.2f;
    /// <summary>
    /// Shorter than one flash of about 0.2 + 0.35 + 0.2 seconds, so several rows shine at once as
    /// the light climbs.
    /// </summary>
    const float BetweenRows = 0.16f;
    const float Lit = 0.35f;
    const float GhostSeconds = 1.4f;

    static readonly Rgba pale = new(1, 1, 1, 0.6f);

    readonly Dictionary<Cell, StageObject> lights = [];

    /// <summary>
    /// Column by column, each from the ground up. The query runs anew at each use.
    /// </summary>
    IEnumerable<Cell> All =>
        Enumerable
            .Range(0, site.Level.Width)
            .SelectMany(column => Enumerable.Range(0, site.Level.Height).Select(row => new Cell(column, row)))
            .Except(site.Level.Lanterns);

    /// <summary>Here a tower begins.</summary>
    public void FirstRow() => Blink(All.Where(cell => cell.Row == 0));

    public void UnderLeaves() =>
        Blink(All.Where(cell => cell.Row == site.Level.Height - 1 && site.Level.Leaves.Contains(cell.Column)));

    /// <summary>All around, for who has missed the grid.</summary>
    public void Outline() =>
        Blink(
            All.Where(cell =>
                cell.Column == 0
                || cell.Column == site.Level.Width - 1
                || cell.Row is 0
                || cell.Row == site.Level.Height - 1
            )
        );

    /// <summary>Where something could stand now.</summary>
    public void FreePlaces(IReadOnlyList<Placed> pile) =>
        Blink(
            Enumerable
                .Range(0, site.Level.Width)
                .Select(column => (column, Top: TopOf(pile, column)))
                .Where(each => each.Top != null)
                .Select(each => new Cell(each.column, each.Top!.Value))
                .Intersect(All)
        );

    /// <summary>The way up to the leaves, row after row.</summary>
    public Story Rise()
    {
        // GroupBy keeps the order in which All first yields each row, and does not sort.
        foreach (var row in All.Where(cell => site.Level.Leaves.Contains(cell.Column)).GroupBy(cell => cell.Row))
        {
            Sounds.Blink.Play();
            foreach (var cell in row)
                StartRoutine(Flash(cell, 1));
            yield return Wait.Seconds(BetweenRows);
        }
    }

    /// <summary>This would fit here.</summary>
    public Story Ghost(Placed block, Rgba paint)
    {
        // Tinted in the paint of the block but paler, and one order beneath the real blocks.
        var paper = new SpriteRenderer(Grove.Of(block.Kind)) { Colour = paint * pale, Order = Grove.BlockOrder - 1 };
        var ghost = Object.Put("Ghost", paper, site.MiddleOf(block)).Sized(site.Cell);
        ghost.PunchScale(0.1f, GhostSeconds, vibrato: 3);
        yield return Wait.Seconds(GhostSeconds);
        ghost.Object.Destroy();
    }

    // None where only the other half fits, or nothing.
    static int? TopOf(IReadOnlyList<Placed> pile, int column)
    {
        // The highest block that covers any part of the column, or null over bare ground. Half
        // cells are compared, so a block between two cells counts for both.
        var above = pile.Where(block =>
                block.Column < (column + 1) * Placed.Halves && block.Right > column * Placed.Halves
            )
            .MaxBy(block => block.Top);
        // Rounds half cells up to a whole row: a top of 2 gives row 1, a top of 3 gives row 2,
        // bare ground gives row 0. A full column gives a row above the grid, which Intersect in
        // FreePlaces drops.
        return above is { Kind: { IsLowerHalf: true } or { Shape: BlockShape.Pyramid } }
            ? null
            : ((above?.Top ?? 0) + 1) / Placed.Halves;
    }

    void Blink(IEnumerable<Cell> cells)
    {
        // Sounds once for the whole group, not for each cell.
        Sounds.Blink.Play();
        foreach (var cell in cells.ToList())
            StartRoutine(Flash(cell, times: 3));
    }

    Story Flash(Cell cell, int times)
    {
        // Later flashes of the same cell find this light again, so there is at most one for each
        // cell.
        if (!lights.TryGetValue(cell, out var light))
        {
            var paper = new SpriteRenderer(Grove.Light) { Order = 2 };
            light = lights[cell] = Object.Put("Light", paper, site.MiddleOf(cell.Column, cell.Row)).Object;
            light.LocalScale = new Vector3(0, 0, 1);
        }
        for (var time = 0; time < times; time++)
        {
            yield return light.ScaleTo(site.Cell, Up).Eased(Ease.OutBack);
            yield return Wait.Seconds(Lit);
            yield return light.ScaleTo(0, Up);
        }
    }
}
