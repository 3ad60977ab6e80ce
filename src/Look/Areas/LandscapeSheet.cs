using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>
/// A landscape ready for the stage. The wide pictures have their pivot at the centre of the screen. Laid side by side, the
/// strips go on for ever: the hills as they are, those of the ground with every second one mirrored.
/// </summary>
public sealed class LandscapeSheet
{
    /// <summary>In pixels.</summary>
    public const float StripWidth = Round;

    // So that neighbours overlap, and no hairline shows between them.
    const float Seam = 3;
    const string Dusk = "#9694DA";
    const int TreeBits = 100;

    readonly Dictionary<Sprite, Action<SKCanvas>> drawings = [];
    readonly Landscape landscape;

    public LandscapeSheet(string name, Landscape landscape)
    {
        this.landscape = landscape;
        var (theme, hills, ground, isNight) = landscape;
        Sheet = new Sheet($"area-{name}-{(isNight ? "night" : "day")}");
        Sky = AddWide($"Sky {theme.Name} {landscape.SkyColours} {landscape.Seed}", Screen.Width, 0, 830, DrawSky);
        Frame = AddWide("Frame", Screen.Width, 0, 340, c => theme.Frame(c, Screen.Width));
        Hills = AddStrip($"Hills {hills.Name}", 0, 900, landscape.HillsDye, hills.Hills);
        Ground = AddStrip($"Ground {ground.Name}", 690, 1110, landscape.GroundDye, ground.Mid);
        Land = AddStrip("Land", 920, 1240, landscape.LandDye, ground.Land);
        Base = Add("Base", new SKRect(-60, 630, 60, 750), c => c.DrawColor(Rgb(Colour.Cream)));
        Tuft = Add(
            "Tuft",
            new SKRect(-420, -420, 420, 60),
            c =>
            {
                using var _ = c.At(0, -1200);
                DrawTuft(c);
            }
        );
        Raft = Add("Raft", new SKRect(-140, -40, 140, 70), DrawRaft);
        Bits = [.. Enumerable.Range(0, 8).Select(AddBit)];
        TallBits = [.. Enumerable.Range(TreeBits, 3).Select(AddBit)];
    }

    public Sheet Sheet { get; }
    public Sprite Sky { get; }

    /// <summary>The dark leaves or the valance along the top.</summary>
    public Sprite Frame { get; }

    public Sprite Hills { get; }
    public Sprite Ground { get; }

    /// <summary>The nearer half of the ground.</summary>
    public Sprite Land { get; }

    /// <summary>A plain card, one unit wide, just below the screen.</summary>
    public Sprite Base { get; }

    /// <summary>Something dark for the lower edge.</summary>
    public Sprite Tuft { get; }

    /// <summary>To stand on where the ground is water.</summary>
    public Sprite Raft { get; }

    /// <summary>Flowers, shells, pebbles: what lies about.</summary>
    public IReadOnlyList<Sprite> Bits { get; }

    /// <summary>Trees and their like, for the far edge of the ground.</summary>
    public IReadOnlyList<Sprite> TallBits { get; }

    /// <summary>Draws one of its pictures without baking it.</summary>
    public void Draw(SKCanvas c, Sprite picture) => drawings[picture](c);

    void DrawSky(SKCanvas c)
    {
        if (landscape.SkyColours is not var (top, low))
        {
            landscape.Theme.Sky(c, 0, Screen.Width);
            return;
        }
        var seed = landscape.Seed;
        SkyPaper(c, Screen.Width, top, low, Mix("#3E4488", top, .2f), Mix("#9C8FC4", top, .5f), end: 620);
        Heaven(c, 0, Screen.Width, 480 + seed * 370 % 1000, 220, 64 + seed % 4 * 8, seed: seed, low: 220);
    }

    static void DrawRaft(SKCanvas c)
    {
        c.Cut(Box(-104, -14, 208, 24, 11), Colour.Bark, 5, Wood(Colour.Ink, 9, .3f));
        c.Cut(Box(-112, 4, 224, 28, 13), Colour.Kraft, 6, Wood(Colour.Bark, 9));
        c.Cut(Join(Box(-74, -16, 10, 50, 4), Box(62, -16, 10, 50, 4)), Colour.Cream, 2);
    }

    // The frame's two lower corners, pushed together.
    void DrawTuft(SKCanvas c) => landscape.Theme.Frame(c, 1);

    Sprite AddBit(int number) =>
        Add($"Bit {number}", new SKRect(-240, -520, 240, 60), c => landscape.Ground.Bit(c, number));

    Sprite AddStrip(string name, float top, float bottom, string? dye, Backcloth draw) =>
        AddWide(
            $"{name} {dye}",
            StripWidth,
            top,
            bottom,
            c => Dyed(c, dye, k => draw(k, landscape.Seed * 700, StripWidth))
        );

    Sprite AddWide(string name, float width, float top, float bottom, Action<SKCanvas> draw)
    {
        var corner = new SKPoint(-width / 2, -Screen.Height / 2f);
        var area = new SKRect(corner.X - Seam, corner.Y + top, Seam - corner.X, corner.Y + bottom);
        return Add(
            name,
            area,
            c =>
            {
                using var _ = c.At(corner.X, corner.Y);
                draw(c);
            }
        );
    }

    Sprite Add(string name, SKRect area, Action<SKCanvas> draw)
    {
        void Lit(SKCanvas c)
        {
            c.Save();
            c.ClipRect(area);
            InLight(c, landscape.IsNight ? Dusk : null, draw);
            c.Restore();
        }
        var sprite = Sheet.Add(name, Lit, area: area);
        drawings[sprite] = Lit;
        return sprite;
    }
}
