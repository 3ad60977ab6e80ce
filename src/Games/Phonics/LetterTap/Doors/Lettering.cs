namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>How the game sets its letters and pictures, whatever their size.</summary>
static class Lettering
{
    /// <summary>As large as fits its room.</summary>
    public static TextRenderer In(Vector2 room, float largest, int order) =>
        new("", largest)
        {
            Area = room,
            AutoSize = (0.2f, largest),
            Wraps = false,
            Level = Level.Midline,
            Lift = 0.02f,
            Order = order,
        };

    /// <summary>A picture so many units across, which never hangs quite still. Its parent is free to be moved.</summary>
    public static SpriteRenderer PutPicture(this StageObject parent, Sprite? sprite, float size, int order)
    {
        var picture = parent
            .Put("Picture", new SpriteRenderer(sprite) { Order = order })
            .With(new SpriteSizeConstrainer { SpriteSize = new Vector2(size * 100) });
        picture.Object.LocalAngle = -3;
        picture.TurnTo(3, Chance.Range(1.2f, 1.8f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
        return picture;
    }
}
