/*
 * Builds the trunk as a chain of seven overlapping rings and a tip, each hanging from the one
 * before, so that a small turn in every joint adds up to a large curve. Make creates the puppet
 * once, gives it the motions written as text in Motions, and adds the parts under the very names
 * that the text uses.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.Shop;

/// <summary>
/// Verud's trunk is folded like a paper lantern, and reaches over the counter down to the tray. It is a puppet of its own
/// in front of everything, pinned to his face.
/// </summary>
static class Trunk
{
    /// <summary>
    /// The tip is one more part, ring7. Motions, the names and the order all follow this number.
    /// </summary>
    const int Rings = 7;
    const string Skin = "#8E9CC0";

    /// <summary>
    /// Made before Root has its value, since static fields are filled from top to bottom. Make may
    /// use constants and computed properties such as Motions, but not Root.
    /// </summary>
    public static readonly Puppet Puppet = Make();

    /// <summary>Where it begins, from the pivot of the head.</summary>
    public static readonly Vector2 Root = new(0, 0.9f);

    // One after the other leaves the folds.
    static string Motions =>
        $"""
            idle 3.4s loop
              ring0      0:3 1.7:-3 3.4:3
            {Each("", "0:-4 1.7:-8 3.4:-4")}
            reach .5s hold
              ring0      .14:16 .5:-20!
            {Each(".y", ".14:-5 .5:42!")}
            {Each("", ".5:.5")}
            swallow 1.2s
              ring0      0:-20 .3:-40! .7:-34 1.2:3
            {Each(".y", "0:42 .3:-4! .8:0")}
            {Each("", "0:0 .3:-22! .75:-18 1.2:-4")}
            give 1.2s
              ring0      .3:30 .5:-20! .9:-18 1.2:3
            {Each(".y", ".3:-5 .5:42! .85:38 1.2:0")}
            {Each("", ".3:12 .5:0 .9:0 1.2:-4")}
            blow 1.8s
              ring0      .45:40 .62:-78! 1.3:-72 1.8:3
            {Each(".y", ".45:-5 .62:16! 1.3:12 1.8:0")}
            {Each("", ".45:14 .62:-3! 1.3:-3 1.8:-4")}
            throw 1.3s
              ring0      .35:-44 .55:58! .85:50 1.3:3
            {Each(".y", ".35:-4 .55:18! .9:14 1.3:0")}
            {Each("", ".35:-14 .55:7! .9:5 1.3:-4")}
            """;

    /// <summary>
    /// Writes the same keys for ring1 to ring7, thus for the tip too; ring0 has its own line. The
    /// two spaces in front match the indent of ring0 in the text, as the literal does not indent
    /// inserted lines.
    /// </summary>
    static string Each(string channel, string keys) =>
        string.Join('\n', Enumerable.Range(1, Rings).Select(ring => $"  ring{ring}{channel} {keys}"));

    static Puppet Make()
    {
        var trunk = new Puppet("Verud's trunk", ShopPuppets.Keepers).Knowing(Motions).Part("root");
        for (var i = 0; i < Rings; i++)
        {
            // A copy for the drawing lambda: i is one variable for the whole loop, and a ring
            // drawn later would find it at 7.
            var ring = i;
            trunk.Part(
                $"ring{i}",
                i == 0 ? "root" : $"ring{i - 1}",
                (0, i == 0 ? 0 : 17),
                Rings - i,
                (c, _) => DrawRing(c, ring),
                lift: 5,
                late: .015f * i
            );
        }
        return trunk.Part($"ring{Rings}", $"ring{Rings - 1}", (0, 20), 0, (c, _) => DrawTip(c), lift: 4);
    }

    static void DrawRing(SKCanvas c, int ring)
    {
        // From 35 and 32 at ring0 down to 23 and 20 at ring6. A ring is 64 tall but the next hangs
        // only 17 lower, so they overlap and can be pulled apart.
        var (top, bottom) = (35 - 2 * ring, 32 - 2 * ring);
        c.Cut(
            Poly(11, -top, -10, top, -10, bottom, 54, -bottom, 54),
            Tone(Skin, ring % 2 == 0 ? .1f : -.02f),
            5,
            Stripes(Tone(Skin, -.2f), 4, 21, 90, .5f)
        );
    }

    static void DrawTip(SKCanvas c)
    {
        c.Cut(D("M-20 -6 Q-26 36 0 48 Q26 36 22 -6Z"), Tone(Skin, .14f), 4);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 7, 34, 4, 6), Tone(Skin, -.35f), 1);
    }
}
