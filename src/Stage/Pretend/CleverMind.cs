/*
 * Hands each decision to the inherited DoAsAsked and adds no whim.
 */
namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Clever"/>
sealed class CleverMind(Hand hand, Headway headway) : Mind(hand, headway)
{
    protected override Story Consider() => DoAsAsked();
}
