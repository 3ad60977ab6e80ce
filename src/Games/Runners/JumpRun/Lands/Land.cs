using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>All that one look of the run has of its own.</summary>
abstract class Land
{
    protected const int Far = -90;
    protected const int Middle = -80;
    protected const int Near = -70;
    protected const int Floor = -10;

    const int InFront = 55;
    const float LeavesPiece = 1640;

    readonly float[] standHeights;
    readonly Sprite[] leaves;

    /// <param name="standHeights">In pixels, the lowest first.</param>
    protected Land(string sheet, params float[] standHeights)
    {
        (Sheet, this.standHeights) = (new Sheet(sheet), standHeights);
        Plate = Sheet.Add("plate", c => DrawPlate(c, Token.Radius * Screen.PixelsPerUnit), lift: 8);
        Glow = Sheet.Add("glow", c => c.Cut(Star(0, 0, 136, 20, .85f, -84, 5), "#FFF0C0", 6), lift: 3);
        Stands = [.. standHeights.Select(height => Sheet.Add($"stand {height}", c => DrawStand(c, height)))];
        Hurdle = Sheet.Add("hurdle", DrawHurdle);
        leaves = [Sheet.Add("leaves", DrawLeaves, area: new SKRect(0, 1030, LeavesPiece, 1200))];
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

    /// <summary>Of what an answer is written on.</summary>
    public virtual Rgba TintOf(StandardCurriculumData item) => Rgba.White;

    /// <summary>Of the picture on an answer.</summary>
    public virtual Rgba InkOf(StandardCurriculumData item) => Rgba.White;

    /// <summary>Of a stand, above the ground.</summary>
    public float TopOf(int stand) => standHeights[stand] / Screen.PixelsPerUnit;

    /// <summary>Back to front, up to the ground.</summary>
    public abstract void PutScenery(StageObject stage, Track track);

    /// <summary>The first colour that the lesson gives it.</summary>
    protected static Rgba ColourOf(StandardCurriculumData item) =>
        item.Colors is [var first, ..] && Rgba.TryParse(first, out var colour) ? colour : Rgba.White;

    /// <summary>What an answer is written on.</summary>
    protected abstract void DrawPlate(SKCanvas c, float radius);

    /// <summary>On the ground, and so many pixels high.</summary>
    protected abstract void DrawStand(SKCanvas c, float height);

    /// <summary>To be jumped over: about 240 pixels wide, and not higher than 150.</summary>
    protected abstract void DrawHurdle(SKCanvas c);

    /// <summary>A round plate with a calm middle, on which a letter is easy to read.</summary>
    protected static void DrawDisc(SKCanvas c, float radius, SKPath outline, string rim, Print print)
    {
        c.Cut(outline, rim, 8, print);
        c.Cut(Oval(0, 0, radius * .86f), Tone(rim, .5f), 3);
        c.Cut(Oval(0, 0, radius * .79f), Colour.Cream, 1.5f, null, .4f);
    }

    /// <summary>The same in gold.</summary>
    protected static void DrawGoldenDisc(SKCanvas c, float radius) =>
        DrawDisc(
            c,
            radius,
            Oval(0, 0, radius),
            Colour.Marigold,
            Stripes(Tone(Colour.Marigold, .25f), radius * .08f, radius * .3f, 45, .4f)
        );

    protected static void DrawCoin(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 40), Tone(Colour.Marigold, -.14f), 6);
        c.Cut(Oval(0, 0, 31), Colour.Marigold, 2);
        c.Cut(Star(0, 0, 20), Tone(Colour.Marigold, .4f), 2);
    }

    protected static void PutSky(StageObject stage, Sprite sky) =>
        stage.Put("Sky", new SpriteRenderer(sky) { Order = Far - 10 }, Screen.Spot(0, 0));

    /// <summary>Dark leaves along the lower edge, nearer than everything else. They go by the fastest.</summary>
    protected void PutLeaves(StageObject stage, Track track) =>
        stage.Put("Leaves", new Strip(track, leaves, LeavesPiece / Screen.PixelsPerUnit, share: 1.4f, order: InFront));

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
            c.TornWide(Blob([.. edge, length * 1.5f, 1500, -length / 2, 1500]), colour, 8, 7, print);
        }
    }

    static void DrawLeaves(SKCanvas c)
    {
        const string pine = "#1F3F4A";
        const string night = "#2A2A4C";
        Props.BigLeaf(c, 300, 1290, .62f, 24, pine);
        Props.Fern(c, 420, 1290, .6f, -8, night);
        Props.BigLeaf(c, 500, 1310, .5f, -36, pine);
        Props.Fern(c, 1180, 1300, .56f, 14, night);
        Props.BigLeaf(c, 1290, 1300, .54f, -16, pine);
    }
}
