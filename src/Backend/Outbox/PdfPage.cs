using System.Text;

namespace Corvanta.Backend.Outbox;

/// <summary>One framed A4 page, filled from the top, in the typeface that every PDF reader brings along.</summary>
sealed class PdfPage
{
    const string Ink = "0.23 0.19 0.29";
    const string Coral = "0.91 0.40 0.33";
    const string Teal = "0.16 0.58 0.58";
    const string Gold = "0.98 0.76 0.25";
    const int Left = 80;
    const int Width = 435;

    readonly StringBuilder drawing = new();
    readonly List<string> lines = [];
    double top = 760;

    public PdfPage(string title)
    {
        Draw($"{Teal} RG 10 w 1 j 32 32 531 778 re S {Gold} RG 2 w 46 46 503 750 re S");
        Write("Corvanta", "Bold", 16, Teal);
        Write(title, "Bold", 52, Coral);
        top -= 24;
    }

    /// <summary>What stands below the title, for those who only read the letter.</summary>
    public string InWords => string.Join('\n', lines).TrimStart();

    public PdfPage Heading(string text)
    {
        lines.Add($"\n{text}:");
        top -= 20;
        return Write(text, "Bold", 22, Teal);
    }

    public PdfPage Line(string text)
    {
        lines.Add(text);
        return Write(text, "Plain", 16, Ink);
    }

    public PdfPage Name(string name)
    {
        lines.Add(name);
        return For(name);
    }

    /// <summary>
    /// A name in large letters, which the letter around the page has said already. One that the typeface cannot spell gets a
    /// line to be written on by hand.
    /// </summary>
    public PdfPage For(string name)
    {
        var spelt = name.Replace('’', '\'');
        if (spelt.Any(letter => letter > 'ÿ'))
            spelt = new string('_', 16);
        Write(spelt, "Bold", Math.Min(44, Width / (0.72 * spelt.Length)), Teal);
        top -= 12;
        return this;
    }

    /// <summary>Three stars in the room that is left.</summary>
    public PdfPage Stars()
    {
        var (middle, size) = ((top + 40) / 2, Math.Clamp((top - 70) / 190, 0, 1));
        return Star(150, middle - 20 * size, 48 * size)
            .Star(297, middle + 10 * size, 80 * size)
            .Star(445, middle - 20 * size, 48 * size);
    }

    public PdfPage DrawingFrame() => Draw($"{Ink} RG 1.5 w [6 6] 0 d {Left} {Left} {Width} {top - Left - 20:F0} re S");

    public byte[] ToBytes()
    {
        string[] objects =
        [
            "<< /Type /Catalog /Pages 2 0 R >>",
            "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
            "<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R "
                + "/Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> >> >>",
            $"<< /Length {drawing.Length} >>\nstream\n{drawing}\nendstream",
            "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>",
            "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold /Encoding /WinAnsiEncoding >>",
        ];
        var file = "%PDF-1.4\n";
        var index = $"xref\n0 {objects.Length + 1}\n0000000000 65535 f \n";
        foreach (var (number, body) in objects.Index())
        {
            index += $"{file.Length:D10} 00000 n \n";
            file += $"{number + 1} 0 obj\n{body}\nendobj\n";
        }
        var trailer = $"trailer\n<< /Size {objects.Length + 1} /Root 1 0 R >>\nstartxref\n{file.Length}\n%%EOF\n";
        return Encoding.ASCII.GetBytes(file + index + trailer);
    }

    PdfPage Star(double x, double y, double radius)
    {
        var corners = Enumerable
            .Range(0, 10)
            .Select(corner =>
            {
                var (sine, cosine) = Math.SinCos(corner * Math.PI / 5);
                var reach = corner % 2 == 0 ? radius : radius / 2;
                return $"{x + reach * sine:F1} {y + reach * cosine:F1} {(corner == 0 ? 'm' : 'l')}";
            });
        return Draw($"{Gold} rg {Gold} RG 12 w {string.Join(' ', corners)} b");
    }

    PdfPage Write(string text, string face, double size, string colour)
    {
        top -= size * 1.2 + 10;
        // As hexadecimal digits, no text can be taken for a drawing command.
        var letters = Convert.ToHexString(Encoding.Latin1.GetBytes(text));
        return Draw($"BT {colour} rg /{face} {size:F1} Tf {Left} {top:F1} Td <{letters}> Tj ET");
    }

    PdfPage Draw(FormattableString commands)
    {
        drawing.Append(FormattableString.Invariant(commands)).Append('\n');
        return this;
    }
}
