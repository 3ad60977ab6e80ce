using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// From the second word on, the last singer does not come by itself: it plays hide-and-seek.
public sealed partial class FrogChoirManager
{
    Story Seek(IceBlock block)
    {
        Guide.IsHeldBack = true;
        var bubbles = Places.Hideouts.Select(place => Put("Hideout", new Hideout(), place)).ToList();
        var right = Chance.Pick(bubbles);
        var place = right.Object.Position.AsVector2();
        Choir.Watch(right);
        conductor.Play("point");
        if (verse == 1)
            Say(Sounds.Hiding);
        foreach (var other in bubbles.Where(other => other != right))
            other.Tap(CueRole.Wrong);
        yield return Offer(right.Tap(CueRole.Wanted), () => StartRoutine(GiggleInTurn(bubbles)), () => Hand.Tap(right));
        FallSilent();
        foreach (var other in bubbles.Where(other => !other.IsDestroyed && other != right))
            other.Pop();
        Guide.IsHeldBack = false;
        block.Object.IsOn = true;
        yield return Dressing.Fetch(this, block, place);
    }

    Story GiggleInTurn(List<Hideout> bubbles)
    {
        var left = bubbles.Where(bubble => !bubble.IsDestroyed).ToList();
        Say(left.Count > 1 ? Sounds.Hiding : Sounds.InBubble);
        foreach (var bubble in left.Where(bubble => !bubble.IsDestroyed))
        {
            bubble.Giggle();
            yield return Wait.Seconds(0.5f);
        }
    }
}
