using Corvanta.Look.Games.LetterRun;
using SkiaSharp;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>All that one look of the run has of its own.</summary>
abstract class Land
{
    /// <summary>How high the stands are, in pixels.</summary>
    static readonly float[] standHeights = [36, 90, 140];

    /// <summary>So often a thing is caught until its slot is full.</summary>
    public const int Quarters = 4;

    /// <summary>From the middle of one slot of the tray to the next.</summary>
    public const float SlotGap = SlotRadius * 2.3f / 120;

    const float SlotRadius = 66;
    const int MostSlots = 4;

    readonly string parts;
    readonly Sprite[] boards;
    readonly Sprite[] filled;

    /// <param name="parts">What the kind of answers, stands and hurdles is called.</param>
    protected Land(string sheet, string parts)
    {
        (Sheet, this.parts) = (new Sheet(sheet), parts);
        Plate = Sheet.Add("plate", c => DrawPlate(c, Token.Radius * 120, isDim: false), lift: 8);
        Glow = Sheet.Add("glow", c => Craft.Cut(c, Craft.Star(0, 0, 118, 20, .85f, -84, 5), "#FFF0C0", 6), lift: 3);
        Stands =
        [
            .. standHeights.Select(height =>
                Sheet.Add($"stand {height}", c => RunnerParts.Stand(c, parts, 0, 0, 190, height))
            ),
        ];
        boards =
        [
            .. Enumerable
                .Range(1, MostSlots)
                .Select(count =>
                    Sheet.Add(
                        $"board {count}",
                        c => RunnerParts.Tray(c, parts, 0, 0, SlotRadius, count, [], top: -420),
                        area: new SKRect(-420, -420, 420, 130)
                    )
                ),
        ];
        filled =
        [
            .. Enumerable.Range(0, Quarters + 1).Select(count => Sheet.Add($"filled {count}", c => Fill(c, count))),
        ];
        Hurdles = [Sheet.Add("hurdle", c => RunnerParts.Hurdle(c, parts, 0, 0, .8f))];
    }

    public Sheet Sheet { get; }

    public abstract Puppet Runner { get; }

    /// <summary>Who runs, and what its lines are called in the table.</summary>
    public abstract string Speaker { get; }

    public abstract string Sounds { get; }

    /// <summary>What an answer is written on. Its middle is the pivot.</summary>
    public Sprite Plate { get; }

    public Sprite Glow { get; }

    public Sprite Board(int slots) => boards[Math.Clamp(slots, 1, MostSlots) - 1];

    /// <summary>What is to be caught, with so many quarters of it in colour.</summary>
    public Sprite Filled(int quarters) => filled[quarters];

    /// <summary>Of a stand, above the ground.</summary>
    public static float TopOf(int stand) => standHeights[stand] / Screen.PixelsPerUnit;

    /// <summary>From the lowest to the highest.</summary>
    public IReadOnlyList<Sprite> Stands { get; }

    public IReadOnlyList<Sprite> Hurdles { get; protected init; }

    /// <summary>Back to front, up to the ground.</summary>
    public abstract void PutScenery(StageObject stage, Track track);

    protected virtual void DrawPlate(SKCanvas c, float radius, bool isDim) =>
        RunnerParts.Token(c, parts, 0, 0, radius, "", state: isDim ? 2 : 0);

    // Like a glass that is filled from below.
    void Fill(SKCanvas c, int quarters)
    {
        const float radius = SlotRadius * .92f;
        DrawPlate(c, radius, isDim: true);
        c.ClipRect(new SKRect(-radius * 1.3f, radius * (1 - 2f * quarters / Quarters), radius * 1.3f, radius * 1.3f));
        if (quarters > 0)
            DrawPlate(c, radius, isDim: false);
    }
}
