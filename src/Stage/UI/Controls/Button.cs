namespace Corvanta.Stage;

/// <summary>Does something when it is clicked: <c>new Button { Clicked = { Close } }</c>, or <c>yield return ok.Click();</c>.</summary>
public sealed class Button : Pressable
{
    int clicks;

    public CallList Clicked { get; } = [];

    /// <summary>While it can be reached, Escape clicks it and is the back key for nobody else.</summary>
    public bool TakesEscape { get; set; }

    /// <summary>Until its next click.</summary>
    public Beat Click()
    {
        var before = clicks;
        return Wait.Until(() => clicks != before || IsDestroyed);
    }

    protected internal override IEnumerable<string> CheckWiring() => [.. base.CheckWiring(), .. Clicked.Faults()];

    private protected override void Act()
    {
        clicks++;
        Clicked.Run(this);
    }
}
