/*
 * Turns texture coordinates and a tint, both changing evenly along a row, into blended 32-bit
 * pixels. Fill walks the row in groups of eight: Whole makes clamped whole-number positions,
 * Sample fetches four neighbouring texels for each pixel and mixes them, the tint multiplies the
 * result, and Blend lays it over what the row holds. Nothing in the struct changes while it
 * paints, so one filler can serve many rows.
 */
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;
using Eight = System.Runtime.Intrinsics.Vector256<int>;
using Pairs = System.Runtime.Intrinsics.Vector256<ushort>;

namespace Corvanta.Stage;

/// <summary>
/// Lays a run of texels over a row of pixels, eight at a time: filtered, tinted, blended. Colours are worked on in
/// pairs of channels, red with blue and green with alpha, each with room to be multiplied by up to 256.
/// </summary>
readonly unsafe struct RowFiller(Texture texture, Vector2 texelStep, Vector4 tintStep)
{
    const int Lanes = 8;

    /// <summary>
    /// Only the address is kept, so the pixels must stay where they are while the filler is in use.
    /// Rows are read as width texels apart, without padding.
    /// </summary>
    readonly int* texels = (int*)texture.Pixels;
    readonly int width = texture.Width;
    readonly int height = texture.Height;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Fill(uint* row, int count, Vector2 texel, Vector4 tint)
    {
        // Taken once, outside the loop, because stack memory is given back only when the method
        // returns.
        var spare = stackalloc uint[Lanes];
        // In 256ths of a texel, from the centre of the first; the half rounds to the nearest.
        var (from, step) = ((texel - new Vector2(0.5f)) * 256 + new Vector2(0.5f), texelStep * 256);
        // Tints run to 256, not 255, so that a tint of 1 leaves a channel as it is: 255 * 256 >>>
        // 8 is 255.
        var (tintFrom, tintBy) = (tint * 256 + new Vector4(0.5f), tintStep * 256);
        var along = Vector256<float>.Indices;
        for (var done = 0; done < count; done += Lanes, along += Vector256.Create<float>(Lanes))
        {
            var u = Whole(along, from.X, step.X, (width - 1) * 256);
            var v = Whole(along, from.Y, step.Y, (height - 1) * 256);
            var (redBlue, greenAlpha) = Sample(u, v);
            // Blend adds colours as already multiplied by their alpha, so eight texels without any
            // have nothing to add.
            if (greenAlpha == Pairs.Zero)
                continue;
            redBlue =
                redBlue * Pair(Whole(along, tintFrom.X, tintBy.X, 256), Whole(along, tintFrom.Z, tintBy.Z, 256)) >>> 8;
            greenAlpha =
                greenAlpha * Pair(Whole(along, tintFrom.Y, tintBy.Y, 256), Whole(along, tintFrom.W, tintBy.W, 256))
                >>> 8;
            // The last group may be short: with a count of 20, done reaches 16 and left is 4.
            // Pixels past the count are not written.
            var left = count - done;
            if (left >= Lanes)
                Blend(redBlue, greenAlpha, Vector256.Load((int*)row + done)).Store((int*)row + done);
            else if (Avx2.IsSupported)
            {
                var wanted = Vector256.LessThan(Eight.Indices, Vector256.Create(left));
                Avx2.MaskStore(
                    (int*)row + done,
                    wanted,
                    Blend(redBlue, greenAlpha, Avx2.MaskLoad((int*)row + done, wanted))
                );
            }
            else
            {
                // The lanes past the count hold leftovers. They are blended too, but not copied
                // back.
                Unsafe.CopyBlock(spare, row + done, (uint)left * 4);
                Blend(redBlue, greenAlpha, Vector256.Load((int*)spare)).Store((int*)spare);
                Unsafe.CopyBlock(row + done, spare, (uint)left * 4);
            }
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Eight Whole(Vector256<float> along, float from, float step, int most)
    {
        // The conversion cuts off the fraction. Clamping comes after it, so indices stay inside
        // the texture whatever a float too large for an int turns into.
        var value = Vector256.ConvertToInt32Native(Vector256.Create(from) + along * step);
        return Vector256.Min(Vector256.Max(value, Eight.Zero), Vector256.Create(most));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    (Pairs RedBlue, Pairs GreenAlpha) Sample(Eight u, Eight v)
    {
        // The upper bits pick the texel, the lower eight how far to lean towards the next: texel
        // 10.75 becomes 2624, which is column 10 and 64 of 256.
        var (column, line) = (u >>> 8, v >>> 8);
        var at = line * width + column;
        // The comparison gives all ones or zero, so this adds one row, or nothing on the last
        // line, which is then mixed with itself.
        var below = at + (Vector256.LessThan(line, Vector256.Create(height - 1)) & Vector256.Create(width));
        var first = at.ToScalar();
        // The row after next lies far off in memory. It comes while this one is painted.
        if (Sse.IsSupported)
            Sse.Prefetch0(texels + below.ToScalar() + width);
        // The plain loads also read the texel at column + 8, hence the strict test against the
        // width. It also proves that consecutive indices stay on one line.
        Eight a,
            b,
            c,
            d;
        // Scenery is upright and at its own size: neighbours in the row are neighbours in the texture.
        if (column.ToScalar() + Lanes < width && at == Eight.Indices + Vector256.Create(first))
        {
            (a, b) = (Vector256.Load(texels + first), Vector256.Load(texels + first + 1));
            (c, d) = (Vector256.Load(texels + below.ToScalar()), Vector256.Load(texels + below.ToScalar() + 1));
        }
        else
        {
            // This is 1, or 0 in the last column, where a texel serves as its own right neighbour.
            var next = Vector256.LessThan(column, Vector256.Create(width - 1)) >>> 31;
            (a, b, c, d) = (Gather(at), Gather(at + next), Gather(below), Gather(below + next));
        }
        var (across, down) = (u & Vector256.Create(255), v & Vector256.Create(255));
        var (x, y) = (Pair(across, across), Pair(down, down));
        return (
            Mix(Mix(RedBlue(a), RedBlue(b), x), Mix(RedBlue(c), RedBlue(d), x), y),
            Mix(Mix(GreenAlpha(a), GreenAlpha(b), x), Mix(GreenAlpha(c), GreenAlpha(d), x), y)
        );
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    Eight Gather(Eight at) =>
        Avx2.IsSupported
            ? Avx2.GatherVector256(texels, at, 4)
            : Vector256.Create(
                texels[at[0]],
                texels[at[1]],
                texels[at[2]],
                texels[at[3]],
                texels[at[4]],
                texels[at[5]],
                texels[at[6]],
                texels[at[7]]
            );

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Eight Blend(Pairs redBlue, Pairs greenAlpha, Eight behind)
    {
        // Counting from 256 lets alpha 0 keep the background exactly; alpha 255 leaves a share of
        // 1, which the shift turns into 0.
        var through = Vector256.Create(256) - (greenAlpha.AsInt32() >>> 16);
        var share = Pair(through, through);
        redBlue += RedBlue(behind) * share >>> 8;
        greenAlpha += GreenAlpha(behind) * share >>> 8;
        // A sum can reach 510 and would spill into the next channel when packed.
        var full = Vector256.Create<ushort>(255);
        return (Vector256.Min(redBlue, full) | Vector256.Min(greenAlpha, full) << 8).AsInt32();
    }

    /// <summary>
    /// A negative difference wraps round in 16 bits, but the sum comes out right, as it is at most
    /// 255 * 256 + 128. From 200 to 100 with share 64: 51200 - 6400 + 128 is 44928, which gives
    /// 175.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Pairs Mix(Pairs from, Pairs to, Pairs share) =>
        (from << 8) + (to - from) * share + Vector256.Create<ushort>(128) >>> 8;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Pairs Pair(Eight low, Eight high) => (low | high << 16).AsUInt16();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Pairs RedBlue(Eight pixels) => pixels.AsUInt16() & Vector256.Create<ushort>(255);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Pairs GreenAlpha(Eight pixels) => pixels.AsUInt16() >>> 8;
}
