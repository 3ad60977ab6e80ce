using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>A beetle with a propeller on its head, and wings below its covers.</summary>
static class BeetlePuppet
{
    static readonly string colours = string.Join(' ', BotColours.All);

    static readonly Sheet sheet = Puppet.NewSheet("BeetleBot", zoom: 1.1f);

    public static readonly Puppet Front = Build().Knowing(Motions);

    static string Motions =>
        $"""
            hover 1.6s loop
              root.y       0:0 .4:-9 .8:0 1.2:9 1.6:0
              legs         0:-7 .8:9 1.6:-7
              arms         0:8 .8:22 1.6:8
            {Aloft(1.6f)}
            joy 1.1s
              body         .16:-14 .34:15 .52:-13 .7:11 .9:0
              body.squash  .1:.88 .26:1.1! .6:1 .74:1.07 1.1:1
              root.y       .1:8 .34:-56^ .6:0v .78:-26^ 1:0v
              arms         .1:0 .3:112! .9:104 1.1:8
              legs         .3:26 .6:0 .78:20 1.1:-7
              eyes         .08:happy 1:open
              mouth        .08:open 1:smile
            {Aloft(1.1f)}
            salute 1.5s
              body         .2:5 1.2:5 1.5:0
              armL         0:8 1.5:8
              armR         .1:0 .34:138! 1.1:134 1.4:8
              eyes         .2:happy 1.3:open
              mouth        .2:open 1.2:smile
            {Aloft(1.5f)}
            wonder 1.1s
              body         .1:-10! .28:11 .46:-9 .64:6 .86:0
              body.squash  .08:.9 .24:1.06 .6:1
              arms         .12:64! .8:50 1.1:8
              eyes         .05:wide .9:open
              mouth        .05:o .9:smile
            {Aloft(1.1f)}
            land .9s
              body.squash  .08:.74 .28:1.1! .48:.95 .66:1
              root.y       .08:0 .22:-16^ .36:0v
              legs         .08:30 .3:0
              arms         .08:84! .4:60 .8:0
              coverL       0:36 .4:-8!
              coverR       0:36 .4:-8!
              eyes         .04:shut .26:happy .86:open
              mouth        .2:open .8:smile
              blades       {Spin(.5f)}

            """;

    // What goes on all the time while it flies: wings and propeller.
    static string Aloft(float length)
    {
        var covers = FormattableString.Invariant($"0:36 {length / 2}:42 {length}:36");
        var wings = Again(length, .1f, "0/", "24/");
        return $"""
              coverL       {covers}
              coverR       {covers}
              wingL        {wings}
              wingR        {wings}
              blades       {Spin(length)}

            """;
    }

    static string Spin(float length) => Again(length, .04f, "wide", "middle", "thin", "middle");

    static string Again(float length, float step, params string[] values) =>
        string.Join(
            ' ',
            Enumerable
                .Range(0, (int)(length / step) + 1)
                .Select(i => FormattableString.Invariant($"{i * step:0.00}:{values[i % values.Length]}"))
        );

    static Puppet Build() =>
        new Puppet("BeetleBot", sheet)
            .Ground(210)
            .Part("root")
            .Pair("leg", "root", (38, -52), -2, DrawLeg)
            .Part("body", "root", (0, -34), 0, DrawBody, colours, lift: 9)
            .Part("wingL", "body", (-30, -176), -4, (c, _) => DrawWing(c, -1), rest: 20)
            .Part("wingR", "body", (30, -176), -4, (c, _) => DrawWing(c, 1), rest: 20)
            .Part("coverL", "body", (-30, -176), -3, (c, look) => DrawCover(c, look, -1), colours, lift: 7)
            .Part("coverR", "body", (30, -176), -3, (c, look) => DrawCover(c, look, 1), colours, lift: 7)
            .Part("mast", "body", (0, -196), -1, (c, _) => c.Cut(Box(-8, -50, 16, 60, 4), Colour.Kraft, 3), soft: true)
            .Part("blades", "mast", (0, -50), 1, DrawBlades, "wide middle thin", lift: 5)
            .Part("face", "body", (0, -110), 1, limit: (-13, 13), soft: true)
            .Part("eyes", "face", (0, 0), 2, Faces.Pair(30, 16.5f, 1.85f, 1.6f), Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "face", (0, 26), 2, Faces.Mouth(13), Faces.Mouths, lift: 0, soft: true)
            .Pair("arm", "body", (88, -78), 3, DrawArm, rest: 24, late: .05f);

    static void DrawBody(SKCanvas c, string look)
    {
        var colour = PaperOf(look);
        using var _ = new SKAutoCanvasRestore(c);
        c.Translate(0, -100);
        var shell = Blob(0, -104, 76, -84, 104, 0, 76, 82, 0, 100, -76, 82, -104, 0, -76, -84);
        c.Cut(shell, colour, 9, Stripes(Tone(colour, .25f), 7, 34, 90, .4f));
        c.Cut(Oval(0, 0, 82, 78), Tone(colour, .25f), 3);
        c.Hole(Oval(0, 0, 70, 66), Tone(Colour.Cream, .2f), 7);
    }

    static void DrawCover(SKCanvas c, string look, int side)
    {
        var colour = PaperOf(look);
        var edge = D($"M0 -16 C{side * 80} -50 {side * 150} 10 {side * 128} 92 C{side * 100} 130 {side * 30} 90 0 30Z");
        c.Cut(edge, colour, 7, Dots(Tone(colour, -.35f), 11, 48, .5f));
    }

    static void DrawWing(SKCanvas c, int side) =>
        c.Cut(
            Move(Faces.Feather(150, 44), 0, 0, 1, side * -92),
            Tone(Colour.Egg, .55f),
            4,
            Leaves(Colour.Egg, 34, .5f)
        );

    static void DrawBlades(SKCanvas c, string look)
    {
        var length = look switch
        {
            "wide" => 96,
            "middle" => 66,
            _ => 30,
        };
        c.Cut(
            Join(Move(Faces.Feather(length, 20), 0, 0, 1, 86), Move(Faces.Feather(length, 20), 0, 0, 1, -94)),
            Colour.Cream,
            5
        );
        c.Brad(0, 0, 9);
    }

    static void DrawLeg(SKCanvas c, string look)
    {
        c.Cut(Strip(Line(0, 0, 3, 30), 18), Tone(Colour.Plum, -.2f), 3);
        c.Cut(D("M-28 52 Q-26 24 0 24 Q28 24 28 52Z"), Colour.Marigold, 4);
    }

    static void DrawArm(SKCanvas c, string look)
    {
        c.Cut(Strip(D("M0 0 Q4 22 0 40"), 15), Tone(Colour.Plum, -.2f), 3);
        c.Cut(Oval(0, 50, 16), Colour.Cream, 3);
        c.Brad(0, 0, 5);
    }

    static string PaperOf(string look) => Enum.Parse<BotColour>(look).Paper;
}
