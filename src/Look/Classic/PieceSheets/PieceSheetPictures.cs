using Corvanta.Look.Classic.BunnyGarden;

namespace Corvanta.Look.Classic.PieceSheets;

/// <summary>A chest of pieces that the scenes do not show.</summary>
public static class PieceSheetPictures
{
    static void Case(SKCanvas c, string wood, params (float x, float y, float w, float h, string col, Action f)[] boxes)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), wood, 0, Wood(Tone(wood, -.35f), 19, .4f), 0);
        foreach (var b in boxes)
        {
            Cut(c, Box(b.x - 9, b.y - 9, b.w + 18, b.h + 18, 16), Tone(wood, .2f), 4);
            Hole(
                c,
                Box(b.x, b.y, b.w, b.h, 10),
                b.col,
                13,
                () =>
                {
                    Dots(Tone(b.col, .3f), 4, 40, .4f)(c, new SKRect(b.x, b.y, b.x + b.w, b.y + b.h));
                    At(c, b.x, b.y, 1, b.f);
                }
            );
        }
        LampLight(c, 1920, 1200, .3f, .12f, .7f);
    }

    /// <summary>Seed packets, vegetables and the super bunny.</summary>
    [Picture("classic/pieces-1")]
    public static void FirstChest(SKCanvas c) =>
        Case(
            c,
            "#9C6B4A",
            (
                30,
                30,
                880,
                270,
                "#A9C6A0",
                () =>
                {
                    for (int i = 0; i < 6; i++)
                        GardenParts.Packet(c, i, 84 + i * 142, 140, .72f, i % 2 == 0 ? -3 : 3);
                }
            ),
            (
                30,
                330,
                880,
                270,
                "#8A5A48",
                () =>
                {
                    for (int i = 0; i < 6; i++)
                    for (int j = 0; j < 4; j++)
                        GardenParts.Veg(
                            c,
                            i,
                            j,
                            54 + i * 146 + j % 2 * 64,
                            j < 2 ? 84 : 226,
                            j < 2 ? 1.1f
                                : i == 4 ? .66f
                                : .86f
                        );
                }
            ),
            (
                940,
                30,
                440,
                570,
                "#E9B69A",
                () =>
                {
                    Ground(c, 220, 520, 260);
                    GardenBunnies
                        .Hungry[2]
                        .Draw(
                            c,
                            220,
                            520,
                            1.14f,
                            new Pose
                            {
                                Costume = "super",
                                Eyes = "happy",
                                Mouth = "open",
                            }
                                .Turn("armL", 130)
                                .Turn("armR", -70)
                                .Turn("head", -4)
                        );
                }
            )
        );
}
