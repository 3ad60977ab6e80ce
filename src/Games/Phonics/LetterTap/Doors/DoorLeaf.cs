namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>A leaf that turns about its object. What is on its <see cref="Face"/> is seen from the front only.</summary>
sealed class DoorLeaf(Sprite? paper, float toMiddle) : Component, ITinted
{
    readonly SpriteRenderer board = new(paper) { Order = DrawOrder.DoorCover };
    Tween? turning;

    public StageObject Face { get; private set; } = null!;

    /// <summary>In degrees: 0 is shut.</summary>
    public float Angle
    {
        get;
        private set
        {
            field = value;
            var width = MathF.Cos(float.DegreesToRadians(value));
            Object.LocalScale = new Vector3(width, 1 + 0.05f * MathF.Sin(float.DegreesToRadians(value)), 1);
            Face.IsOn = width > 0;
            Shade();
        }
    }

    /// <summary>The paint on it.</summary>
    public Rgba Colour
    {
        get;
        set
        {
            field = value;
            Shade();
        }
    } = Rgba.White;

    public void Shut()
    {
        turning?.Kill();
        Angle = 0;
    }

    public Tween Swing(float degrees, float seconds = 0.55f)
    {
        turning?.Kill();
        return turning = Turn(degrees, seconds).Eased(degrees > 0 ? Ease.OutSine : Ease.InQuad);
    }

    /// <summary>Ajar, and shut again.</summary>
    public void Peek() => turning = Turn(50, 1).Then(Turn(0, 0.6f));

    /// <summary>Pushed from within, just far enough for some light to fall out; then it claps to.</summary>
    public void Rattle()
    {
        turning?.Kill();
        turning = Turn(30, 0.35f)
            .Eased(Ease.OutBack)
            .Then(Turn(22, 0.3f).Eased(Ease.InOutSine))
            .Then(Turn(0, 0.2f).Eased(Ease.InQuad))
            .Then(Turn(7, 0.09f).Eased(Ease.OutQuad).ThereAndBack());
    }

    protected override void OnCreated() =>
        Face = new StageObject("Face", Object.Put("Board", board, new Vector2(toMiddle, 0)).Object);

    // The further it stands open, the less light it gets.
    void Shade() =>
        board.Colour = Colour * Rgba.Lerp(Rgba.White, Look.Paper.Colour.Lilac, Math.Clamp(Angle / 200, 0, 1));

    Tween Turn(float degrees, float seconds) => Tween.Of(this, () => Angle, angle => Angle = angle, degrees, seconds);
}
