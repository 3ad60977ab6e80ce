/*
 * Builds the puppets of six bins that talk and move, one for each BinType, and keeps them in All.
 * Make joins legs, body, arms, face and, except for the counting bin, a lid, and gives them the
 * same Motions. The name handed to Make also chooses the shape: Make, DrawBody and DrawLid compare
 * it as text, so a new name must be changed in those places together. The sheet stands above All
 * because Make already needs it while All is being filled.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Who takes what: the four that sort, the yellow one that compares numbers, and the one that counts.</summary>
enum BinType
{
    /// <summary>
    /// A type added to this list needs an entry in All too, or looking it up there throws.
    /// </summary>
    DumpYellow,
    HippieGreen,
    MadamPurple,
    ReliableBlue,
    SnobbyRed,
    Counting,
}

/// <summary>The talking bins. They stand 330 high, and their rims are <see cref="Rim"/> units up.</summary>
static class BinPuppets
{
    public const float Rim = 2.42f;

    static readonly Sheet sheet = Puppet.NewSheet("talking bins", zoom: 1.4f);

    /// <summary>
    /// A motion has a length and a line per track, written as time:value. Tracks are called after
    /// the parts in Make: arms means the pair, legL and legR the single legs, so a renamed part
    /// loses its tracks. The loops, open and waddle, end on the values they begin with; otherwise
    /// they would jump. munch takes over the lid at -74, as open leaves it, and ends with it shut
    /// at 0. burp begins and ends at -74, so it fits between two rounds of open. The counting bin
    /// has no lid for these tracks to move.
    /// </summary>
    const string Motions = """
        open 1.6s loop
          lid          0:-74 .8:-80 1.6:-74
          arms         0:70 .8:84 1.6:70
          eyes         0:happy
          mouth        0:open
        munch 1.3s
          lid          0:-74 .1:-50 .2:0v .38:-17 .48:0 .66:-15 .76:0 1.3:0
          body.squash  .1:1.05 .22:.82 .4:1.06 .54:.9 .72:1.04 .86:.95 1.3:1
          arms         0:70 .3:12 1.3:0
          eyes         .1:shut .9:happy 1.25:open
          mouth        .1:smile
        refuse 1.1s
          body         .12:-8 .28:8 .44:-7 .6:6 .76:-3 1:0
          arms         .1:42! .7:36 1.1:0
          eyes         .06:shut .9:open
          mouth        .06:o .9:smile
        burp 1.6s
          body.squash  .34:.76 .52:1.2! .8:.94 1.1:1
          lid          0:-74 .3:0 .46:0 .54:-100! .9:-76 1.6:-74
          arms         .3:10 .54:120! 1.6:70
          eyes         .1:wide 1:happy
          mouth        .2:smile .48:o 1.1:open
        hiccup .6s
          root.y       .08:0 .2:-34^ .38:0v
          body.squash  .08:.84 .2:1.16! .4:.9 .6:1
          arms         .08:10 .2:76! .6:0
          eyes         .06:wide .5:open
          mouth        .06:o .46:smile
        stamp .6s
          root.y       0:0 .12:-70^ .24:0v
          body.squash  .12:1.08 .26:.76! .44:1.05 .6:1
          arms         .12:90 .26:20! .6:0
          eyes         0:happy .5:open
          mouth        0:open .5:smile
        beg 1.5s
          body.squash  .2:.93 .5:1.05 .8:.94 1.1:1
          arms         .2:96! .44:60 .66:98 .88:60 1.1:92 1.5:0
          eyes         .1:wide 1.3:open
          mouth        .2:open 1.3:smile
        waddle 1.1s loop
          body         0:-5 .55:5 1.1:-5
          legL.y       0:0 .28:-14 .55:0
          legR.y       .55:0 .83:-14 1.1:0
          arms         0:16 .55:30 1.1:16
        """;

    public static readonly IReadOnlyDictionary<BinType, Puppet> All = new Dictionary<BinType, Puppet>
    {
        [BinType.DumpYellow] = Make("Yellow bin", Crayon.Yellow),
        [BinType.HippieGreen] = Make("Green bin", Crayon.Green),
        [BinType.MadamPurple] = Make("Purple bin", Crayon.Purple),
        [BinType.ReliableBlue] = Make("Blue bin", Crayon.Blue),
        [BinType.SnobbyRed] = Make("Red bin", Crayon.Red),
        [BinType.Counting] = Make("Counting bin", "#2F8B8B"),
    };

    static Puppet Make(string name, string paper)
    {
        var dark = Tone(paper, -.3f);
        // Places are measured from the parent, so arms, face and lid go along when the body leans
        // or is squashed. The lid is fastened at -112, -296, the left end of the rim, and that is
        // the hinge it turns on.
        var bin = new Puppet(name, sheet)
            .Ground(230)
            .Knowing(Motions)
            .Part("root")
            .Pair("leg", "root", (52, 0), 0, (c, _) => c.Cut(D("M-34 4 q-2 -32 34 -34 q36 2 35 34Z"), dark, 4))
            .Part("body", "root", (0, 0), 2, (c, _) => DrawBody(c, name, paper), lift: 8)
            .Pair("arm", "body", (112, -170), 4, (c, _) => DrawArm(c, paper), rest: 26, late: .05f)
            .Part("face", "body", (0, 0), 5, limit: (-8, 8), soft: true)
            .Part("eyes", "face", (0, -214), 5, Faces.Pair(42, 18, 1.7f, 1.45f), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, -184), 5, Faces.Mouth(19), Faces.Mouths, lift: 0);
        // What is counted can always be seen.
        return name == "Counting bin"
            ? bin
            : bin.Part("lid", "body", (-112, -296), 3, (c, _) => DrawLid(c, name, paper), lift: 7);
    }

    static void DrawBody(SKCanvas c, string name, string paper)
    {
        // Both tones come from the one paper colour, so a bin is recoloured in All alone.
        var (dark, light) = (Tone(paper, -.25f), Tone(paper, .2f));
        switch (name)
        {
            case "Yellow bin":
                c.Cut(Poly(6, -116, -290, 116, -290, 112, -20, -112, -20), paper, 9, Wood(dark, 19, .4f));
                break;
            case "Green bin":
                c.Cut(
                    D(
                        "M-114 -290 Q0 -264 114 -290 Q124 -200 122 -40 Q110 -18 0 -18 Q-110 -18 -122 -40 Q-124 -200 -114 -290Z"
                    ),
                    paper,
                    9,
                    Dots(light, 7, 42, .5f)
                );
                break;
            case "Purple bin":
                c.Cut(
                    Blob(-100, -288, 0, -266, 100, -288, 128, -130, 108, -26, 0, -14, -108, -26, -128, -130),
                    paper,
                    9,
                    Check(light, 40, .25f)
                );
                break;
            case "Counting bin":
                c.Cut(
                    D("M-108 -290 Q0 -262 108 -290 Q138 -160 104 -22 Q0 4 -104 -22 Q-138 -160 -108 -290Z"),
                    paper,
                    9,
                    Stripes(dark, 9, 84, 90, .4f)
                );
                break;
            // Blue and red have no case of their own and share this shape. A misspelt name ends
            // here too, without an error.
            default:
                c.Cut(D("M-116 -292 Q0 -264 116 -292 L96 -26 Q0 -8 -96 -26Z"), paper, 9, Stripes(light, 9, 40, 0, .4f));
                break;
        }
        // Comes after the switch to lie over whichever body was cut. The bodies start within two
        // pixels of -290, and rim, lid and face are fitted to that height; a new shape has to keep
        // to it, and to leave room for the card from -150 to -28.
        c.Cut(Strip(D("M-112 -288 Q0 -260 112 -288"), 20), light, 5);
        // The sign, with what it wants.
        c.Cut(Box(-64, -150, 128, 122, 22), Colour.Cream, 5);
    }

    static void DrawLid(SKCanvas c, string name, string paper)
    {
        // The lid is drawn from its hinge at zero to the right. Its middle is at 112, which the
        // hinge at -112 brings back over the middle of the bin.
        var isRound = name == "Green bin";
        c.Cut(
            isRound
                ? D("M-8 6 Q6 -70 112 -74 Q218 -70 232 6 Q112 30 -8 6Z")
                : D("M-10 4 L8 -36 Q112 -54 216 -36 L234 4 Q112 30 -10 4Z"),
            Tone(paper, .1f),
            8
        );
        c.Cut(Strip(D(isRound ? "M88 -70 Q112 -96 136 -70" : "M88 -44 Q112 -70 136 -44"), 12), Tone(paper, -.3f), 3);
    }

    static void DrawArm(SKCanvas c, string paper)
    {
        // Hangs down from zero, the shoulder on which it turns. The brad covers that end and is
        // therefore put on last.
        c.Cut(Strip(D("M0 0 V56"), 21), Tone(paper, -.15f), 4);
        c.Cut(Oval(0, 68, 20), Colour.Cream, 3);
        c.Brad(0, 0, 5);
    }
}
