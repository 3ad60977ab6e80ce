using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

// What the looks make their endings of.
public sealed partial class JumpingJellies
{
    const int PartyGuests = 16;
    const float SizeOfGuests = 0.65f;

    static readonly Vector2 spongePlace = new(5, -2.6f);

    readonly List<Jelly> guests = [];
    Item? called;
    Routine? calling;

    // Who wipes the screen looks for no letter.
    protected override StandardCurriculumData? StillSought => Find.First<Sponge>() == null ? base.StillSought : null;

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

    /// <summary>
    /// Out of the jelly come lots of little ones, with both of what the others have said. One of these is called out, unless
    /// the child has begun with the other, and all who say the same want to be popped. The others only want to hop, until it
    /// is their turn.
    /// </summary>
    internal Story LetThemHop()
    {
        if (!splat.IsDestroyed)
            yield return splat.SlideOff();
        hops = Hops.Party;
        var aside = Room.BetweenButtons(radius: 1);
        for (var guest = 0; guest < PartyGuests; guest++)
        {
            var (kind, item) = (dressing.Jellies.Random(), items[guest % FewestItems]);
            var place = new Vector2(Chance.Range(-aside, aside), 6.5f);
            var jelly = Put("Guest", new Jelly(kind, SlimeScale.SmallSlime2, item, colours, hops), place);
            jelly.Sized(SizeOfGuests).Touched += Pop;
            jelly.Role = CueRole.Wanted;
            guests.Add(jelly);
            if (guest % 4 == 0)
                yield return Wait.Seconds(0.09f);
        }
        // As long as it is fun. They hop away under small fingers: who taps beside them plays, too.
        Guide.Phase = Moment.Play;
        Guide.Say(Moment.Play);
        var offer = Call();
        var isQuiet = Wait.Until(() => offer.IsOver && !Input.IsPressed);
        do yield return Wait.Any(Wait.Until(() => guests.Count == 0), Encore.IsOver(isQuiet, guests));
        while (Input.PressEnded && guests.Count > 0);
    }

    /// <summary>Whoever still hops.</summary>
    internal Story PopTheRest()
    {
        while (guests is [var guest, ..])
        {
            guests.Remove(guest);
            Burst(guest);
            yield return Wait.Seconds(BetweenNeighbours);
        }
    }

    /// <summary>Under a wave, the stains come off all at once, and whoever still hops goes along.</summary>
    internal void WashAway()
    {
        stains.ForEach(stain => stain.Object.Destroy());
        guests.ForEach(guest => guest.Object.Destroy());
    }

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

    void Pop(Slime slime)
    {
        var guest = (Jelly)slime;
        called ??= guest.Item;
        guest.Item!.Audio.PlayAside();
        if (guest.Item != called)
        {
            Sounds.Tap.Play();
            guest.Wobble();
            guest.Push(6 * Vector2.UnitY);
            Call();
            return;
        }
        guests.Remove(guest);
        Burst(guest);
        Advance();
        BlowAway(guests, guest.Middle);
        if (!guests.Exists(other => other.Item == called))
            called = null;
        Invite();
    }

    void Invite() =>
        guests.ForEach(other => other.Role = called == null || other.Item == called ? CueRole.Wanted : CueRole.Toy);

    Routine Call() => calling is { IsRunning: true } ? calling : calling = StartRoutine(Calling());

    // It is shown as large as after the crowned one, and those who say it hop.
    Story Calling()
    {
        yield return Wait.While(() => Guide.IsSpeaking || AudioHandler.IsCurriculumPlaying());
        if (guests.Count == 0)
            yield break;
        called ??= guests[0].Item!;
        Invite();
        var letter = Put("Letter", new BigLetter(called, colours), Vector2.Zero);
        foreach (var guest in guests.Where(guest => guest.Item == called))
            guest.Push(6 * Vector2.UnitY);
        yield return letter.Read();
        letter.SlideOff();
    }
}
