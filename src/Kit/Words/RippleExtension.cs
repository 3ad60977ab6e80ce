namespace Corvanta.Kit;

public static class RippleExtension
{
    /// <summary>The letters of a word hop from the first to the last, the way they are read.</summary>
    public static void Ripple(this IReadOnlyList<TextRenderer> letters, float after = 0)
    {
        const float height = 0.17f;
        const float whole = 0.5f;
        for (var i = 0; i < letters.Count; i++)
            letters[i]
                .NudgeBy(new Vector2(0, height * letters[i].Size), 0.11f, local: true)
                .Eased(Ease.OutQuad)
                .ThereAndBack()
                .After(after + whole * i / letters.Count);
    }
}
