namespace Mirolune.Utilities.Ui;

/// <summary>From its first frame on, brings the pictures and texts on and below its object up to their own alpha.</summary>
public sealed class UiFadeIn(float fadeDuration = 2) : Component
{
    protected override void OnFirstFrame()
    {
        var graphics = Object.AllInChildren<Renderer>();
        if (graphics.Count == 0)
            Log.Warning("No graphic element was found.", this);
        foreach (var graphic in graphics)
        {
            var alpha = graphic.Colour.A;
            graphic.Colour = graphic.Colour with { A = 0 };
            graphic.FadeTo(alpha, fadeDuration).Eased(Ease.Linear);
        }
    }
}
