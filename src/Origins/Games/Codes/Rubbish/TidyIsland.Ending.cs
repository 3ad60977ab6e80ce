using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// The vacuum swallows a whole heap, and the sock with it. That tickles.
public sealed partial class TidyIsland
{
    const int Bits = 9;
    const float Swollen = 1.4f;

    static readonly ParticleKind sneeze = ParticleKind.Confetti with { Burst = 140, Direction = (150, 260) };

    Story SwallowHeap()
    {
        yield return Wait.For(EndStroll());
        var place = lastHeap.Object.Position.AsVector2();
        yield return Wait.All(Say(Sounds.LastHeap), vacuum.ComeDown(new Vector2(place.X, Beach.Vacuum.Y)));
        sock.Play("surprise");
        vacuum.Actor.Play("suck");
        Sounds.Slurp.Play();
        var mouth = vacuum.Nozzle;
        lastHeap.PunchTurn(5, 1.4f, vibrato: 9);
        for (var i = 0; i < Bits; i++)
        {
            SwallowBit(place + new Vector2(Chance.Range(-1.4f, 1.4f), Chance.Range(0.4f, 1.6f)), mouth);
            yield return Wait.Seconds(0.13f);
        }
        Sounds.Slurp.Play();
        lastHeap.ScaleTo(new Vector2(0.1f, 0.7f), 0.7f).Eased(Ease.InQuad);
        vacuum.ScaleTo(Swollen, 1).Eased(Ease.OutBack);
        yield return lastHeap.MoveTo(mouth - new Vector2(0, 1), 0.7f).Eased(Ease.InQuad);
        lastHeap.Object.Destroy();
        sock.Order = Beach.Hanging - 1;
        sock.TurnBy(-360, 0.6f);
        sock.ScaleTo(0.2f, 0.6f);
        yield return sock.MoveTo(mouth, 0.6f).Eased(Ease.InBack);
        sock.Object.IsOn = false;
        yield return Wait.For(Sneeze(place));
    }

    void SwallowBit(Vector2 from, Vector2 mouth)
    {
        string[] stuff = ["Paper", "Metal", "Food", "Plastic"];
        var picture = new SpriteRenderer(Flotsam.Any(Chance.Pick(stuff)).Picture) { Order = Beach.Hanging - 1 };
        var bit = Put("Bit", picture, from);
        bit.TurnBy(Chance.Range(-300, 300), 0.5f);
        bit.ScaleTo(0.3f, 0.5f);
        bit.MoveTo(mouth, 0.5f).Eased(Ease.InQuad).Then(bit.Object.Destroy);
    }

    Story Sneeze(Vector2 place)
    {
        vacuum.Actor.Play("tickle");
        yield return Wait.Seconds(1.3f);
        Sounds.Sneeze.Play();
        yield return Wait.Seconds(0.5f);
        vacuum.Actor.Play("idle");
        vacuum.Actor.Play("sneeze");
        vacuum.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
        Particles.Burst(sneeze, vacuum.Nozzle);
        Particles.Burst(ParticleKind.Leaves with { Burst = 40 }, vacuum.Nozzle);
        GrowGreen(place);

        var head = rerorore.Pin("head");
        (sock.Object.Position, sock.Order) = (new Vector3(vacuum.Nozzle, 0), Beach.InHand);
        sock.Object.IsOn = true;
        sock.ScaleTo(0.62f, 0.4f);
        sock.TurnBy(720 - sock.Object.Angle, 1.1f).Eased(Ease.OutQuad);
        yield return sock.JumpTo(head.Position.AsVector2() + new Vector2(0, 1.15f), 2.2f, 1.1f);
        sock.Object.SetParent(head);
        Sounds.SockUp.Play();
        rerorore.Play("surprise");
        yield return Say(Sounds.BlessYou);
        sock.Play("bleh");
        yield return Say(Sounds.Goodbye);
        yield return Wait.All(vacuum.GoUp(), rerorore.Play("cheer"));
    }

    void GrowGreen(Vector2 place)
    {
        Sounds.Grows.Play();
        var green = Put("Green", new SpriteRenderer(Beach.Green) { Order = Beach.Heap }, place);
        green.Object.LocalScale = new Vector3(1, 0, 1);
        green.ScaleTo(1, 0.9f).Eased(Ease.OutBack);
    }
}
