namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>A part of the picture in the machine's window. It opens from below.</summary>
/// <param name="lit">The light behind it. Without any, it is grey.</param>
sealed class PictureStrip(Sprite? lit, float left, float right) : Component
{
    const float HalfHeight = Layout.WindowHeight / 2 / Screen.PixelsPerUnit;
    const float PictureSize = 2.9f;

    readonly SortingGroup window = new();
    readonly SpriteRenderer picture = new();
    Tween? opening;

    /// <summary>Shows this much of a word's picture, from 0 to 1.</summary>
    /// <param name="aside">So far from its place lies the picture.</param>
    public Tween Open(float share, Sprite? image, float seconds = 0.4f, float aside = 0)
    {
        picture.Sprite = image;
        if (image is { IsLoaded: true, Bounds: var bounds })
        {
            var fit = PictureSize / Math.Max(bounds.Width, bounds.Height);
            picture.Object.LocalScale = new Vector3(fit, fit, 1);
            picture.Object.LocalPosition = new Vector3(new Vector2(aside, 0) - bounds.Centre * fit, 0);
        }
        var before = Share;
        opening?.Kill();
        return opening = Tween.Over(this, seconds, time => Share = float.Lerp(before, share, time));
    }

    public void Hop() => picture.Punch(new Vector2(0, 0.35f), 0.6f, vibrato: 3);

    float Share
    {
        get;
        set
        {
            field = value;
            window.Clip = new Box(new Vector2(left, -HalfHeight), new Vector2(right, HalfHeight * (2 * value - 1)));
        }
    }

    protected override void OnCreated()
    {
        Object.Add(window);
        if (lit != null)
            Object.Put("Paper", new SpriteRenderer(lit));
        Object.Put("Picture", picture);
        picture.Effect = Effect.Grey;
        picture.Set("_Amount", lit == null ? 1 : 0);
        Share = 0;
    }
}
