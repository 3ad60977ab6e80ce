using Corvanta.Look.Games.LetterRun;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>All that one look of the run has of its own.</summary>
abstract class Land
{
    /// <summary>So often a thing is caught until its slot is full.</summary>
    public const int Quarters = 4;

    /// <summary>From the middle of one slot of the tray to the next.</summary>
    public const float SlotGap = SlotRadius * 2.3f / Screen.PixelsPerUnit;

    protected const int Far = -90;
    protected const int Middle = -80;
    protected const int Near = -70;
    protected const int Floor = -10;

    const float SlotRadius = 66;
    const int MostSlots = 4;

    readonly string parts;
    readonly float[] standHeights;
    readonly Sprite[] boards;
    readonly Sprite[] filled;

    /// <param name="parts">What the kind of answers, stands and hurdles is called.</param>
    /// <param name="standHeights">In pixels, the lowest first.</param>
    protected Land(string sheet, string parts, params float[] standHeights)
    {
        (Sheet, this.parts, this.standHeights) = (new Sheet(sheet), parts, standHeights);
        Plate = Sheet.Add("plate", c => DrawPlate(c, Token.Radius * Screen.PixelsPerUnit, isDim: false), lift: 8);
        Glow = Sheet.Add("glow", c => Cut(c, Star(0, 0, 136, 20, .85f, -84, 5), "#FFF0C0", 6), lift: 3);
        Stands = [.. standHeights.Select(height => Sheet.Add($"stand {height}", c => DrawStand(c, height)))];
        Hurdle = Sheet.Add("hurdle", DrawHurdle);
        boards = [.. Enumerable.Range(1, MostSlots).Select(AddBoard)];
        filled =
        [
            .. Enumerable.Range(0, Quarters + 1).Select(count => Sheet.Add($"filled {count}", c => Fill(c, count))),
        ];
    }

    public Sheet Sheet { get; }

    public abstract Puppet Runner { get; }

    /// <summary>So many times as large as it is drawn.</summary>
    public virtual float RunnerSize => 0.95f;

    /// <summary>Who runs, and is heard.</summary>
    public abstract string Speaker { get; }

    /// <summary>The look that its sounds have in the table.</summary>
    public abstract string Sounds { get; }

    /// <summary>What an answer is written on. Its middle is the pivot.</summary>
    public Sprite Plate { get; }

    public Sprite Glow { get; }

    /// <summary>What answers stand on, from the lowest to the highest.</summary>
    public IReadOnlyList<Sprite> Stands { get; }

    public Sprite Hurdle { get; }

    /// <summary>Answers bear a letter or a picture. Otherwise their colour tells what they are.</summary>
    public virtual bool HasLettering => true;

    /// <summary>What comes along behind the figure, in lands where one thing is looked for at a time.</summary>
    public Sprite? Cart { get; protected init; }

    /// <summary>On the cart: where it shows what is looked for.</summary>
    public Vector2 Patch { get; protected init; }

    /// <summary>On the cart: where it is loaded.</summary>
    public Vector2 Rim { get; protected init; }

    /// <summary>Of what an answer is written on.</summary>
    public virtual Rgba TintOf(StandardCurriculumData item) => Rgba.White;

    /// <summary>Of the picture on an answer.</summary>
    public virtual Rgba InkOf(StandardCurriculumData item) => Rgba.White;

    /// <summary>The tray, with so many hollows.</summary>
    public Sprite Board(int slots) => boards[Math.Clamp(slots, 1, MostSlots) - 1];

    /// <summary>What is to be caught, with so many quarters of it in colour.</summary>
    public Sprite Filled(int quarters) => filled[quarters];

    /// <summary>Of a stand, above the ground.</summary>
    public float TopOf(int stand) => standHeights[stand] / Screen.PixelsPerUnit;

    /// <summary>Back to front, up to the ground.</summary>
    public abstract void PutScenery(StageObject stage, Track track);

    /// <summary>The first colour that the lesson gives it.</summary>
    protected static Rgba ColourOf(StandardCurriculumData item) =>
        item.Colors is [var first, ..] && Rgba.TryParse(first, out var colour) ? colour : Rgba.White;

    protected virtual void DrawPlate(SKCanvas c, float radius, bool isDim)
    {
        RunnerParts.Token(c, parts, 0, 0, radius, "", state: isDim ? 2 : 0);
        if (isDim)
            Craft.Fill(c, Oval(0, 0, radius * .8f), "#8E86A4", .4f);
    }

    protected virtual void DrawStand(SKCanvas c, float height) => RunnerParts.Stand(c, parts, 0, 0, 190, height);

    protected virtual void DrawHurdle(SKCanvas c) => RunnerParts.Hurdle(c, parts, 0, 0, .84f);

    protected static void DrawCoin(SKCanvas c)
    {
        Cut(c, Oval(0, 0, 40), Tone(Colour.Marigold, -.14f), 6);
        Cut(c, Oval(0, 0, 31), Colour.Marigold, 2);
        Cut(c, Star(0, 0, 20), Tone(Colour.Marigold, .4f), 2);
    }

    protected static void PutSky(StageObject stage, Sprite sky) =>
        stage.Put("Sky", new SpriteRenderer(sky) { Order = Far - 10 }, Screen.Spot(0, 0));

    /// <summary>
    /// A piece of torn ground that begins as it ends, so that it goes on in the next one, with whatever stands behind its
    /// edge.
    /// </summary>
    protected Sprite AddGround(
        string name,
        float length,
        float top,
        string colour,
        Print? print = null,
        float wave = 12,
        Action<SKCanvas>? behind = null
    )
    {
        const float joint = 2;
        return Sheet.Add(name, Draw, area: new SKRect(0, behind == null ? top - 50 : 200, length + joint, 1200));

        void Draw(SKCanvas c)
        {
            behind?.Invoke(c);
            List<float> edge = [];
            for (var x = -length / 2; x <= length * 1.5f; x += length / 4)
                edge.AddRange([x, top + wave * MathF.Cos(x / length * MathF.Tau)]);
            TornWide(c, Blob([.. edge, length * 1.5f, 1500, -length / 2, 1500]), colour, 8, 7, print);
        }
    }

    Sprite AddBoard(int slots) =>
        Sheet.Add(
            $"board {slots}",
            c => RunnerParts.Tray(c, parts, 0, 0, SlotRadius, slots, [], top: -420),
            area: new SKRect(-420, -420, 420, 130)
        );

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
