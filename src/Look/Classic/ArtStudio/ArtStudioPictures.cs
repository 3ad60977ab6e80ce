/*
 * Paints the four framing scenes of the art studio: the paint-box menu, the park with easels, the
 * gallery wall and the signing pad. They show finished pictures at reduced scale by calling
 * ArtWorks.Draw with a picture number, mostly on the matching colour from ArtWorks.Grounds, so the
 * two indexes must agree. Every scene is layered from back to front, with figures and buttons near
 * the end and LampLight last. Grouped objects are drawn around (0, 0) inside callbacks and placed
 * by At or a StudioTools helper. Nothing is kept between calls.
 */
namespace Corvanta.Look.Classic.ArtStudio;

/// <summary>Art studio: menu, activities, gallery and sign.</summary>
public static class ArtStudioPictures
{
    /// <summary>
    /// Paint box with eleven pans, one world in each. Colours: cream. Moves: pan sinks, Davev waves.
    /// </summary>
    [Picture("classic/art-menu")]
    public static void Menu(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#F3E3C4", 0, Wood("#D9C097", 60, .35f), 0, .5f);
        // Each tuple makes one splash: a large blot and two droplets whose distance and size
        // follow r. For r = 90 at (1560, 180), the droplets are at (1677, 135) and (1452, 234),
        // with radii 15.3 and 11.7.
        foreach (
            var (x, y, r, k, s) in new[]
            {
                (1560f, 180f, 90f, Colour.Egg, 3),
                (1800f, 330f, 54f, Colour.Rose, 5),
                (1340f, 1120f, 70f, Colour.Marigold, 7),
                (120f, 1010f, 80f, Colour.Lilac, 9),
                (1830f, 1080f, 60f, Colour.Leaf, 4),
            }
        )
            Cut(
                c,
                Join(
                    Leafy(x, y, r, r * .9f, 9, s, .16f),
                    Oval(x + r * 1.3f, y - r * .5f, r * .17f),
                    Oval(x - r * 1.2f, y + r * .6f, r * .13f)
                ),
                Tone(k, .3f),
                1.5f
            );
        At(
            c,
            800,
            610,
            1,
            -3,
            () =>
            {
                Cut(c, Box(-586, -506, 1172, 1012, 70), "#7A5C9A", 16, Dots("#937AB0", 7, 60, .6f));
                Cut(c, Box(-548, -468, 1096, 936, 46), Colour.Cream, 4);
                // n numbers the pans across all rows, while i restarts in each. The rows hold 3 +
                // 4 + 4 = 11 pans, so n runs from 0 to 10 and Grounds must have an entry for each.
                int n = 0;
                int[] per = [3, 4, 4];
                for (int r = 0; r < 3; r++)
                for (int i = 0; i < per[r]; i++)
                {
                    float w = 246;
                    // Columns are 262 apart around the box centre. The top row has three pans and
                    // shifts by one column, giving x -131, 131 and 393, which leaves the upper
                    // left slot free for the round button painted later.
                    float x = (i - 1.5f) * 262 + (r == 0 ? 262 : 0);
                    float y = (r - 1) * 300;
                    string g = ArtWorks.Grounds[n];
                    Cut(c, Box(x - w / 2 + 2, y - 138, w, 278, 34), Tone(g, -.22f), 5);
                    // The callback reads the shared n, not a copy, so it has to run before the n++
                    // below. If it ran later it would draw the next pan's picture on this pan's
                    // colour.
                    Hole(
                        c,
                        Box(x - 110, y - 124, 220, 250, 26),
                        g,
                        10,
                        () =>
                        {
                            Fill(c, Oval(x - 30, y - 60, 120, 70), Colour.Cream, .12f, 14);
                            ArtWorks.Draw(c, n, x, n == 8 ? y + 6 : y, n == 8 ? .27f : .27f);
                        }
                    );
                    n++;
                }
            }
        );
        GameParts.HomeButton(c, 112, 118, 74, Colour.Coral, -40);
        Ground(c, 1640, 1120, 420);
        Davev.Puppet.Draw(
            c,
            1640,
            1110,
            1.72f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = -.7f,
            }
                .Turn("armL", 96)
                .Turn("armR", -30)
        );
        Davev.Palette(c, 1790, 1010, 1.2f, -16);
        At(
            c,
            348,
            236,
            1,
            () =>
            {
                Cut(c, Oval(0, 0, 86), Colour.Cream, 9);
                Cut(c, Oval(0, 0, 74), Colour.Teal, 2);
                // The scale changes the canvas itself, so it belongs after the two discs. Placed
                // before them, it would enlarge the outer radius from 86 to 94.6 as well as the
                // icon.
                c.Scale(1.1f);
                StudioTools.Picture(c);
            }
        );
        LampLight(c, 1920, 1200, .3f, .14f, .9f);
    }

    /// <summary>
    /// Five easels in the park: two open, three under cloth. Colours: lilac, sage. Moves: cloth flies off.
    /// </summary>
    [Picture("classic/art-activities")]
    public static void Activities(SKCanvas c)
    {
        Backdrop.Sky(c, "#B7B4DC", "#F6E0D0", 700);
        Props.Sun(c, 660, 170, 56);
        Props.Cloud(c, 1330, 190, .8f);
        Props.Cloud(c, 330, 230, .6f);
        Torn(c, Backdrop.HillShape(200, 460, 700, 380, 1200, 470, 1700, 390), "#C9C3DE", 8, 8);
        // Each tuple holds x, scale and tree kind. All the trees stand at y 540 and are painted
        // before the next hill, whose ridge lies between about 540 and 600, so the hill settles
        // them into the land.
        foreach (
            var (x, s, k) in new[] { (300f, .8f, 0), (820f, .7f, 2), (900f, .5f, 2), (1420f, .76f, 0), (1740f, .8f, 2) }
        )
            Props.Tree(c, x, 540, s, "#A9B98E", k, "#A98B8B");
        Torn(
            c,
            Backdrop.HillShape(200, 580, 700, 540, 1200, 600, 1700, 550),
            "#A9BE8C",
            9,
            8,
            Leaves("#8FA872", 60, .5f)
        );
        // These easels pass null for the picture and a cloth colour instead, while the two nearer
        // ones pass a drawing callback and no cloth. Depth comes from size and height: .8 at y 800
        // here, 1.16 at about 1130 in front.
        foreach (var (x, k) in new[] { (1250f, "#C98BA0"), (1510f, Colour.Teal), (1770f, "#8E78B8") })
            StudioTools.Easel(c, x, 800, .8f, 240, 260, Colour.Cream, null, k);
        Torn(
            c,
            Backdrop.HillShape(200, 850, 700, 880, 1200, 830, 1700, 870),
            "#86A56C",
            11,
            9,
            Leaves("#6E8F58", 60, .5f)
        );
        StudioTools.Easel(c, 370, 1130, 1.16f, 440, 400, ArtWorks.Grounds[3], () => ArtWorks.Draw(c, 3, 0, 0, .46f, 1));
        StudioTools.Easel(c, 900, 1150, 1.16f, 440, 400, "#F0D9A0", () => ArtWorks.Draw(c, 10, 0, 10, .44f, .3f));
        Cut(c, Oval(1116, 560, 62), Colour.Marigold, 8);
        At(c, 1116, 560, .9f, () => Signs.Pencil(c));
        Ground(c, 1510, 1130, 300);
        Davev.Puppet.Draw(
            c,
            1510,
            1130,
            1.3f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Lx = -.5f,
            }
                .Turn("armL", 108)
                .Turn("armR", -20)
        );
        Backdrop.LeafCorners(c, "#2F4450", "#3A2F55", "bl br", .7f);
        GameParts.HomeButton(c);
        // StudioTools.Picture is passed as a method, not called here, so the button draws it when
        // it is ready for its icon.
        GameParts.HangingButton(c, 1810, 150, 84, Colour.Plum, StudioTools.Picture, -40, 12);
        LampLight(c, 1920, 1200, .34f, .14f, .9f);
    }

    /// <summary>
    /// Museum wall: six pictures a page, visitors in front. Colours: bottle green. Moves: frames swing.
    /// </summary>
    [Picture("classic/art-gallery")]
    public static void Gallery(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#3E6B52", 0, Leaves("#4F7D62", 90, .7f), 0, .5f);
        // The skirting spans y 986 to 1016 and the floor starts at 1010, so painting the floor
        // second covers the lowest 6 units and leaves no gap.
        Cut(c, Box(-20, 986, 1960, 30, 3), Colour.Cream, 7);
        Cut(c, Box(-20, 1010, 1960, 230, 0), "#8A4F45", 8, Wood(Colour.Ink, 24, .25f));
        // w, p and fr are parallel arrays: entry i of each describes frame i, so all three need
        // six entries in the same order. w holds picture numbers and also selects the ground
        // colour.
        int[] w = [0, 9, 4, 2, 5, 8];
        (float x, float y, float w, float h)[] p =
        [
            (450, 320, 330, 280),
            (960, 290, 330, 250),
            (1470, 326, 330, 290),
            (450, 740, 300, 250),
            (960, 724, 350, 300),
            (1470, 750, 300, 250),
        ];
        string[] fr = [Colour.Marigold, Colour.Coral, Colour.Kraft, Colour.Lilac, Colour.Marigold, Colour.Rose];
        for (int i = 0; i < 6; i++)
        {
            Backdrop.SoftGlow(c, p[i].x, p[i].y - 60, 340, "#FFE9B0", .28f);
            // The picture is scaled by frame height alone: a height of 280 gives 280 / 820, about
            // .34, and 300 gives about .37. The tilt i % 3 - 1 is -1, 0 or 1 by column. The
            // callback reads the loop's i, so it must run during this call.
            StudioTools.Frame(
                c,
                p[i].x,
                p[i].y,
                p[i].w,
                p[i].h,
                fr[i],
                ArtWorks.Grounds[w[i]],
                () => ArtWorks.Draw(c, w[i], 0, 0, p[i].h / 820f),
                i % 3 - 1
            );
        }
        foreach (float x in new[] { 240f, 960f, 1680f })
        {
            Ground(c, x, 1150, 110);
            Cut(c, Box(x - 9, 960, 18, 190, 5), Colour.Marigold, 6);
            Cut(c, Oval(x, 956, 20), Colour.Marigold, 5);
            Cut(c, Oval(x, 1150, 50, 13), Colour.Marigold, 4);
        }
        // Two ropes join three posts, so the loop takes only the left post of each pair and ends
        // 720 further on. The control point at y 1170 puts the lowest point of the rope at (976 +
        // 2 * 1170 + 976) / 4 = 1073.
        foreach (float x in new[] { 240f, 960f })
            Cut(c, Strip(D($"M{x} 976 Q{x + 360} 1170 {x + 720} 976"), 17), "#B23A58", 7);
        Ground(c, 600, 1176, 220);
        At(
            c,
            600,
            1176,
            .9f,
            () => PetBunny.Puppet.Draw(c, 0, 0, 1, PetBunny.Mood(0, "happy", "open").Turn("armR", -130))
        );
        PetBunny.Puppet.Draw(c, 1290, 1180, .86f, PetBunny.Mood(6, "wide", "open", -.5f, -.8f).Turn("armL", 110));
        GameParts.HomeButton(c);
        GameParts.ArrowButton(c, 1810, 600, 78, Colour.Coral);
        GameParts.ArrowButton(c, 110, 600, 78, "#A9B8A0", true);
        LampLight(c, 1920, 1200, .5f, .1f, .8f);
    }

    /// <summary>
    /// The signing pad: the picture waits above, the name is written below it. Colours: lime. Moves: crayon
    /// writes.
    /// </summary>
    [Picture("classic/art-sign")]
    public static void Sign(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#AEBB52", 0, Prints.Rays(960, 520, "#C4CF72", 22, .6f), 0, .4f);
        At(
            c,
            640,
            500,
            1,
            -4,
            () =>
            {
                Cut(c, Box(-400, -420, 800, 800, 14), Colour.Cream, 14);
                Cut(c, Box(-372, -392, 744, 744, 4), ArtWorks.Grounds[3], 2);
                ArtWorks.Draw(c, 3, 0, -20, .92f);
            }
        );
        At(
            c,
            1320,
            640,
            1,
            3,
            () =>
            {
                Cut(c, Box(-420, -330, 840, 690, 40), Colour.Kraft, 16, Wood(Colour.Bark, 20, .35f));
                Cut(c, Poly(6, -372, -266, 372, -270, 376, 318, -370, 322), Colour.Cream, 5);
                Cut(c, Box(-130, -372, 260, 90, 22), Colour.Teal, 8);
                Cut(c, Oval(0, -340, 22), Colour.Cream, 3);
                Ink(c, Line(-310, 150, 310, 146), Colour.Sand, 7);
                // All the handwriting is one path, and each M lifts the crayon. The v2 is a line
                // only 2 long, which a stroke of 21 turns into a dot above the stem at x -80.
                Ink(
                    c,
                    D(
                        "M-270 130 V-60 L-200 60 L-130 -66 V130 M-80 40 V130 M-80 -16 v2 M80 66 C40 20 -20 50 -16 96 C-10 140 60 134 82 92 V62 V132"
                    ),
                    Colour.Lapis,
                    21
                );
                Cut(c, Star(290, -190, 50), Colour.Marigold, 3);
                GameParts.HangingButton(c, -236, 230, 73, "#A59AB8", Signs.Again);
                GameParts.HangingButton(c, 236, 230, 82, Colour.Moss, Signs.Check);
            }
        );
        // The crayons stand at y 1230 or 1210, below the canvas edge at 1200, and fan from -10 to
        // 10. The last one takes hue 5 in place of 4, so Hues needs at least six entries.
        for (int i = 0; i < 5; i++)
            At(
                c,
                900 + i * 84,
                1230 - i % 2 * 20,
                1,
                i * 5 - 10,
                () => Davev.Quill(c, 2, StudioTools.Hues[i == 4 ? 5 : i], 230, 54)
            );
        At(c, 1574, 562, 1, -145, () => Davev.Quill(c, 2, Colour.Lapis, 270, 54));
        // The figure stands at y 1330, below the visible area, so the canvas edge crops it and it
        // seems to lean in from the front.
        Davev.Puppet.Draw(
            c,
            250,
            1330,
            1.6f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Lx = .6f,
            }.Turn("armR", -130)
        );
        GameParts.HomeButton(c);
        LampLight(c, 1920, 1200, .3f, .14f, .9f);
    }
}
