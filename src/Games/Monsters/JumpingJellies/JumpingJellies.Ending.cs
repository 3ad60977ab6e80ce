using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

// What the looks make their endings of.
public sealed partial class JumpingJellies
{
    const int PartyGuests = 40;
    const float Infects = 2.2f;

    static readonly Vector2 spongePlace = new(5, -2.6f);

    readonly List<Jelly> guests = [];

    /// <summary>The child wipes the screen with a sponge. If nobody is there, the sponge does it by itself.</summary>
    internal Story Wipe()
    {
        var sponge = Put("Sponge", new Sponge(splat), new Vector2(spongePlace.X, -7)).Sized(1.3f);
        yield return sponge.JumpTo(spongePlace, 2.5f, 0.6f);
        sponge.Rubbed += Advance;
        yield return Guide.Say(Moment.Paint);
        yield return LeaveToChild(
            Wait.Until(() => splat.IsWiped),
            () => Hand.Drag(sponge, splat.Dirt.Position.AsVector2())
        );
        if (!splat.IsWiped)
            yield return Wait.For(sponge.WipeByItself());
        sponge.Leave();
        Particles.Burst(ParticleKind.Sparkles with { Burst = 40, Duration = 1, Area = new Vector2(14, 8) }, default);
        splat.Object.Destroy();
        yield return Wait.Seconds(0.8f);
    }

    /// <summary>The jelly slides off, and out of it come lots of little ones that only want to hop, and to be popped.</summary>
    internal Story LetThemHop()
    {
        yield return splat.SlideOff();
        hops = Hops.Party;
        for (var guest = 0; guest < PartyGuests; guest++)
        {
            var kind = dressing.Jellies.Random();
            var place = new Vector2(Chance.Range(-7.4f, 7.4f), 6.5f);
            var jelly = Put("Guest", new Jelly(kind, SlimeScale.SmallSlime2, null, colours, hops), place).Sized(0.5f);
            jelly.Role = CueRole.Wanted;
            jelly.Touched += Pop;
            guests.Add(jelly);
            if (guest % 4 == 0)
                yield return Wait.Seconds(0.09f);
        }
        Guide.Say(Moment.Paint);
        // As long as it is fun.
        var sweeping = StartRoutine(PopWhatFingerMeets());
        yield return LeaveToChild(Wait.Until(() => guests.Count == 0));
        sweeping.Stop();
    }

    /// <summary>Under a wave, the stains come off all at once.</summary>
    internal void WashAway() => stains.ForEach(stain => stain.Object.Destroy());

    /// <summary>Where what is left on the walls runs together.</summary>
    internal Story WashOff(Vector2 into)
    {
        foreach (var stain in stains)
        {
            stain.ScaleTo(0.15f, 0.9f).Eased(Ease.InQuad);
            stain.TurnBy(-400, 0.9f);
            yield return stain.MoveTo(into, 0.9f).Eased(Ease.InCubic);
            stain.Object.Destroy();
        }
    }

    Story PopWhatFingerMeets()
    {
        while (true)
        {
            yield return Wait.Frame;
            if (Input.IsPressed)
                guests.Find(guest => Vector2.Distance(guest.Middle, Input.InWorld) < guest.Radius)?.Press();
        }
    }

    void Pop(Slime slime)
    {
        var guest = (Jelly)slime;
        guests.Remove(guest);
        Burst(guest);
        Advance();
        StartRoutine(PopAll(guests.FindAll(each => each.Kind == guest.Kind && IsClose(each, guest))));
        BlowAway(guests, guest.Middle);
    }

    static bool IsClose(Jelly one, Jelly other) => Vector2.Distance(one.Middle, other.Middle) < Infects;

    // Whoever has the same colour, and is close, cannot hold itself together either.
    Story PopAll(List<Jelly> infected)
    {
        yield return Wait.Seconds(0.15f);
        foreach (var next in infected.Where(guests.Contains).ToList())
            Pop(next);
    }
}
