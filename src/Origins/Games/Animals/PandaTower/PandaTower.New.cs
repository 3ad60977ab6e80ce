using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

// A block that the child has not met yet comes close before it goes into the shelf.
public sealed partial class PandaTower
{
    const float Apart = 2;

    static readonly Vector2 stage = Screen.Spot(880, 620);

    static Sounds NameOf(BlockKind kind) =>
        kind.Shape switch
        {
            BlockShape.Rectangle => Sounds.Rectangle,
            BlockShape.Square => Sounds.Square,
            BlockShape.Trapezium => Sounds.Trapezium,
            BlockShape.Pyramid => Sounds.Pyramid,
            _ => Sounds.Triangle,
        };

    Story PresentNew()
    {
        if (tower.New is not { } kind || shelf[kind].First is not { } block || pile.Blocks.Count > 0)
            yield break;
        Sounds.NewBlock.Play();
        Particles.Burst(ParticleKind.Stars, stage);
        var other = kind.Partner is { } partner && shelf.TryGetValue(partner, out var slot) ? slot.First : null;
        var side = new Vector2(other == null ? 0 : Apart / 2, 0);
        yield return Wait.All(block.ComeClose(stage + side), other?.ComeClose(stage - side) ?? Wait.Frame);
        yield return TellOfIt(Sounds.YouHaveA);
        yield return TellOfIt(NameOf(kind));
        yield return TellOfIt(Sounds.ToBuildWith);
        if (other != null)
        {
            // The child may have taken one of them by now.
            if (block.IsWaiting && other.IsWaiting)
                yield return Wait.All(block.MoveTo(stage, 0.5f), other.MoveTo(stage, 0.5f));
            Sounds.HalvesMeet.Play();
            Particles.Burst(ParticleKind.Stars, stage);
            yield return TellOfIt(Sounds.HalvesMakeSquare);
        }
        if (kind.Shape == BlockShape.Pyramid)
            yield return TellOfIt(Sounds.PointOnTop);
        yield return Wait.All(block.GoHome(), other?.GoHome() ?? Wait.Frame);

        // Whoever builds already hears no more of it, but what comes of that.
        Beat TellOfIt(Sounds words) => pile.Changes == 0 ? Say(words) : Wait.Frame;
    }
}
