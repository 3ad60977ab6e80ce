namespace Corvanta.Look;

/// <summary>Reads motions from text. The head of Motions.txt tells how they are written.</summary>
static class MotionScript
{
    static readonly Lazy<Dictionary<string, Motion>> common = new(() => Read(Embedded.Text("Motions.txt")));

    /// <summary>By their headings: "hop" is everybody's, "Frog.hop" the frog's own way.</summary>
    public static IReadOnlyDictionary<string, Motion> Common => common.Value;

    public static Dictionary<string, Motion> Read(string text)
    {
        var motions = new Dictionary<string, Motion>();
        var heading = "";
        var number = 0;
        foreach (var line in text.Split('\n'))
        {
            number++;
            var words = line.Split('#')[0].TrimEnd().Split(' ', StringSplitOptions.RemoveEmptyEntries);
            try
            {
                if (words.Length == 0)
                    continue;
                if (line[0] != ' ')
                    motions.Add(heading = words[0], Begin(words));
                else
                    motions[heading] = motions[heading] with
                    {
                        Tracks = [.. motions[heading].Tracks, .. Tracks(words)],
                    };
            }
            catch (SystemException error)
            {
                throw new FormatException($"Line {number} is no part of a motion: {line.Trim()}", error);
            }
        }
        return motions;
    }

    static Motion Begin(string[] words)
    {
        var length = float.Parse(words[1].TrimEnd('s'));
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(length);
        if (!Array.TrueForAll(words[2..], word => word is "loop" or "hold" or "side" or "rouse"))
            throw new FormatException();
        return new Motion(words[0].Split('.')[^1], length)
        {
            Loops = words.Contains("loop"),
            Holds = words.Contains("hold"),
            IsInProfile = words.Contains("side"),
            Rouses = words.Contains("rouse"),
        };
    }

    static MotionTrack[] Tracks(string[] words)
    {
        var target = words[0].Split('.');
        var channel =
            target.Length > 1 ? Enum.Parse<Channel>(target[1], ignoreCase: true)
            : char.IsLetter(words[1].Split(':')[1][0]) ? Channel.Look
            : Channel.Turn;
        var keys = Array.ConvertAll(words[1..], word => Key(word.Split(':'), channel));
        if (keys[0].Time > 0 && channel != Channel.Look)
            keys = [new MotionKey(0, channel is Channel.Squash or Channel.Size ? 1 : 0), .. keys];
        return Array.ConvertAll(PartsOf(target[0]), part => new MotionTrack(part, channel, keys));
    }

    static string[] PartsOf(string word) =>
        word switch
        {
            "arms" or "fores" or "hands" or "paws" or "legs" or "ears" => [word[..^1] + "L", word[..^1] + "R"],
            "feet" => ["footL", "footR"],
            _ => [word],
        };

    static MotionKey Key(string[] halves, Channel channel)
    {
        var (time, value) = (float.Parse(halves[0]), halves[1]);
        return channel == Channel.Look ? new MotionKey(time, 0, value)
            : value[^1] is '/' or '^' or 'v' or '!' ? new MotionKey(time, float.Parse(value[..^1]), Manner: value[^1])
            : new MotionKey(time, float.Parse(value));
    }
}
