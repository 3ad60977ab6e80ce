namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Prompt"/>
sealed class PromptMind(Hand hand, Headway headway) : Mind(hand, headway)
{
    protected override float Hesitation => 0;

    protected override Story Consider() => DoAsAsked();
}
