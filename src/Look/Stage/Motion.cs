using System.Globalization;

namespace Corvanta.Look.Stage;

/// <summary>A motion is a few lines of text: part[.channel]  time:value ...   See Motions.txt.</summary>
public sealed record Motion(string Name, float Length, bool Loop, bool Hold, bool Side, MotionTrack[] Tracks)
{
    static readonly string[] pairs = ["arms", "fores", "hands", "legs", "feet"];
    public static readonly Dictionary<string, Motion> All = Read(
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "look-assets/Motions.txt"))
    );

    /// <summary>"Frog.hop" wins over "hop", so that a puppet may have its own way.</summary>
    public static Motion Find(string puppet, string name) =>
        All.GetValueOrDefault($"{puppet}.{name}")
        ?? All.GetValueOrDefault(name)
        ?? throw new ArgumentException($"no motion '{name}'");

    /// <summary>
    /// What a motion asks of puppets that cannot do it, and habits that jump when they start again.
    /// </summary>
    public static IEnumerable<string> Faults(Puppet[] cast)
    {
        foreach (var m in All.Values)
        foreach (var t in m.Tracks)
        {
            var able = cast.Where(p => !m.Name.Contains('.') || p.Name == m.Name.Split('.')[0])
                .SelectMany(p => p.Parts)
                .Where(p => p.Name == t.Part)
                .ToList();
            if (able.Count == 0)
                yield return $"{m.Name}: nobody has the part '{t.Part}'";
            if (t.Channel == Channel.Look)
                foreach (var k in t.Keys)
                    if (able.Count > 0 && !able.Any(p => p.Look(k.Word) >= 0))
                        yield return $"{m.Name}: no {t.Part} looks '{k.Word}'";
            if (m.Loop && t.Channel != Channel.Look && MathF.Abs(t.At(0) - t.At(m.Length)) > .01f)
                yield return $"{m.Name}: {t.Part} jumps when the loop starts again";
        }
    }

    static Dictionary<string, Motion> Read(string text)
    {
        var all = new Dictionary<string, Motion>();
        string[] head = [];
        var tracks = new List<MotionTrack>();
        int line = 0;
        void Close()
        {
            if (head.Length > 0)
                all[head[0]] = new(
                    head[0],
                    Num(head[1].TrimEnd('s')),
                    head.Contains("loop"),
                    head.Contains("hold"),
                    head.Contains("side"),
                    [.. tracks]
                );
            tracks.Clear();
        }
        foreach (var raw in text.Split('\n'))
        {
            line++;
            var s = raw.Split('#')[0].TrimEnd();
            if (s == "")
                continue;
            var w = s.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            try
            {
                if (!char.IsWhiteSpace(s[0]))
                {
                    Close();
                    head = w;
                    continue;
                }
                var dot = w[0].Split('.');
                var ch =
                    dot.Length > 1 ? Enum.Parse<Channel>(dot[1], true)
                    : char.IsLetter(w[1].Split(':')[1][0]) ? Channel.Look
                    : Channel.Turn;
                var keys = w[1..].Select(k => Read(k, ch)).ToList();
                if (ch != Channel.Look && keys[0].Time > 0)
                    keys.Insert(0, new(0, ch >= Channel.Squash ? 1 : 0, "", ' '));
                foreach (
                    var part in Array.IndexOf(pairs, dot[0]) >= 0
                        ? new[] { Single(dot[0]) + "L", Single(dot[0]) + "R" }
                        : [dot[0]]
                )
                    tracks.Add(new(part, ch, [.. keys]));
            }
            catch (Exception e) when (e is FormatException or IndexOutOfRangeException or ArgumentException)
            {
                throw new FormatException($"Motions.txt line {line}: {s.Trim()}", e);
            }
        }
        Close();
        return all;
    }

    static string Single(string pair) => pair == "feet" ? "foot" : pair[..^1];

    static MotionKey Read(string s, Channel c)
    {
        var p = s.Split(':');
        if (c == Channel.Look)
            return new(Num(p[0]), 0, p[1], ' ');
        char e = p[1][^1];
        return char.IsDigit(e) ? new(Num(p[0]), Num(p[1]), "", ' ') : new(Num(p[0]), Num(p[1][..^1]), "", e);
    }

    static float Num(string s) => float.Parse(s, CultureInfo.InvariantCulture);
}
