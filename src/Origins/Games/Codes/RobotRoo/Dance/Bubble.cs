namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>A number that somebody has just said, over its head.</summary>
static class Bubble
{
    const float Above = 4.35f;
    const float Seconds = 0.75f;

    public static void Show(Actor who, string text)
    {
        var bubble = new StageObject("Bubble") { LocalPosition = who.Object.Position + new Vector3(0.4f, Above, 0) };
        bubble.Add(new SpriteRenderer(Outback.Bubble) { Order = CodeRow.Held });
        bubble.Put(
            "Number",
            new TextRenderer(text, 1.25f) { Order = CodeRow.Held + 1, Colour = Colour.Coral },
            new(0, 0.95f)
        );
        bubble.LocalScale = new Vector3(0.01f);
        bubble.ScaleTo(1, 0.2f).Eased(Ease.OutBack);
        bubble.ScaleTo(0, 0.15f).After(Seconds).Then(bubble.Destroy);
    }
}
