namespace Corvanta.Games.Codes.MoonCode;

/// <summary>The digits that start a rocket.</summary>
sealed record LaunchCode(int Number, IReadOnlyList<Item> Digits)
    : LevelQuestion(
        $"Code_{Number}",
        Number,
        new Item(string.Concat(Digits.Select(digit => digit.Text)), null, null, null),
        Digits,
        []
    )
{
    /// <summary>What the loudspeaker says: each digit is called by its figure.</summary>
    public static SoundClip? ClipOf(int digit) =>
        SoundTable.Named("VideZide.AudioClips").Find($"Numbers__{digit}")?.Takes[0].InAccent(Accents.Current).Clip;
}
