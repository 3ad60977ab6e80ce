/*
 * Builds the paper puppet of the box, with its drawings and motions, as one shared Front. Build
 * hangs the parts on one another, most of them on the body. Looks and motions are plain text, so
 * names must agree: Build lists the looks, DrawBody and DrawMaw parse them, Motions moves the
 * parts by name, and HungryBox asks for looks and motions by string. Each plume is made twice
 * over: AddPlume draws it, and Plume times it within the burst.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ShapeBoxGame;

/// <summary>A box with a face on each of its four sides. Its mouth has the shape of what it wants to eat.</summary>
static class BoxPuppet
{
    const int Plumes = 11;
    /// <summary>
    /// DrawMaw fills a fed mouth with a gem of .86 of this, 113.52 pixels. Bite divides the same by
    /// the 92 of Gems.Radius, about 1.23, so that a gem leaping in grows to the size of the one
    /// drawn there.
    /// </summary>
    const float MouthRadius = 132;

    /// <summary>The middle of its mouth, from its feet.</summary>
    public static readonly Vector2 Mouth = new(0, 226 / 120f);

    /// <summary>How wide its mouth is, next to a gem on its step.</summary>
    public const float Bite = MouthRadius * .86f / Gems.Radius;

    static readonly string[] plumeColours = [Colour.Marigold, Colour.Coral, Colour.Egg, Colour.Cream, Colour.Leaf];

    /// <summary>
    /// This and plumeColours have to stand above Front: static fields are set from top to bottom,
    /// and Build reads both.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("HungryBox", zoom: 1.16f);

    public static readonly Puppet Front = Build().Knowing(Motions);

    /// <summary>The side on which it wants this shape, and what that side wears once it has eaten.</summary>
    public static string Fed(Shape shape) => $"{shape}Fed";

    /// <summary>
    /// Motions that play once bring the squash back to 1 and, if they move the arms, those to 18,
    /// their rest in Build. Idle begins with the same values, so nothing jumps when it follows. In
    /// the loops each track ends as it began.
    /// </summary>
    static string Motions =>
        $"""
            idle 2.6s loop
              body.squash  0:1 1.3:.975 2.6:1
              arms         0:18 1.3:26 2.6:18
              maw.size     0:1 .65:1.03 1.3:1 1.95:1.03 2.6:1

            rumble 1.9s
              body         0:0 .1:-2 .2:2 .3:-2 .4:2 .5:-2 .6:2 .7:-2 .8:2 .9:-2 1:2 1.1:0
              body.squash  0:1 .2:.95 .9:.95 1.2:1.06! 1.9:1
              arms         .1:60 .3:34 .5:60 .7:34 .9:60 1.2:100! 1.9:18
              maw.size     .1:.9 .9:.9 1.2:1.12! 1.9:1
              eyes         .05:wide 1.5:open

            want .9s
              body.squash  .12:.92 .34:1.05! .9:1
              maw.size     .12:.86 .34:1.14! .6:1 .9:1
              arms         .12:10 .36:90! .9:18
              eyes         .1:wide .8:open

            tickled .8s
              body         .1:-4 .24:4 .38:-3 .52:2 .8:0
              body.squash  .1:.94 .3:1.04 .8:1
              arms         .12:70 .28:30 .44:70 .8:18
              eyes         .04:happy .7:open

            bump .9s
              body         .06:-7! .3:5 .5:-3 .9:0
              body.x       .06:18^ .34:0
              body.squash  .06:.92 .26:1.03 .9:1
              eyes         .04:shut .4:open

            munch 1.5s
              body.squash  .1:1.07! .3:.93 .5:1.04 .7:.93 .9:1.04 1.1:.95 1.5:1
              body         .3:-2 .7:2 1.1:-2 1.5:0
              maw.size     .08:1.12! .3:.92 .5:1.02 .7:.92 .9:1.02 1.1:.94 1.5:1
              arms         .2:60 .5:30 .8:60 1.1:30 1.5:18
              eyes         .08:happy

            burst 2.1s
              body.squash  .26:.8 .4:1.14^ .62:.96 .8:1.02 1.7:1 2.1:1
              root.y       .3:0 .46:-46^ .62:0v
              arms         .26:-10 .42:128! 1.5:118 2.1:18
              eyes         .1:shut .32:happy 1.9:open
            {string.Concat(Enumerable.Range(0, Plumes).Select(Plume))}
            cheer 1s loop
              body.squash  0:.94 .25:1.05 .5:.94 .75:1.05 1:.94
              root.y       0:0 .25:-34^ .5:0v .75:-34^ 1:0v
              body         0:-2 .5:2 1:-2
              arms         0:70 .25:124 .5:70 .75:124 1:70
              eyes         0:happy

            """;

    // From the middle outwards, each a little after its neighbour.
    static string Plume(int i)
    {
        // Plume 5 is the middle one and comes at .3. Plumes 0 and 10 are .125 late: they come at
        // .425 and have shrunk by 1.925, just before all vanish at 2.
        var late = MathF.Abs(i - Plumes / 2) * .025f;
        // Invariant, since a decimal comma would spoil the times. The empty last line ends the
        // text with a line break, which keeps the joined plumes on lines of their own.
        return FormattableString.Invariant(
            $"""
              plume{i}       {.3f + late}:out 2:none
              plume{i}.size  {.3f + late}:.1 {.5f + late}:1! 1.6:1 {1.8f + late}:.1v

            """
        );
    }

    static Puppet Build()
    {
        var puppet = new Puppet("HungryBox", sheet)
            .Ground(320)
            .Part("root")
            .Pair("foot", "root", (190, -16), -2, (c, _) => c.Cut(Box(-46, -16, 92, 52, 18), Tone(Colour.Plum, -.35f)))
            .Part("body", "root", (0, -10), 0, DrawBody, string.Join(' ', Enum.GetNames<Shape>()), lift: 13);
        for (var i = 0; i < Plumes; i++)
            AddPlume(puppet, i);
        // The maw's -216 and the body's -10 add up to the 226 in Mouth. Whoever moves one of them
        // must change Mouth too, or the gems miss.
        return puppet
            .Part("face", "body", (0, -448), 1, limit: (-14, 14))
            .Part("eyes", "face", (0, 0), 2, Faces.Pair(96, 28, 1.95f, 1.7f), Faces.Eyes, lift: 0)
            .Part("maw", "body", (0, -216), 3, DrawMaw, Maws, lift: 5)
            .Pair("arm", "body", (284, -240), 4, DrawArm, rest: 18, late: .06f);
    }

    /// <summary>
    /// For Circle these are Circle and CircleFed. The body knows only the plain name, so CircleFed,
    /// which HungryBox.Keep adds, concerns the maw alone.
    /// </summary>
    static string Maws =>
        string.Join(' ', Enum.GetValues<Shape>().SelectMany(shape => new[] { $"{shape}", Fed(shape) }));

    static void AddPlume(Puppet puppet, int i)
    {
        // From -75 to 75 degrees, in steps of 15. The roots lie 538 to 560 above the body's foot,
        // below its upper edge at 570, and order -1 hides them behind it.
        var lean = (i - Plumes / 2) * 15f;
        var radians = float.DegreesToRadians(lean);
        var at = (MathF.Sin(radians) * 215, -530 - MathF.Cos(radians) * 30);
        var colour = plumeColours[i % plumeColours.Length];
        var print = i % 2 == 0 ? Dots(Tone(colour, .4f), 5, 26, .7f) : null;
        puppet.Part(
            $"plume{i}",
            "body",
            at,
            -1,
            (c, _) => c.Cut(Move(Faces.Feather(190, 40), 0, 0, 1, lean + 180), colour, 6, print),
            "none out",
            lift: 6
        );
    }

    static void DrawBody(SKCanvas c, string side)
    {
        // Parse throws for a look that is no Shape, so the body's looks must stay the bare enum
        // names.
        var colour = Gems.WallOf(Enum.Parse<Shape>(side));
        c.Cut(Box(-290, -570, 580, 570, 56), Colour.Kraft, 13, Wood(Colour.Bark, 17, .4f));
        c.Cut(Box(-254, -534, 508, 498, 40), colour, 5, Dots(Tone(colour, .2f), 6, 48, .35f));
        foreach (var (x, y) in new[] { (-268, -547), (268, -547), (-268, -23), (268, -23) })
            c.Brad(x, y, 10);
    }

    static void DrawArm(SKCanvas c, string look)
    {
        // Drawn from the shoulder at 0, 0, where the brad sits. The hand reaches from 90 to 158
        // and so covers the sleeve's end at 104.
        c.Cut(Strip(D("M0 0 Q10 50 0 104"), 36), Tone(Colour.Plum, -.15f), 5);
        c.Cut(Oval(0, 124, 34), Colour.Cream, 5);
        c.Brad(0, 0, 9);
    }

    static void DrawMaw(SKCanvas c, string look)
    {
        // CircleFed loses its last three letters and leaves Circle. No shape's own name may
        // therefore end in Fed.
        var isFed = look.EndsWith("Fed");
        var shape = Enum.Parse<Shape>(isFed ? look[..^3] : look);
        // A new path at each call, so no step works on one that another has used.
        SKPath Edge() => Gems.Outline(shape, MouthRadius);
        c.Cut(Join(Edge(), Strip(Edge(), 62)), Colour.Cream, 5);
        c.Cut(Join(Edge(), Strip(Edge(), 30)), Colour.Coral, 2, Stripes(Tone(Colour.Coral, .3f), 8, 24, 45, .5f));
        using (c.InHole(Edge(), "#4A2440", 15))
            c.Fill(Oval(0, 145, 119, 72), Colour.Coral, .5f);
        // Only after the hole is closed, so the gem lies over the tongue and is not drawn as part
        // of the hole.
        if (isFed)
            Gems.Draw(c, shape, MouthRadius * .86f, lift: 3);
    }
}
