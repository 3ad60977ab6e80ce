/*
 * Turns characters into Glyphs at size 1 from the bytes of a TrueType file. The constructor finds
 * the tables by their four-letter names, then the scale and the character map, on which all
 * reading relies. Read goes from a character to its glyph number and on to its outline, whose
 * points Chain brings into the alternating form that Glyph takes. Shapes made of other glyphs are
 * read by recursion, with a matrix handed down to place each part.
 */
using System.Buffers.Binary;
using System.Text;

namespace Corvanta.Stage;

/// <summary>
/// Reads shapes and widths from a TrueType file, and nothing else: Andika has no kerning pairs, since its letters are
/// spaced as they are drawn, and its ligatures would hide letters from a child.
/// </summary>
sealed class FontFile
{
    readonly byte[] bytes;
    readonly Dictionary<string, int> tables = [];
    readonly int characterMap;
    readonly float unit;

    public FontFile(byte[] bytes)
    {
        this.bytes = bytes;
        // The directory starts at byte 12 and takes 16 bytes a table, with the name first and the
        // table's place at 8.
        for (int table = 0, at = 12; table < Word(4); table++, at += 16)
            tables[Encoding.ASCII.GetString(bytes, at, 4)] = Long(at + 8);
        // With 2048 units to the em, a width of 1024 becomes 0.5.
        unit = 1f / Word(tables["head"] + 18);
        characterMap = FindFullCharacterMap(tables["cmap"]);
    }

    [Flags]
    enum PointFlags : byte
    {
        OnContour = 1,
        SmallX = 2,
        SmallY = 4,
        Repeats = 8,
        SameOrPositiveX = 16,
        SameOrPositiveY = 32,
    }

    [Flags]
    enum PartFlags
    {
        WideOffset = 1,
        Scaled = 8,
        MoreFollow = 32,
        ScaledByAxis = 64,
        Sheared = 128,
    }

    public bool Has(int character) => NumberOf(character) != 0;

    /// <summary>For a character that the font lacks, its empty box.</summary>
    public Glyph Read(int character)
    {
        var number = NumberOf(character);
        var contours = new List<Vector2[]>();
        ReadShape(number, Matrix3x2.CreateScale(unit), contours);
        // Glyphs beyond the last width share it: with 3 widths, glyph 10 takes the one at index 2.
        var lastWithWidth = Word(tables["hhea"] + 34) - 1;
        return new Glyph(Word(tables["hmtx"] + 4 * Math.Min(number, lastWithWidth)) * unit, [.. contours]);
    }

    int FindFullCharacterMap(int maps)
    {
        for (var i = 0; i < Word(maps + 2); i++)
            if (maps + Long(maps + 8 + 8 * i) is var map && Word(map) == 12)
                return map;
        throw new InvalidDataException("It has no character map for all of Unicode.");
    }

    int NumberOf(int character)
    {
        // Ranges hold first character, last character and first glyph, in rising order, so the
        // first one that does not end below the character decides. If 65 to 90 start at glyph 36,
        // 67 gives 36 + 67 - 65 = 38.
        for (int left = Long(characterMap + 12), range = characterMap + 16; left > 0; left--, range += 12)
            if (character <= Long(range + 4))
                return character < Long(range) ? 0 : Long(range + 8) + character - Long(range);
        return 0;
    }

    /// <summary>
    /// The short form of the table stores half the offset, hence the doubling.
    /// </summary>
    int StartOf(int number) =>
        tables["glyf"]
        + (Word(tables["head"] + 50) == 0 ? 2 * Word(tables["loca"] + 2 * number) : Long(tables["loca"] + 4 * number));

    void ReadShape(int number, Matrix3x2 place, List<Vector2[]> contours)
    {
        var at = StartOf(number);
        // Where the next glyph starts at the same place, this one has no outline, as is usual for
        // a blank.
        if (at == StartOf(number + 1))
            return;
        // A negative count of contours marks a shape made of parts.
        if (Signed(at) < 0)
            ReadParts(at + 10, place, contours);
        else
            ReadContours(at + 10, Signed(at), place, contours);
    }

    // An é is an e and an accent.
    void ReadParts(int at, Matrix3x2 place, List<Vector2[]> contours)
    {
        for (var flags = PartFlags.MoreFollow; flags.HasFlag(PartFlags.MoreFollow); )
        {
            flags = (PartFlags)Next();
            var number = (ushort)Next();
            var offset = flags.HasFlag(PartFlags.WideOffset)
                ? new Vector2(Next(), Next())
                : new Vector2((sbyte)bytes[at++], (sbyte)bytes[at++]);
            var part =
                flags.HasFlag(PartFlags.Scaled) ? Matrix3x2.CreateScale(Factor())
                : flags.HasFlag(PartFlags.ScaledByAxis) ? Matrix3x2.CreateScale(Factor(), Factor())
                : flags.HasFlag(PartFlags.Sheared) ? new Matrix3x2(Factor(), Factor(), Factor(), Factor(), 0, 0)
                : Matrix3x2.Identity;
            // The left matrix acts first: the part is scaled, then moved by its offset, then
            // placed as the whole is.
            ReadShape(number, part with { Translation = offset } * place, contours);
        }

        int Next() => Signed((at += 2) - 2);

        // Fixed point with 14 binary places: 8192 is 0.5.
        float Factor() => Next() / 16384f;
    }

    void ReadContours(int ends, int count, Matrix3x2 place, List<Vector2[]> contours)
    {
        var hints = ends + 2 * count;
        var at = hints + 2 + Word(hints);
        // The list names each contour's last point, so ends of 3 and 7 make 8 points. Flags, xs
        // and ys follow without their lengths in bytes, so they must be read in this order.
        var flags = ReadFlags(ref at, Word(hints - 2) + 1);
        var xs = ReadAxis(ref at, flags, PointFlags.SmallX, PointFlags.SameOrPositiveX);
        var ys = ReadAxis(ref at, flags, PointFlags.SmallY, PointFlags.SameOrPositiveY);
        var points = new Vector2[flags.Length];
        for (var i = 0; i < points.Length; i++)
            points[i] = Vector2.Transform(new Vector2(xs[i], ys[i]), place);
        for (int contour = 0, first = 0; contour < count; contour++)
        {
            var end = Word(ends + 2 * contour) + 1;
            if (end - first > 2)
                contours.Add(Chain(points.AsSpan(first..end), flags.AsSpan(first..end)));
            first = end;
        }
    }

    PointFlags[] ReadFlags(ref int at, int count)
    {
        var flags = new PointFlags[count];
        for (var i = 0; i < count; )
        {
            var flag = (PointFlags)bytes[at++];
            // The byte after a repeating flag counts further points: a 3 there makes four in all.
            for (var times = flag.HasFlag(PointFlags.Repeats) ? 1 + bytes[at++] : 1; times > 0; times--)
                flags[i++] = flag;
        }
        return flags;
    }

    /// <summary>
    /// Adds up steps from point to point: 100 and -20 give 100 and 80. For a one-byte step the
    /// second flag is the sign; otherwise it says that the value stays, and no bytes are read.
    /// </summary>
    int[] ReadAxis(ref int at, PointFlags[] flags, PointFlags small, PointFlags sameOrPositive)
    {
        var values = new int[flags.Length];
        for (int i = 0, value = 0; i < flags.Length; values[i++] = value)
            if (flags[i].HasFlag(small))
                value += flags[i].HasFlag(sameOrPositive) ? bytes[at++] : -bytes[at++];
            else if (!flags[i].HasFlag(sameOrPositive))
                value += Signed((at += 2) - 2);
        return values;
    }

    // Between two points of one kind, the file leaves out the point of the other kind that lies halfway.
    static Vector2[] Chain(ReadOnlySpan<Vector2> points, ReadOnlySpan<PointFlags> flags)
    {
        var chain = new List<Vector2>();
        for (var i = 0; i < points.Length; i++)
        {
            var next = (i + 1) % points.Length;
            chain.Add(points[i]);
            if (flags[i].HasFlag(PointFlags.OnContour) == flags[next].HasFlag(PointFlags.OnContour))
                chain.Add((points[i] + points[next]) / 2);
        }
        // Glyph needs a point on the contour first. A pulling one at the start moves to the end,
        // which leaves the closed curve the same.
        return flags[0].HasFlag(PointFlags.OnContour) ? [.. chain] : [.. chain[1..], chain[0]];
    }

    int Word(int at) => BinaryPrimitives.ReadUInt16BigEndian(bytes.AsSpan(at));

    int Signed(int at) => BinaryPrimitives.ReadInt16BigEndian(bytes.AsSpan(at));

    int Long(int at) => BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(at));
}
