using Corvanta.Look.Games.JellyBath;
using Corvanta.Look.Games.MonsterNumbers;
using Corvanta.Look.Games.PollyParrot;
using Corvanta.Look.Games.RoyalPost;
using Corvanta.Look.Games.TreasureKeys;
using Corvanta.Look.Games.WordBells;

namespace Corvanta.Look.Games.Themes;

/// <summary>Further dressings and states of the game pieces.</summary>
public static class GameLookPictures
{
    /// <summary>The other dressings of the jellies on three little stages.</summary>
    [Picture("games/looks")]
    public static void OtherDressings(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        var r = new SKRect[3];
        for (int i = 0; i < 3; i++)
            r[i] = new(22 + i * 630, 317, 22 + i * 630 + 614, 317 + 566);
        void In(int i, string wall, Print pr, Action f)
        {
            c.Save();
            c.ClipRect(SKRect.Inflate(r[i], 8, 8));
            c.Translate(r[i].Left, r[i].Top);
            Cut(c, Box(-20, -20, 660, 620, 0), wall, 0, pr, 0);
            f();
            c.Restore();
        }
        void Floor(string col, float y, Print? p = null) =>
            Craft.TornWide(c, Blob(-60, y, 160, y - 12, 420, y + 8, 680, y - 6, 680, 680, -60, 680), col, 9, 7, p);
        In(
            0,
            "#4FA6B4",
            Prints.Ripples(Colour.Cream, 60, .35f),
            () =>
            {
                Floor("#F6D79A", 456, Flecks(Colour.Kraft, 60, 5));
                Cut(c, Strip(D("M560 480 C540 400 590 340 560 270"), 18), Colour.Moss, 6);
                Cut(c, Strip(D("M590 490 C580 430 620 390 600 320"), 16), Colour.Leaf, 6);
                Ground(c, 300, 500, 300);
                JellyParts.Boss(
                    c,
                    330,
                    466,
                    .62f,
                    "ocean",
                    "#D9688A",
                    new Pose
                    {
                        Eyes = "open",
                        Mouth = "open",
                        Lx = -.3f,
                    },
                    0,
                    2
                );
                Thread(c, 106, -20, 130);
                JellyParts.Jelly(
                    c,
                    "ocean",
                    106,
                    320,
                    .84f,
                    Colour.Marigold,
                    "e",
                    new Pose { Eyes = "happy", Mouth = "open" },
                    -.04f,
                    -6
                );
                Thread(c, 540, -20, 60);
                JellyParts.Jelly(c, "ocean", 540, 236, .8f, Colour.Lilac, "e", new Pose { Eyes = "open" }, .04f, 6);
            }
        );
        In(
            1,
            "#8E6AA8",
            Prints.Bricks("#7A5894", 84, 40, .5f),
            () =>
            {
                Cut(c, Craft.Arch(310, 410, 250, 330), "#B79ACB", 6);
                Hole(c, Craft.Arch(310, 404, 210, 300), "#F6C9B8", 11, () => Cut(c, Oval(340, 220, 44), "#FFF0C8", 4));
                Floor("#5B3C66", 430, Prints.Bricks("#6F4C7C", 130, 50, .5f));
                foreach (
                    var (x, y, s, col, e, q) in new[]
                    {
                        (140f, 510f, 1.02f, Colour.Teal, "happy", .06f),
                        (330f, 480f, 1.2f, Colour.Coral, "open", -.05f),
                        (510f, 516f, .96f, Colour.Leaf, "wide", .04f),
                    }
                )
                {
                    Ground(c, x, y, 180 * s);
                    JellyParts.Jelly(
                        c,
                        "fairy",
                        x,
                        y,
                        s,
                        col,
                        "ch",
                        new Pose { Eyes = e, Mouth = e == "wide" ? "o" : "open" },
                        q,
                        0
                    );
                }
            }
        );
        In(
            2,
            "#BFE6DE",
            Check("#A3DAD4", 120, .5f),
            () =>
            {
                JellyParts.Splat(c, 196, 216, 190, "#D9688A", 4, "s");
                JellyParts.Splat(c, 456, 330, 180, Colour.Leaf, 9, "e");
                JellyParts.Foam(c, 190, 470, 1f, 5);
                JellyParts.Sponge(c, 300, 470, .84f, -12);
            }
        );
        var box = Box(-30, -30, 1980, 1260, 0);
        foreach (var q in r)
            box = Minus(box, Box(q.Left, q.Top, q.Width, q.Height, 32));
        Cut(c, box, "#2A2A4C", 13, Stripes(Colour.Plum, 3, 30, 45, .4f));
        LampLight(c, W, H, .3f, .1f, .7f);
    }

    /// <summary>Answers, tools and props of all dressings on four shelves.</summary>
    [Picture("games/pieces")]
    public static void AnswerStates(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Cut(c, Box(-20, -20, W + 40, H + 40, 0), "#E9D3B4", 0, Leaves("#DBBE96", 84, .45f), 0);
        float[] y = [300, 540, 800, 1150];
        foreach (var q in y)
        {
            Cut(c, Box(-20, q, W + 40, 26, 4), Colour.Bark, 12, Wood(Colour.Ink, 8, .35f));
        }
        string[] skin = ["castle", "pirate", "alien"];
        for (int i = 0; i < 3; i++)
        {
            KeyParts.Chest(c, 120 + i * 220, y[0], .56f, skin[i], i == 1 ? 1 : 0, null, i == 2);
            KnightArmour.Armour(c, i, 800 + i * 170, y[0] - (i == 0 ? 30 : 44), .86f);
            KnightArmour.Armour(c, i, 1330 + i * 170, y[0] - (i == 0 ? 24 : 44), .86f, 0, "pirate");
        }
        CastleBellParts.Signal(c, 1840, y[0] - 24, .8f, 4);
        string[] g = ["monster", "fairy"];
        for (int i = 0; i < 6; i++)
            EggParts.Egg(
                c,
                80 + i * 138,
                y[1],
                .72f,
                g[i % 2],
                i < 3 ? "ee" : "9",
                new[] { Colour.Coral, Colour.Teal, Colour.Lilac, Colour.Marigold, Colour.Leaf, Colour.Rose }[i],
                0,
                i == 2,
                6,
                i % 3
            );
        for (int i = 0; i < 5; i++)
            ParrotParts.Fruit(
                c,
                i,
                960 + i * 150,
                y[1] - 76,
                .72f,
                "o",
                0,
                i == 1 ? 1
                    : i == 4 ? 2
                    : 0
            );
        JellyParts.Duck(c, 1780, y[1], .9f, true);
        for (int i = 0; i < 3; i++)
        {
            ParrotParts.Fish(
                c,
                110 + i * 180,
                y[2] - 62,
                .74f,
                new[] { Colour.Coral, Colour.Teal, Colour.Marigold }[i],
                0,
                i == 2 ? "happy" : "open",
                i
            );
            MartianParts.Choice(
                c,
                760 + i * 220,
                y[2],
                .78f,
                "he",
                new Pose
                {
                    Shell = Colour.Teal,
                    Costume = (i + 1).ToString(),
                    Mouth = i == 2 ? "shy" : "smile",
                },
                i
            );
        }
        for (int i = 0; i < 2; i++)
            KeyParts.Pattern(c, i == 0 ? "heart" : "", 1720 + i * 126, y[2] - 62, .76f, Colour.Coral);
        CourtParts.Banner(c, 330, 1010, 520, 3, ["sh", "i"], "#8E2F45", 2);
        KeyParts.Lamps(c, 1580, 960, .8f, 3, 2);
        LampLight(c, W, H, .3f, .1f, .6f);
    }
}
