/*
 * Checks that the crayons in calledByName stay apart for eyes that lack green or red. SeenBy makes
 * a colour linear, mixes it with the matrix of the eyes and turns the result into CIELAB, where
 * the test measures the distance of each pair.
 */
using Corvanta.Look.Paper;
using SkiaSharp;

namespace Corvanta.Look.Tests;

public sealed class CrayonTests
{
    // At half of this, two look alike at a glance.
    const float LeastDistance = 15;

    static readonly string[] calledByName = [Crayon.Red, Crayon.Yellow, Crayon.Green, Crayon.Blue, Crayon.Purple];

    /// <summary>What reaches them of red, green and blue light (Machado, 2009).</summary>
    public static TheoryData<string, float[]> Eyes =>
        new()
        {
            {
                "without green",
                [0.367322f, 0.860646f, -0.227968f, 0.280085f, 0.672501f, 0.047413f, -0.01182f, 0.04294f, 0.968881f]
            },
            {
                "without red",
                [0.152286f, 1.052583f, -0.204868f, 0.114503f, 0.786281f, 0.099216f, -0.003882f, -0.048116f, 1.051998f]
            },
        };

    [Theory]
    [MemberData(nameof(Eyes))]
    public void Who_cannot_tell_red_from_green_can_tell_the_crayons_that_games_ask_for(string name, float[] eyes)
    {
        var seen = calledByName.Select(paper => SeenBy(eyes, SKColor.Parse(paper))).ToList();

        // Comparing with later ones takes each pair once, ten for five crayons; the last has an
        // empty rest, which passes.
        foreach (var (i, one) in seen.Index())
            Assert.All(seen[(i + 1)..], other => Assert.True(Vector3.Distance(one, other) > LeastDistance, name));
    }

    // In CIELAB, where distances are as large as they look.
    static Vector3 SeenBy(float[] eyes, SKColor paper)
    {
        var light = new Vector3(Linear(paper.Red), Linear(paper.Green), Linear(paper.Blue));
        // The matrices have negative parts: pure blue gives -0.228 for red without green, which no
        // light can be.
        var seen = Vector3.Clamp(Mix(eyes, light), Vector3.Zero, Vector3.One);
        // Each row adds up to about 1, so white gives x = y = z = 1, hence a lightness of 100 and
        // no colour.
        var (x, y, z) = (
            Root(Vector3.Dot(seen, new(0.4339f, 0.3762f, 0.1899f))),
            Root(Vector3.Dot(seen, new(0.2127f, 0.7152f, 0.0722f))),
            Root(Vector3.Dot(seen, new(0.0178f, 0.1095f, 0.8727f)))
        );
        return new(116 * y - 16, 500 * (x - y), 200 * (y - z));
    }

    static Vector3 Mix(float[] rows, Vector3 light) =>
        new(
            Vector3.Dot(new(rows[0], rows[1], rows[2]), light),
            Vector3.Dot(new(rows[3], rows[4], rows[5]), light),
            Vector3.Dot(new(rows[6], rows[7], rows[8]), light)
        );

    static float Linear(byte value) => MathF.Pow(value / 255f, 2.2f);

    /// <summary>
    /// Near black a straight line replaces the cube root. Both give about 0.207 at the border, and
    /// 0 gives 16 / 116, which makes the lightness 0.
    /// </summary>
    static float Root(float light) => light > 0.008856f ? MathF.Cbrt(light) : 7.787f * light + 16f / 116;
}
