/*
 * Supplies the laboratory's sprites, places and closing effects. The static fields register every
 * drawing once on a shared sheet, mostly through LabParts and MachinePaper, and the overrides hand
 * these out by number of parts or kind of piece. The machine is drawn at rest, and the dial, the
 * lit parts and the socket in turn are separate sprites to be laid over it, so their measures have
 * to agree with LabParts.Collider. An instance has no state of its own.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>Robin's laboratory: batteries feed a machine with dials.</summary>
sealed class Laboratory : Dressing
{
    static readonly string[] colours = [Colour.Leaf, Colour.Teal, Colour.Lilac, Colour.Coral];
    static readonly string body = Tone(Colour.Plum, .1f);
    static readonly SoundTable lines = SoundTable.Named("SyllableCollider.Timelines");

    /// <summary>
    /// Static fields are set from top to bottom, so the sheet has to stand above all that is added
    /// to it, and colours above the batteries.
    /// </summary>
    static readonly Sheet sheet = new("syllable-laboratory");
    static readonly Sprite backdrop = sheet.Add("backdrop", DrawBackdrop, area: Sheet.WholeScreen);
    static readonly Sprite bench = sheet.Add("bench", DrawBench, area: new SKRect(0, 1060, 1920, 1200));
    static readonly Sprite lit = sheet.Add("lit", c => MachinePaper.DrawLit(c, "#FFE7B4"));
    static readonly Sprite label = MachinePaper.AddLabel(sheet);
    static readonly Sprite now = sheet.Add("now", c => LabParts.Socket(c, 0, 0, 1, "#5B3340", now: true));
    static readonly Sprite dial = sheet.Add("dial", DrawDial);
    static readonly Sprite[] machines = MachinePaper.ForEachLength(sheet, DrawMachine);
    /// <summary>
    /// Drawn without text, as the letters go on separately at LettersHeight.
    /// </summary>
    static readonly Sprite[] batteries =
    [
        .. colours.Select(
            (colour, i) =>
                sheet.Add($"battery {i}", c => LabParts.Battery(c, 0, 0, 1, "", colour, shadow: false), lift: 8)
        ),
    ];
    static readonly Sprite connected = sheet.Add(
        "battery lit",
        c => LabParts.Battery(c, 0, 0, 1, "", Colour.Marigold, lit: true, shadow: false)
    );

    public override Sheet Paper => sheet;
    public override Puppet HostPuppet => Robin.Front;
    public override Sprite Backdrop => backdrop;
    public override Sprite Front => bench;
    public override Sprite Lit => lit;
    public override Sprite Label => label;
    public override Sprite Now => now;
    public override Sprite Wheel => dial;
    public override SoundTable Lines => lines;
    /// <summary>
    /// Has to meet the battery's blank label, whose middle is drawn 109 above the foot. StoneCircle
    /// pairs 1.02 with 122, the same ratio of about 120 to one.
    /// </summary>
    public override float LettersHeight => 0.91f;
    public override bool MixesWords => true;

    public override string GreetingFor(bool isOfSounds) => "TheLab.IntroTimeline";

    /// <summary>
    /// Counts from one part, which is at index 0; a number outside 1 to Layout.MostParts throws.
    /// </summary>
    public override Sprite MachineFor(int parts) => machines[parts - 1];

    /// <summary>
    /// Kinds wrap around the four colours, so 5 gives the same as 1. Once lit, a battery loses its
    /// own colour, and all kinds share one sprite.
    /// </summary>
    public override Sprite PieceOf(int kind, bool isLit) => isLit ? connected : batteries[kind % batteries.Length];

    /// <summary>
    /// The same 96 and -476 as in Collider, so the turning dials cover the painted ones. Change
    /// them together.
    /// </summary>
    public override IEnumerable<Vector2> WheelPlaces(int parts)
    {
        var side = Layout.WidthOf(parts) / 2 + 96;
        return [Layout.On(-side, -476), Layout.On(side, -476)];
    }

    public override Actor MakeHost() => new Actor(Robin.Front).SpeaksAs("Robin");

    /// <summary>In a row on the bench.</summary>
    public override Vector2 GalleryPlace(int picture, int of) =>
        Screen.Spot(960 + (picture - (of - 1) / 2f) * 330, 1010);

    /// <summary>The machine glows and hums, and all flasks bubble over.</summary>
    public override Beat End(SpriteRenderer backdrop, SpriteRenderer front, Machine machine)
    {
        // Each place is 130 above a shelf in DrawBackdrop, amid its flasks, and has to move along
        // with it.
        foreach (var flasks in new[] { Screen.Spot(200, 300), Screen.Spot(1730, 390) })
            Particles.Burst(ParticleKind.Bubbles with { Duration = 3 }, flasks);
        // The confetti and the three seconds of work are started but not waited for; the beat that
        // is returned is that of the glow alone.
        Particles.Burst(ParticleKind.Confetti, Layout.MachinePlace + new Vector2(0, 5));
        machine.Work(seconds: 3);
        return machine.Glow();
    }

    /// <summary>
    /// A new array holds only zeros, so all shutters, cables and knobs are off, and -1 leaves every
    /// socket without its turn.
    /// </summary>
    static void DrawMachine(SKCanvas c, int parts) =>
        LabParts.Collider(c, 0, 0, 1, "butterfly", new float[parts], -1, body);

    static void DrawDial(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 68), Colour.Cream, 2);
        for (var blade = 0; blade < 6; blade++)
            using (c.At(0, 0, rot: blade * 60))
                c.Cut(D("M0 0 L-17 -56 Q0 -63 17 -56Z"), blade % 2 == 0 ? Colour.Marigold : Colour.Teal, 2);
        c.Brad(0, 0, 15);
    }

    static void DrawBackdrop(SKCanvas c)
    {
        Look.Paper.Backdrop.Sky(c, "#BFE0CF", "#DDEBD0", 800, Check("#8FC3B5", 92, .28f));
        // x is the shelf's middle and y its upper edge. The flasks below use the same y as their
        // foot, and the threads start above the screen.
        foreach (var (x, y) in new[] { (200f, 430f), (1730f, 520f) })
        {
            c.Thread(x - 126, -40, y);
            c.Thread(x + 126, -40, y);
            c.Cut(Box(x - 150, y, 300, 24, 5), Colour.Kraft, 8, Wood(Colour.Bark, 8));
        }
        LabParts.Flask(c, 112, 430, 1, Colour.Coral);
        LabParts.Flask(c, 208, 430, 1, Colour.Marigold, 2);
        LabParts.Flask(c, 292, 430, .94f, Colour.Lilac, 1);
        LabParts.Flask(c, 1640, 520, .94f, Colour.Leaf, 1);
        LabParts.Flask(c, 1732, 520, .9f, Colour.Coral, 2);
        LabParts.Flask(c, 1820, 520, .86f, Colour.Teal);
        Look.Paper.Backdrop.Floor(c, 800, "#8EB9A6", Prints.Boards(Colour.Teal), Colour.Cream);
        c.Ground(960, 850, 900);
        Props.Valance(c, 1920);
    }

    /// <summary>
    /// The planks run 30 past both sides and below the bottom of the screen, so that no cut end is
    /// seen.
    /// </summary>
    static void DrawBench(SKCanvas c)
    {
        c.Cut(Box(-30, 1106, 1980, 130, 4), Colour.Kraft, 14, Wood(Colour.Bark, 17, .4f));
        c.Cut(Box(-30, 1094, 1980, 30, 6), Tone(Colour.Kraft, .3f), 8);
    }
}
