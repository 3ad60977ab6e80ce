using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>A power cut, seen by somebody small. The stars have read all the other books.</summary>
public static partial class NightLights
{
    public static readonly PictureBook Book = new(
        "NightLights",
        "igh",
        "#232A66",
        Cover,
        Sheet,
        new("One hot night, all the|lights in the city|went out. Click!", 15, 40, City, 70),
        new("“I can’t see my hand,”|said Maya. Her big brother|held it tight.", 1005, 850, Eyes, 62),
        new(
            "“You’re all right,” said Grandma.|“Up we go!” They climbed|nine flights of stairs.|Right to the roof!",
            15,
            40,
            Stairs,
            53
        ),
        new(
            "Mr. Wright was there, with his cat.|The twins from floor five were there.|“Our ice cream might melt,”|they said. “Who can help?”",
            1000,
            40,
            Help,
            48
        ),
        new("Maya could help. She held|her spoon tight and looked|up. “Oh!” she said.", 1010, 840, Oh, 64),
        new("The sky was bright with stars.|There were more than|Maya could count.", 15, 880, Sky, 58),
        new(
            "“Who put them up there?”|“They are there every night,”|said Grandma. “But the city is|so bright that they hide.”",
            1000,
            40,
            Laps,
            58
        ),
        new(
            "They sang. They told tall tales.|It was nearly midnight. Then…|click! All the lights came on.",
            15,
            40,
            Click,
            56
        ),
        new("“Ohhh,” said Mr. Wright.|“Ohhh,” said the twins.|Nobody clapped.", 1010, 40, Gone, 64),
        new(
            "At bedtime, Maya reached for her|night-light. She switched it off.|“Good night, stars,” she said.|“I know you’re there.”",
            15,
            40,
            Window,
            52
        )
    );

    static void Cover(SKCanvas c)
    {
        Backdrop.Sky(c, Dark, "#3C3F86", 1200);
        Stars(c, 240, 1200, .9f);
        c.Word("The Night", 480, 190, 130, Colour.Cream, lift: 4);
        c.Word("the Lights", 480, 330, 130, Glow, lift: 4);
        c.Word("Went Out", 480, 470, 130, Colour.Cream, lift: 4);
        Tower(c, -40, 1220, 250, 420, "#2A2F66", 0, 3);
        Tower(c, 760, 1220, 260, 520, "#2A2F66", 0, 4);
        Tower(c, 180, 1220, 600, 260, "#3A3A70", 0, 2, true);
        Maya.Draw(c, 400, 956, 1.25f, new Pose().Turn("head", 10), back: true, ground: 0);
        Cat(c, 600, 960, .8f, true, "open", 0, -1);
    }

    // A window. Who still has a light on?
    static void Sheet(SKCanvas c)
    {
        c.Ink(Box(-220, -760, 440, 560, 16), Colour.Coral, 11);
        c.Ink(Line(0, -760, 0, -200), Colour.Coral, 8);
        c.Ink(Line(-220, -480, 220, -480), Colour.Coral, 8);
    }

    // Who counts the eyes knows how many live here.
    static void City(SKCanvas c)
    {
        Backdrop.Sky(c, "#141A48", "#5A4A86", 1000);
        Tower(c, 700, 1220, 200, 620, "#2A2D62", 0, 5);
        Tower(c, 1060, 1220, 230, 860, "#2A2D62", 0, 6);
        Tower(c, 1500, 1220, 190, 740, "#2A2D62", 0, 7);
        Tower(c, -30, 1220, 330, 560, "#3A3670", 0, 9, true);
        Tower(c, 320, 1220, 300, 700, "#443C74", 0, 2, true);
        Tower(c, 660, 1220, 300, 430, "#3A3670", 0, 12, true);
        Tower(c, 1000, 1220, 380, 560, "#4C4078", 0, 3, true);
        Tower(c, 1400, 1220, 250, 960, "#403A72", 0, 8, true);
        Tower(c, 1670, 1220, 300, 620, "#4A4078", 0, 15, true);
        // the last one has not noticed yet
        c.Cut(Box(1475, 495, 50, 62, 3), Glow, 3);
        Backdrop.SoftGlow(c, 1500, 526, 110, Glow, .6f);
        // on this one somebody has just plugged something in
        using var _ = c.At(1186, 640);
        c.Cut(Box(-70, -80, 140, 82, 8), "#C9CEE0", 6);
        c.Cut(Scallop(0, -40, 30, 7, .3f), "#7A82A8", 2);
        c.Ink(D("M70 -10 Q120 10 130 -40 T180 -60"), Colour.Coral, 8);
        foreach (var a in new[] { -60f, -20f, 20f })
            c.Ink(
                Line(
                    190 + 20 * MathF.Cos(a * .0175f),
                    -64 + 20 * MathF.Sin(a * .0175f),
                    190 + 46 * MathF.Cos(a * .0175f),
                    -64 + 46 * MathF.Sin(a * .0175f)
                ),
                Glow,
                7
            );
    }

    static void Look(SKCanvas c, float x, float y, float r, float lx, float ly, string white = "#FFFDF0")
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Oval(x + side * r * 1.25f, y, r, r * 1.1f), white, 3);
            c.Fill(Oval(x + side * r * 1.25f + lx * r * .3f, y + ly * r * .3f, r * .58f), Dark);
            c.Fill(
                Oval(x + side * r * 1.25f + lx * r * .3f - r * .2f, y + ly * r * .3f - r * .24f, r * .18f),
                Colour.Cream
            );
        }
    }

    // Four are awake here. The text knows two of them.
    static void Eyes(SKCanvas c)
    {
        Backdrop.Wall(c, "#141A48", Flecks("#20265C", 80, 9));
        Backdrop.SoftGlow(c, 860, 600, 900, "#7C86D0", .6f);
        (Maya with { Tall = 1.35f }).Draw(c, 1250, 1330, 3, Mood(mouth: "o", lx: -1).Turn("armL", 68), ground: 0);
        Jay.Draw(c, 560, 1330, 3.15f, Mood(lx: 1, ly: .4f).Turn("armR", -40), ground: 0);
        c.Fill(Box(-20, -20, 1960, 1240, 0), Dark, .6f);
        Look(c, 1740, 330, 24, -1, .6f, "#C8E87A");
        Look(c, 900, 150, 9, 0, 1);
    }

    // Nine flights, and on each somebody has found another light.
    static void Stairs(SKCanvas c)
    {
        Backdrop.Sky(c, Dark, "#2C2F70", 1200);
        c.Cut(Box(900, 110, 960, 1160, 4), "#5A3F5C", 14, BrickJoints(Dark, 80, 38, .25f));
        c.Hole(Box(940, 150, 880, 1110, 4), "#2A2448", 16);
        for (var i = 0; i < 9; i++)
        {
            var y = 1200 - i * 116;
            var right = i % 2 == 0;
            var (x0, x1) = right ? (1010f, 1740f) : (1740f, 1010f);
            var way = $"M{x0} {y}";
            for (var k = 1; k <= 12; k++)
                way += $" V{y - k * 9.2f} H{x0 + (x1 - x0) * k / 12}";
            c.Cut(D($"{way} V{y - 72} L{x0} {y + 40}Z"), right ? "#9A7896" : "#856684", 5);
            c.Cut(Box(right ? 1730 : 950, y - 114, 72, 26, 3), "#A98AA6", 4);
            c.Word($"{i + 1}", right ? 1786 : 966, y - 40, 44, Glow, lift: 1);
        }
        (Fellow Who, int Flight, float At, string Light)[] all =
        [
            (Grandma, 8, .5f, "torch"),
            (Maya, 8, .2f, ""),
            (Jay, 7, .5f, ""),
            (Tom, 6, .3f, "cake"),
            (Tess, 5, .4f, "candle"),
            (Wright, 4, .6f, "torch"),
            (Grandma with { Sleeve = Colour.Leaf }, 3, .4f, "candle"),
            (Jay with { Sleeve = Colour.Rose }, 2, .6f, "bike"),
            (Tess with { Skin = "#B97A52" }, 1, .4f, "fish"),
            (Tom with { Skin = "#9A6243" }, 0, .6f, "candle"),
        ];
        foreach (var (who, flight, at, light) in all)
        {
            var right = flight % 2 == 0;
            var x = right ? 1010 + at * 730 : 1740 - at * 730;
            var y = 1200 - flight * 116 - at * 110;
            var d = right ? 1 : -1;
            Backdrop.SoftGlow(c, x + d * 50, y - 50, light == "" ? 60 : 120, Glow, .75f);
            who.Draw(
                c,
                x,
                y,
                .42f / MathF.Sqrt(who.Tall),
                Mood("open", "smile", lx: d).Turn(right ? "armR" : "armL", -d * 86).Turn("legL", 20).Turn("legR", -20),
                ground: 0
            );
            using var _ = c.At(x + d * 50, y - 48, .55f);
            switch (light)
            {
                case "torch":
                    c.Fill(D($"M0 0 L{d * 240} -110 V60Z"), "#FFF0C0", .45f, 6);
                    c.Cut(Box(-20, -10, 50, 20, 4), Colour.Coral, 3);
                    break;
                case "candle":
                    c.Cut(Box(-8, -34, 16, 50, 3), Colour.Cream, 3);
                    c.Cut(D("M0 -72 Q16 -46 0 -36 Q-16 -46 0 -72Z"), Colour.Marigold, 2);
                    break;
                case "cake":
                    c.Cut(Box(-60, -20, 120, 50, 8), Colour.Rose, 4, Stripes(Colour.Cream, 9, 30, 90, .9f));
                    for (var i = -2; i <= 2; i++)
                    {
                        c.Cut(Box(i * 22 - 4, -50, 8, 32, 2), Colour.Teal, 2);
                        c.Cut(D($"M{i * 22} -78 q12 18 0 28 q-12 -10 0 -28Z"), Colour.Marigold, 1);
                    }
                    break;
                case "bike":
                    foreach (var w in new[] { -30f, 90f })
                        c.Ink(Oval(w, 50, 42), Colour.Cream, 7);
                    c.Ink(D("M-30 50 L10 -6 H70 L90 50 M10 -6 L36 50 H-30 M70 -6 L62 -36 H88"), Colour.Coral, 8);
                    break;
                case "fish":
                    c.Cut(Oval(10, 0, 46), "#9FD3E6", 4);
                    c.Cut(Join(Oval(6, 4, 18, 11), D("M20 4 L38 -8 V16Z")), Colour.Coral, 2);
                    break;
            }
        }
        // the rest of the way
        c.Cut(Box(1500, 84, 240, 70, 4), "#8A6A86", 6);
        Stars(c, 22, 100);
        Tower(c, -40, 1220, 320, 480, "#2A2D62", 0, 4, true);
        Tower(c, 300, 1220, 260, 620, "#33346A", 0, 7, true);
        Tower(c, 590, 1220, 250, 420, "#2A2D62", 0, 6, true);
    }

    // Seven spoons: whose is the seventh?
    static void Help(SKCanvas c)
    {
        Backdrop.Sky(c, "#141A48", "#4A4488", 800);
        Tower(c, 60, 760, 220, 330, "#2A2D62", 0, 6);
        Tower(c, 330, 760, 170, 230, "#2A2D62", 0, 4);
        Tower(c, 1480, 760, 200, 300, "#2A2D62", 0, 9);
        Tower(c, 1730, 760, 240, 400, "#2A2D62", 0, 5);
        Roof(c, 800);
        Backdrop.SoftGlow(c, 1010, 900, 760, Glow, .5f);
        (Fellow Who, float X, float Y, float S, float Lx)[] ring =
        [
            (Wright, 300, 1060, 1.3f, 1),
            (Grandma, 560, 1000, 1.25f, 1),
            (Jay, 800, 990, 1.2f, 1),
            (Tom, 1230, 1010, 1.3f, -1),
            (Tess, 1460, 1050, 1.3f, -1),
        ];
        foreach (var (i, (who, x, y, s, lx)) in ring.Index())
            who.Draw(
                c,
                x,
                y,
                s,
                Mood(
                        i == 2 ? "happy"
                            : i > 2 ? "sad"
                            : "open",
                        i > 2 ? "sad" : "smile",
                        lx: lx
                    )
                    .Turn(lx > 0 ? "armR" : "armL", -lx * 116),
                holds: new()
                {
                    [lx > 0 ? "armR" : "armL"] = () =>
                    {
                        using var _ = c.At(0, 14, rot: lx > 0 ? 116 : -116);
                        Spoon(c, 1.2f, null);
                    },
                }
            );
        Tub(c, 1040, 1110, 1.5f);
        Maya.Draw(
            c,
            700,
            1170,
            1.3f,
            Mood("wide", "open", lx: 1).Turn("armR", -120),
            holds: new()
            {
                ["armR"] = () =>
                {
                    using var _ = c.At(0, 14, rot: 120);
                    Spoon(c, 1.2f, null);
                },
            }
        );
        Cat(c, 1740, 1150, 1.05f, true, "open", 0, -1);
        using var _ = c.At(1640, 1110, 1.2f, 24);
        Spoon(c, 1, null);
    }

    static void Oh(SKCanvas c)
    {
        Backdrop.Sky(c, "#1C2360", "#10153A", 1200);
        Backdrop.SoftGlow(c, 640, 200, 900, "#A9B8F0", .5f);
        Maya.Draw(c, 640, 1850, 5, Mood("none", "o", ly: -1), ground: 0);
        foreach (var side in new[] { -1, 1 })
        {
            var x = 640 + side * 140;
            c.Cut(Oval(x, 880, 112, 124), Colour.Cream, 5);
            c.Cut(Oval(x, 856, 90, 98), Dark, 2);
            for (var i = 0; i < 17; i++)
            {
                var (a, d) = (i * 2.4f, 16 + i * 4f);
                c.Fill(
                    Star(x + d * MathF.Cos(a), 850 + d * MathF.Sin(a), 5 + i % 4 * 3, 5, .5f, i * 20, 0),
                    i % 3 == 0 ? Glow : Colour.Cream
                );
            }
        }
        // nobody is minding the ice cream
        using (c.At(1270, 640, 3.4f, 18))
            Spoon(c);
        c.Cut(Oval(1230, 730, 96, 80), "#9A6243", 10);
        c.Cut(Strip(D("M1220 790 Q1180 1000 1210 1260"), 150), Colour.Marigold, 12);
        c.Cut(D("M1330 440 q24 60 0 76 q-26 -14 0 -76Z"), "#FBD6DC", 4);
        using (c.At(1560, 660, 1.3f, -14))
            Cat(c, 0, 250, 1, true, "happy", 1, -1);
    }
}
