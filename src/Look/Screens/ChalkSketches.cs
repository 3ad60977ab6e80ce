using Corvanta.Look.Strokes;

namespace Corvanta.Look.Screens;

/// <summary>A line of chalk through points of the slate, in units from its middle, with the number of its colour.</summary>
public sealed record ChalkLine(int Chalk, Vector2[] Points);

/// <summary>What stands on the chalkboard before a child has drawn.</summary>
public static class ChalkSketches
{
    const float PointsInAUnit = 14;

    // Each line is a chalk's number and a path, in hundredths of a unit and y upwards; "O x y r" is a ring.
    static readonly Dictionary<string, string> drawings = new()
    {
        ["Sun"] =
            "1 O 0 0 170|1 M0 220V310|1 M0 -220V-310|1 M220 0H320|1 M-220 0H-320|1 M155 155L225 225|1 M-155 155L-225 225|1 M155 -155L225 -225|1 M-155 -155L-225 -225|0 O -60 40 8|0 O 60 40 8|2 M-80 -40Q0 -130 80 -40",
        ["House"] =
            "0 M-220 60V-280H220V60|2 M-290 30L0 290L290 30Z|5 M-60 -280V-90H60V-280|1 O 0 130 40|6 M-480 -290H480|1 O 400 230 60",
        ["Fish"] =
            "5 M-340 0Q-60 330 240 0Q-60 -330 -340 0|2 M240 0L410 160V-160Z|0 O -200 30 10|1 M-80 130Q-10 0 -80 -130|1 M40 110Q100 0 40 -110|0 O -420 150 26|0 O -370 260 38",
        ["Flower"] =
            "6 M0 -40V-320|6 M0 -280Q170 -270 190 -140Q40 -140 0 -280|1 O 0 130 52|3 O 0 250 60|3 O 116 166 60|3 O -116 166 60|3 O 72 30 60|3 O -72 30 60",
        ["Boat"] =
            "2 M-280 -90H280L180 -220H-180Z|0 M0 -90V300L230 -20H0|1 M-50 220L-210 -20H-50Z|5 M-480 -280q80 70 160 0q80 70 160 0q80 70 160 0q80 70 160 0q80 70 160 0q80 70 160 0",
        ["Cat"] =
            "1 M-200 110L-220 300L-70 200Q0 220 70 200L220 300L200 110C330 -310 -330 -310 -200 110|6 O -85 50 14|6 O 85 50 14|3 O 0 -30 12|0 M-70 -90Q-30 -130 0 -60Q30 -130 70 -90|0 M150 -20L370 20|0 M150 -70L360 -110|0 M-150 -20L-370 20|0 M-150 -70L-360 -110",
        ["Rainbow"] =
            "2 M-430 -200A430 430 0 0 0 430 -200|1 M-360 -200A360 360 0 0 0 360 -200|6 M-290 -200A290 290 0 0 0 290 -200|5 M-220 -200A220 220 0 0 0 220 -200|4 M-150 -200A150 150 0 0 0 150 -200",
        ["Tree"] =
            "6 M-130 -40C-380 -50 -330 220 -160 180C-130 360 130 360 160 180C330 220 380 -50 130 -40Z|1 M-50 -50L-70 -310H70L50 -50|2 O -140 70 22|2 O 10 190 22|2 O 140 60 22",
        ["Rocket"] =
            "0 M-100 -160Q-170 150 0 320Q170 150 100 -160Z|5 O 0 100 52|2 M-115 -30L-220 -220L-100 -160|2 M115 -30L220 -220L100 -160|1 M-55 -200L0 -320L55 -200|1 O -380 200 10|4 O 370 130 60",
        ["Snail"] =
            "4 M0 20C70 20 70 110 0 110C-130 110 -130 -70 0 -70C190 -70 190 220 0 220C-270 220 -270 -160 0 -160|6 M-370 -230Q-200 -160 170 -160C220 90 420 60 370 -110Q330 -240 -370 -230|0 M280 20L250 140|0 M340 10L390 130|0 O 305 -70 8",
        ["Butterfly"] =
            "4 M-20 30C-280 460 -560 30 -30 -10C-420 -130 -160 -420 -20 -60|4 M20 30C280 460 560 30 30 -10C420 -130 160 -420 20 -60|1 M0 120V-180|0 M-60 260L0 130L60 260|3 O -220 130 36|3 O 220 130 36",
        ["Car"] =
            "2 M-400 -120V20L-240 50L-150 220H130L240 50L410 10V-120Z|5 M-150 60L-100 160H90L150 60Z|0 O -220 -150 76|0 O 230 -150 76|1 O 360 -30 12|6 M-490 -260H490",
        ["Star"] =
            "1 M0 310L90 100L320 85L145 -65L200 -290L0 -170L-200 -290L-145 -65L-320 85L-90 100Z|0 O -50 20 8|0 O 50 20 8|3 M-55 -50Q0 -110 55 -50",
        ["Balloons"] =
            "2 O -260 140 115|5 O 0 200 115|1 O 260 120 115|0 M-250 20Q-180 -160 0 -310|0 M0 80Q40 -100 0 -310|0 M250 0Q180 -170 0 -310",
        ["Bird"] =
            "2 O 0 0 210|1 M205 70L340 20L210 -30|0 O 100 70 12|4 M-130 10Q-60 -170 50 -30|4 M-205 40L-390 160L-340 0L-205 -40|1 M-50 -210V-310H0|1 M60 -205V-310H110",
        ["Heart"] =
            "2 M0 -290C-600 90 -200 470 0 160C200 470 600 90 0 -290|0 O -90 40 10|0 O 90 40 10|3 M-80 -60Q0 -150 80 -60|1 O -430 -200 24|5 O 430 -200 24",
    };

    /// <summary>The drawing of this name; if there is none, the name itself in chalk.</summary>
    public static IEnumerable<ChalkLine> Named(string name) =>
        drawings.TryGetValue(name, out var drawing) ? drawing.Split('|').Select(Draw) : Write(name);

    static ChalkLine Draw(string line)
    {
        var path = line[2..].Split(' ') is ["O", var x, var y, var r]
            ? $"M{x} {y}m-{r} 0a{r} {r} 0 1 0 0 -1"
            : line[2..];
        using var shape = D(path);
        using var measure = new SKPathMeasure(shape);
        var steps = 1 + (int)(measure.Length / 100 * PointsInAUnit);
        var points = Enumerable.Range(0, steps + 1).Select(step => measure.GetPosition(measure.Length * step / steps));
        return new(line[0] - '0', [.. points.Select(point => new Vector2(point.X, point.Y) / 100)]);
    }

    /// <summary>Nobody has shown us how other scripts and accents are written.</summary>
    public static bool CanWrite(string text) => text.All(letter => letter == '\n' || Letter.All.ContainsKey(letter));

    /// <summary>One or two rows.</summary>
    public static IEnumerable<ChalkLine> Write(string text) =>
        text.Split('\n').SelectMany((word, row) => WriteWord(word, 0.55f - 2.6f * row, chalk: 1 + 4 * row));

    static IEnumerable<ChalkLine> WriteWord(string word, float baseLine, int chalk)
    {
        var size = MathF.Min(2.9f, 19f / word.Length);
        var (lines, pen) = (new List<Vector2[]>(), 0f);
        foreach (var letter in word)
        {
            var strokes = Letter.All[letter].Strokes.Select(stroke => Follow(stroke, size)).ToList();
            var xs = strokes.SelectMany(points => points).Select(point => point.X).ToList();
            lines.AddRange(strokes.Select(points => Shifted(points, new(pen - xs.Min(), baseLine))));
            pen += xs.Max() - xs.Min() + 0.19f * size;
        }
        return lines.Select(points => new ChalkLine(chalk, Shifted(points, new((0.19f * size - pen) / 2, 0))));
    }

    static Vector2[] Follow(Stroke stroke, float size) =>
        [.. stroke.Points(2 + (int)(stroke.Length * size * PointsInAUnit)).Select(point => point * size)];

    static Vector2[] Shifted(Vector2[] points, Vector2 by) => [.. points.Select(point => point + by)];
}
