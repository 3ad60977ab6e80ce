using static Corvanta.ProgressionSystem.LostCompass.KeyBitLevelInfo;

namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>Builds the key up to a level: its newest bit comes from the middle of the screen, and a full section turns golden.</summary>
public sealed class KeyAnimator(Key key) : Component
{
    const float SecondsBefore = 0.4f;
    const float SecondsAfter = 0.6f;

    /// <summary>The size at which a bit is handed over.</summary>
    public const float LargeScale = 2.4f;

    public CallList OnKeyBitComplete { get; } = [];

    /// <param name="onBegin">The new bit shows in the middle of the screen.</param>
    public Story CreateKeyCoroutine(int level, Action? onBegin = null)
    {
        if (level <= 0 || level > key.Info.TotalBitCount)
        {
            Log.Warning($"Invalid level value: {level}");
            yield break;
        }
        key.Show(level - 1);
        var (section, bit) = key.NewestOf(level);
        yield return Wait.Seconds(SecondsBefore);
        bit.ShowAt(Vector2.Zero, LargeScale);
        onBegin?.Invoke();
        yield return Wait.For(bit.MoveCurrentKeyBit());
        OnKeyBitComplete.Run(this);
        if (key.Info.GetCompleteTypeForLevel(level) is not CompleteType.KeyBitComplete)
            yield return Wait.For(section.TurnSectionIntoGolden(Vector2.Zero));
        yield return Wait.Seconds(SecondsAfter);
    }
}
