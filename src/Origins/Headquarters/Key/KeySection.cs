namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>Some bits of the key that belong together. Once all are there, a golden plate covers them.</summary>
/// <param name="number">Counted from 1.</param>
public sealed class KeySection(int number, int bitCount) : Component
{
    const float MovingSeconds = 0.8f;
    const float LargeScale = 2;

    readonly List<KeyBit> bits = [];
    StageObject golden = null!;

    public int KeyBitCount => bitCount;

    public IReadOnlyList<KeyBit> KeyBits => bits;

    /// <summary>The golden plate.</summary>
    public StageObject GoldenSection => golden;

    public void ShowGoldenKey(bool isVisible) => golden.IsOn = isVisible;

    /// <summary>Shows the first so many bits.</summary>
    public void ShowBits(int count)
    {
        foreach (var (index, bit) in bits.Index())
            bit.EnableKeyBit(index < count);
    }

    /// <summary>It comes forward, turns over, and goes back to its place as a golden one.</summary>
    /// <param name="middle">Where it can be seen well.</param>
    public Story TurnSectionIntoGolden(Vector2 middle)
    {
        var home = Object.Position;
        Object.Position = home - Vector3.UnitZ;
        this.ScaleTo(LargeScale, MovingSeconds).Eased(Ease.InOutCubic);
        yield return this.MoveTo(middle, MovingSeconds).Eased(Ease.InOutCubic);
        yield return this.ScaleYTo(0, 0.25f).Eased(Ease.InSine);
        ShowGoldenKey(true);
        Particles.Burst(ParticleKind.Stars with { Burst = 26 }, middle);
        yield return this.ScaleYTo(LargeScale, 0.45f).Eased(Ease.OutBack);
        yield return Wait.Seconds(0.9f);
        this.ScaleTo(1, MovingSeconds).Eased(Ease.InOutCubic);
        yield return this.MoveTo(home.AsVector2(), MovingSeconds).Eased(Ease.InOutCubic);
        Object.Position = home;
    }

    protected override void OnCreated()
    {
        for (var bit = 1; bit <= bitCount; bit++)
        {
            var place = KeyParts.PlaceOfBit(number, bit) - KeyParts.PlaceOfSection(number);
            bits.Add(Object.Put($"Bit{number}_{bit}", new KeyBit(number, bit), place));
        }
        golden = Object.Put("Golden", new SpriteRenderer(KeyParts.Golden)).Object;
        ShowBits(0);
        ShowGoldenKey(false);
    }
}
