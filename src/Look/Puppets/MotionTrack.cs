namespace Corvanta.Look;

/// <summary>What a track of a motion changes.</summary>
enum Channel
{
    Turn,
    X,
    Y,
    Squash,
    Size,
    Look,
}

/// <summary>A value or a look at a moment, and the sign for how it is reached.</summary>
readonly record struct MotionKey(float Time, float Value, string Look = "", char Manner = ' ');

/// <summary>All keys of one part and channel.</summary>
sealed record MotionTrack(string Part, Channel Channel, MotionKey[] Keys)
{
    public void Apply(ref Joint joint, PuppetPart part, float time)
    {
        switch (Channel)
        {
            case Channel.Turn:
                joint.Turn = At(time);
                break;
            case Channel.X:
                joint.Shift.X = At(time);
                break;
            case Channel.Y:
                joint.Shift.Y = At(time);
                break;
            case Channel.Squash:
                joint.Squash = At(time);
                break;
            case Channel.Size:
                joint.Size = At(time);
                break;
            case Channel.Look when LookAt(time) is { } word && part.Look(word) is >= 0 and var look:
                joint.Look = look;
                break;
        }
    }

    public float At(float time)
    {
        if (time <= Keys[0].Time)
            return Keys[0].Value;
        for (var i = 1; i < Keys.Length; i++)
        {
            var (from, to) = (Keys[i - 1], Keys[i]);
            if (time < to.Time)
                return float.Lerp(from.Value, to.Value, Eased(to.Manner, (time - from.Time) / (to.Time - from.Time)));
        }
        return Keys[^1].Value;
    }

    static float Eased(char manner, float share) =>
        manner switch
        {
            '/' => share,
            '^' => Ease.OutQuad.At(share),
            'v' => Ease.InQuad.At(share),
            '!' => Ease.OutBack.At(share),
            _ => share * share * (3 - 2 * share),
        };

    string? LookAt(float time)
    {
        string? look = null;
        foreach (var key in Keys)
            if (key.Time <= time)
                look = key.Look;
        return look;
    }
}
