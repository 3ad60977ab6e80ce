/*
 * Writes the painted share into a text whenever the brush handler's static events report it.
 * OnDestroyed must undo both subscriptions of OnCreated, or the events would go on calling a
 * component that is gone.
 */
namespace Corvanta.Dovodizudud;

/// <summary>Shows how much has been painted, and how to listen to the brush.</summary>
public sealed class BrushableCallbackExample(TextRenderer totalBrushingPercentage) : Component
{
    protected override void OnCreated()
    {
        BrushableTextHandler.OnBrushed += ShowShare;
        BrushableTextHandler.OnBrushingComplete += ShowAll;
    }

    protected override void OnDestroyed()
    {
        BrushableTextHandler.OnBrushed -= ShowShare;
        BrushableTextHandler.OnBrushingComplete -= ShowAll;
    }

    /// <summary>
    /// A share of 0.256 is shown as 25.60.
    /// </summary>
    void ShowShare(float share, BrushingSegment dot) => totalBrushingPercentage.Text = $"Brushed : %{share * 100:f2}";

    void ShowAll() => totalBrushingPercentage.Text = "Brushed : %100";
}
