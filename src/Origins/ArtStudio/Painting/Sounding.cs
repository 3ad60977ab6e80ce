/*
 * Wraps another stroke and passes its calls on, beginning the sound at the first MoveTo and ending
 * it only if it was begun.
 */
namespace Corvanta.ArtApp;

/// <summary>A stroke that is heard.</summary>
sealed class Sounding(Stroke stroke, SFXHolder sounds, string name) : Stroke
{
    bool isHeard;

    public override void MoveTo(Vector2 place)
    {
        if (!isHeard)
            sounds.Begin(name);
        isHeard = true;
        stroke.MoveTo(place);
    }

    public override void Rest() => stroke.Rest();

    public override void End(Vector2 place)
    {
        stroke.End(place);
        if (isHeard)
            sounds.End(name);
    }
}
