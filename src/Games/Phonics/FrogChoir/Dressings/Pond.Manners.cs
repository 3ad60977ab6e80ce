/*
 * Lets the frogs cheer, recall and rejoice at their own pace, and ends by dressing them one after
 * another before the bow.
 */
using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// The frogs are quick, and turn into princes.
sealed partial class Pond
{
    public override Beat Cheer(Seal singer)
    {
        Sounds.CorrectArctic.Play();
        singer.Actor.Play("glad");
        // The beat of "glad" is dropped for a single frame, so the caller goes on while the frog
        // still rejoices.
        return Wait.Frame;
    }

    public override Story Recall(FrogChoirManager game, bool isForgotten) => game.Choir.phonemeAwareness();

    public override Story Rejoice(Choir choir)
    {
        yield return Wait.Seconds(2);
    }

    public override Story End(FrogChoirManager game)
    {
        // Each frog takes 0.48 + 0.3 = 0.78 s, so four of them need 3.12 s before the bow.
        foreach (var frog in game.Choir.Blocks.Select(block => block.Seal))
        {
            EndingAudioEvent.PlayEndingSFX();
            frog.Actor.Play("hop");
            yield return Wait.Seconds(0.48f);
            frog.Actor.Wear("prince");
            Sounds.CorrectArctic.Play();
            Particles.Burst(ParticleKind.Stars, frog.Actor.PlaceOf("eyes"));
            yield return Wait.Seconds(0.3f);
        }
        yield return Wait.For(game.TakeABow());
    }
}
