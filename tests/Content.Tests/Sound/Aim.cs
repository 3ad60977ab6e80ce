namespace Corvanta.Content.Tests.Sound;

/// <summary>How loud a kind of sound is meant to be, and by which of the meter's hands.</summary>
sealed record Aim(string Kind, Func<Reading, double> Hand, double Least, double Most)
{
    const double Clipping = -.5;
    const double Silence = -50;

    public static readonly Aim Sentence = new("a sentence", reading => reading.Whole, -18, -14);

    /// <summary>A word, or a sentence too short to average, is as loud as a sentence's loudest moment.</summary>
    public static readonly Aim Word = new("a word or short sentence", reading => reading.Loudest, -16, -12);

    /// <summary>A "p" fills a fifth of the meter's 0.4 s, and a "sh" as loud as a vowel would hurt.</summary>
    public static readonly Aim LetterSound = new("a letter sound", reading => reading.Loudest, -24, -12);

    public static Aim Music(double loudness) => new("this music", reading => reading.Whole, loudness - 1, loudness + 1);

    /// <summary>A click reaches its kind's peak before its kind's loudness, and stays that much softer.</summary>
    public static Aim Effect(string kind, double loudness, double peak) =>
        new(
            $"an effect of kind {kind}",
            reading => Math.Max(reading.LoudestOnBothSides, Math.Min(loudness, loudness + reading.Peak - peak)),
            loudness - 2,
            loudness + 1
        );

    /// <summary>What is wrong with a file; null if nothing is.</summary>
    public string? Fault(Reading? reading) =>
        reading switch
        {
            null => "cannot be decoded",
            { Loudest: < Silence } => "is silent",
            { Peak: > Clipping } => $"clips at {reading.Peak:0.0} dB",
            _ when Hand(reading) > Most => $"is too loud for {Kind}: {Hand(reading):0.0} LUFS, over {Most}",
            _ when Hand(reading) < Least => $"is too soft for {Kind}: {Hand(reading):0.0} LUFS, under {Least}",
            _ => null,
        };
}
