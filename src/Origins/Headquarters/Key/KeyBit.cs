namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>One bit of the key, full of zore. It shows once it has been earned.</summary>
/// <param name="section">Both are counted from 1.</param>
public sealed class KeyBit(int section, int bitNum) : Component
{
    /// <summary>In units, with a little room around it.</summary>
    public const float Width = 1.2f;
    public const float Height = 1.1f;

    const float SecondsToItsPlace = 0.9f;

    public Vector3 InitialPos { get; private set; }

    public int GetBitNum => bitNum;

    public void EnableKeyBit(bool isVisible) => Object.IsOn = isVisible;

    /// <summary>Shows it large in another place, until it is moved to its own.</summary>
    public void ShowAt(Vector2 place, float scale)
    {
        EnableKeyBit(true);
        Object.Position = new Vector3(place, InitialPos.Z - 1);
        Object.LocalScale = new Vector3(scale, scale, 1);
    }

    /// <summary>It flies home, and snaps in.</summary>
    public Story MoveCurrentKeyBit()
    {
        this.ScaleTo(1, SecondsToItsPlace).Eased(Ease.InOutCubic);
        this.TurnBy(360, SecondsToItsPlace).Eased(Ease.InOutSine);
        yield return this.MoveTo(InitialPos.AsVector2(), SecondsToItsPlace).Eased(Ease.InOutCubic);
        LockCurrentKeyBit();
        yield return this.PunchScale(0.25f, 0.4f);
    }

    public void LockCurrentKeyBit()
    {
        Object.Position = InitialPos;
        Object.LocalScale = Vector3.One;
        Object.LocalAngle = 0;
    }

    protected override void OnCreated()
    {
        InitialPos = Object.Position;
        var (body, border) = KeyBitSpriteSet.OfBit(section, bitNum);
        Object.Put("Zore", new SpriteRenderer(body));
        Object.Put("Frame", new SpriteRenderer(border));
    }
}
