/*
 * Builds two flocks of animated parrots from the drawings in ParrotParts. Flock opens one sheet
 * for a group, and Build hangs the parts of each bird on one another, gives them their drawing
 * callbacks and adds the motion script. Eyes and mouth are parts of their own with several
 * pictures, so they can change while the rest of the head stays the same. Belly turns a number of
 * bites into a picture name, and DrawBody reads the number back from that name.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>Parrots that can eat, ask, wonder, and grow a round belly.</summary>
static class ParrotPuppet
{
    /// <summary>How many bites its belly shows.</summary>
    const int Fullest = 4;

    /// <summary>
    /// These two repeat the wing and head offsets in ParrotParts.Make and have to stay equal to
    /// them if the puppet is to match the figure.
    /// </summary>
    const float WingHeight = -150;
    const float HeadHeight = -186;

    /// <summary>Three that live on an island.</summary>
    public static readonly Puppet[] Islanders =
    [
        .. Flock(
            "IslandParrots",
            "",
            ("Green", "#3FA36B", Colour.Coral),
            ("Red", "#D9553F", Colour.Marigold),
            ("Blue", "#3E8FB0", Colour.Leaf)
        ),
    ];

    /// <summary>And three with bobble hats and scarves.</summary>
    public static readonly Puppet[] Skaters =
    [
        .. Flock(
            "IceParrots",
            "ice",
            ("Lake", "#3E8FB0", Colour.Marigold),
            ("Plum", "#8E5A9A", Colour.Egg),
            ("Moss", "#4F9A6A", Colour.Rose)
        ),
    ];

    /// <summary>
    /// A heading gives a motion's name and length, and the rows below it list time:value keys for
    /// one channel. In "ask", body.squash reaches .94 at .12 s, 1.05 at .34 s and is back at 1 by
    /// 1.3 s. Channels with several keys in a looping motion end on the value they began with, or
    /// the bird would jump at each repeat. Polly plays these motions by name, so renaming one means
    /// changing its callers.
    /// </summary>
    const string Motions = """
        idle 3s loop
          body.squash  0:1 1.5:.975 3:1
          arms         0:0 1.5:5 3:0
          head         0:0 .9:2 2.2:-2 3:0
          tail         0:0 1.5:4 3:0
          mouth        0:smile

        ask 1.3s
          body         .12:-4 .4:4! 1:3 1.3:0
          body.squash  .12:.94 .34:1.05! 1.3:1
          head         .14:-6 .4:5! .9:4 1.3:0
          arms         .12:-8 .36:44! .9:38 1.3:0
          mouth        .1:talk .3:open .5:talk .7:open .95:smile
          eyes         .1:happy 1:open

        gape .9s loop
          body         0:5 .45:7 .9:5
          body.squash  0:1.02 .45:1.05 .9:1.02
          arms         0:24 .22:36 .45:24 .67:36 .9:24
          head         0:-4 .45:-7 .9:-4
          eyes         0:wide
          mouth        0:open

        munch 1.6s
          body.squash  .1:1.08! .3:.93 .5:1.03 .7:.94 .9:1.03 1.1:.95 1.6:1
          head.y       .1:-8 .3:6 .5:-4 .7:6 .9:-4 1.1:4 1.6:0
          arms         .1:50 .5:20 .9:30 1.6:0
          mouth        .04:open .2:smile .4:open .55:smile .75:open .9:smile
          eyes         .05:happy 1.4:open

        wonder 1.7s
          head         .16:14! .7:14 .9:-12 1.35:-12 1.7:0
          body         .16:-4 .9:4 1.7:0
          arms         .2:30 1.3:26 1.7:0
          mouth        .05:o 1.4:smile
          eyes         .05:wide .5:shut .58:wide 1.4:open

        flap .36s loop
          body         0:8 .36:8
          arms         0:130 .18:30 .36:130
          tail         0:-14 .36:-14
          feet.y       0:-14 .36:-14
          eyes         0:happy
          mouth        0:open

        dance 1s loop
          root.y       0:0 .25:-26^ .5:0v .75:-26^ 1:0v
          body         0:-8 .5:8 1:-8
          head         0:8 .5:-8 1:8
          arms         0:30 .25:110 .5:30 .75:110 1:30
          eyes         0:happy
          mouth        0:open

        hiccup .9s
          body.squash  .14:.86 .24:1.14! .5:.98 .9:1
          root.y       .16:0 .3:-24^ .46:0v
          head         .24:-12! .9:0
          arms         .2:60! .9:0
          eyes         .12:shut .26:wide .8:open
          mouth        .16:open .5:o .8:smile

        shy 2.4s
          body         .3:-5 1.9:-5 2.4:0
          head         .3:12 1.9:14 2.4:0
          head.y       .3:8 1.9:8 2.4:0
          arms         .3:150 1.9:146 2.4:0
          eyes         .2:shut .5:open .8:shut .95:open 1.3:happy 2.2:open
          mouth        .1:smile
        """;

    /// <summary>After so many bites.</summary>
    public static string Belly(int bites) => $"belly{Math.Min(bites, Fullest)}";

    /// <summary>
    /// The birds are built lazily, when the spread in Islanders or Skaters runs through the result.
    /// Going through the same result twice would build them twice on one sheet.
    /// </summary>
    static IEnumerable<Puppet> Flock(
        string flock,
        string costume,
        params (string Name, string Shell, string Second)[] birds
    )
    {
        var sheet = Puppet.NewSheet(flock, zoom: 1.5f);
        // Prefix and colour are joined into the one string that ParrotParts takes apart again; an
        // empty prefix leaves just the colour.
        return birds.Select(bird => Build($"{bird.Name}Parrot", sheet, bird.Shell, costume + bird.Second));
    }

    static Puppet Build(string name, Sheet sheet, string shell, string costume)
    {
        // The eyes and mouth have parts of their own, so the shared pose names none. With Mouth
        // empty, the beak picture also never makes its small rise for "open".
        var looks = new Pose
        {
            Shell = shell,
            Costume = costume,
            Eyes = "none",
            Mouth = "",
        };
        // Parents are added before the parts that hang on them. The body gets one picture for each
        // belly, "belly0 belly1 belly2 belly3 belly4", which are the names Belly can return for
        // counts from 0 up.
        var puppet = new Puppet(name, sheet)
            .Ground(170)
            .Part("root")
            .Part("feet", "root", (0, 0), 2, Draw("feet"))
            .Part(
                "body",
                "root",
                (0, -10),
                0,
                DrawBody,
                string.Join(' ', Enumerable.Range(0, Fullest + 1).Select(Belly)),
                lift: 7
            )
            .Part("tail", "body", (0, -10), -4, Draw("tail"), loose: .6f)
            .Part("armL", "body", (-82, WingHeight), 3, Draw("wingL"), rest: 12, late: .05f)
            .Part("armR", "body", (82, WingHeight), 4, Draw("wingR"), rest: 12, late: .05f)
            .Part("head", "body", (0, HeadHeight), 6, Draw("head"), lift: 7)
            .Part("face", "head", (0, -86), 7, limit: (-9, 9))
            .Part("eyes", "face", (0, 0), 7, DrawEyes, Faces.Eyes, lift: 0)
            .Part("mouth", "head", (0, -48), 8, DrawJaw, Faces.Mouths, lift: 2)
            .Part("beak", "head", (0, -48), 9, Draw("beak"), lift: 5);
        // Skaters get scarf and hat, the others the crest, which would draw nothing for an "ice"
        // costume. The brackets make both kinds of bird learn the motions.
        return (
            costume.StartsWith("ice")
                ? puppet
                    .Part("scarf", "body", (0, -176), 5, Draw("scarf"), lift: 5)
                    .Part("hat", "head", (0, -130), 10, Draw("hat"), lift: 6, hop: true)
                : puppet.Part("curl", "head", (0, -160), 5, Draw("crest"), loose: 1)
        ).Knowing(Motions);

        // These parts have a single picture, so the picture's name is ignored. The callbacks of
        // one bird share its looks, and changing that pose would change them all.
        Action<SKCanvas, string> Draw(string part) => (c, _) => ParrotParts.Polly.DrawPart(c, part, looks);

        void DrawBody(SKCanvas c, string belly)
        {
            // The last character is the number of bites: "belly3" gives 1 + .07 * 3 = 1.21 times
            // the width, and the fullest belly 1.28. The height stays the same. Reading one digit
            // means Fullest has to stay below 10.
            c.Scale(1 + .07f * (belly[^1] - '0'), 1);
            ParrotParts.Polly.DrawPart(c, "body", looks);
        }
    }

    static void DrawEyes(SKCanvas c, string kind)
    {
        // The face part already sits at -86 on the head, so only the sideways distance is needed.
        // The 64 and the size 19 match the eyes in ParrotParts.
        foreach (var side in new[] { -1, 1 })
            Faces.Eye(c, side * 64, 0, 19, kind);
    }

    // Shut, it only shows below the upper beak.
    static void DrawJaw(SKCanvas c, string kind)
    {
        // A pose with nothing but the mouth is enough, because the jaw has fixed colours and takes
        // no others from the pose.
        if (kind is "open" or "talk")
            ParrotParts.Polly.DrawPart(c, "jaw", new Pose { Mouth = kind });
        else
            c.Cut(Oval(0, 6, 24, kind == "o" ? 30 : 20), "#4A4058", 2);
    }
}
