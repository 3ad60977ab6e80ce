using System.Runtime.InteropServices;

namespace Corvanta.Look;

/// <summary>Where a picture lies among a sheet's pixels, and what of its drawing that shows. Empty for none.</summary>
readonly record struct Patch(SKRectI Source, SKRect Area);

/// <summary>
/// A sheet's pixels, laid out alike in memory and in its file: a head, two patches for each sprite (the picture and its
/// shadow), and the rows.
/// </summary>
sealed unsafe class BakedSheet(Slab slab) : IDisposable
{
    // In bytes: so much of a file is in memory at a time.
    const int Stretch = 64 << 10;
    const int LargePicture = 512 << 10;

    public ReadOnlySpan<byte> Bytes => new((void*)slab.Address, slab.Length);

    ref Head Top => ref *(Head*)slab.Address;

    Span<Patch> Patches => new((void*)(slab.Address + sizeof(Head)), Top.Patches);

    nint Pixels => slab.Address + sizeof(Head) + Top.Patches * sizeof(Patch);

    public static BakedSheet Blank(SKSizeI size, Patch[] patches)
    {
        var head = new Head(0, size.Width, size.Height, patches.Length);
        var blank = new BakedSheet(Slab.Allocate((int)head.Length)) { Top = head };
        patches.CopyTo(blank.Patches);
        return blank;
    }

    public Span<uint> Row(int row) => new((uint*)Pixels + row * Top.Width, Top.Width);

    public void Seal() => Top = Top with { Checksum = Sum() };

    /// <summary>It reads the whole file, which spares the game thread waiting for the disk.</summary>
    public bool IsIntact(int sprites) =>
        slab.Length >= sizeof(Head) && Top.Patches == 2 * sprites && Top.Length == slab.Length && Top.Checksum == Sum();

    /// <summary>From now on it belongs to the texture.</summary>
    public (Texture Texture, Cutout[] Cutouts) Cut(string name)
    {
        var texture = new Texture(name, Top.Width, Top.Height, Pixels, this, slab.DropPages);
        var cutouts = new Cutout[Top.Patches / 2];
        for (var i = 0; i < cutouts.Length; i++)
        {
            var (picture, shadow) = (Patches[2 * i], Patches[2 * i + 1]);
            cutouts[i] = new Cutout(texture, picture.Source, InUnits(picture.Area))
            {
                Shadow = shadow == default ? null : new Cutout(texture, shadow.Source, InUnits(shadow.Area)),
            };
            // Cutting looks a large picture over.
            if (4L * Top.Width * picture.Source.Height > LargePicture)
                slab.DropPages();
        }
        slab.DropPages();
        return (texture, cutouts);
    }

    public void Dispose() => slab.Dispose();

    static Box InUnits(SKRect area) =>
        new(
            new Vector2(area.Left, -area.Bottom) / Screen.PixelsPerUnit,
            new Vector2(area.Right, -area.Top) / Screen.PixelsPerUnit
        );

    uint Sum()
    {
        using var bytes = slab.Read();
        bytes.Position = sizeof(uint);
        var stretch = new byte[Stretch];
        var sum = uint.MaxValue;
        for (int read; (read = bytes.ReadAtLeast(stretch, Stretch, throwOnEndOfStream: false)) > 0; )
        {
            foreach (var word in MemoryMarshal.Cast<byte, ulong>(stretch.AsSpan(0, read)))
                sum = BitOperations.Crc32C(sum, word);
            foreach (var odd in stretch.AsSpan(read - read % sizeof(ulong), read % sizeof(ulong)))
                sum = BitOperations.Crc32C(sum, odd);
        }
        return sum;
    }

    readonly record struct Head(uint Checksum, int Width, int Height, int Patches)
    {
        public long Length => sizeof(Head) + (long)Patches * sizeof(Patch) + 4L * Width * Height;
    }
}
