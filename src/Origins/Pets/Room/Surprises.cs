namespace Corvanta.PetRoom;

/// <summary>Now and then something happens to several bunnies at once, so that it is worth going on watching.</summary>
sealed class Surprises(PetManager room) : Component
{
    const float LiningUpSeconds = 9;
    const float RacingSeconds = 14;

    /// <summary>For as long as they are up. Nothing comes twice running.</summary>
    public Story Happen()
    {
        Func<Story>[] all = [VisitOfButterfly, Dance, Race];
        for (var turn = Chance.Range(0, all.Length); ; turn = (turn + Chance.Range(1, all.Length)) % all.Length)
        {
            yield return Wait.Seconds(Chance.Range(35, 60));
            if (room.IsInGame && !room.IsDirty)
                yield return Wait.For(all[turn]());
        }
    }

    /// <summary>It settles on somebody's head, who does not dare to move.</summary>
    Story VisitOfButterfly()
    {
        room.Dialogue.Mention("Butterfly");
        var butterfly = Object.Put("Butterfly", new Butterfly(room), Screen.Spot(-100, 400));
        yield return Wait.For(butterfly.FlyAbout());
        if (room.FreeBunnies is [_, ..] free && Chance.Pick(free) is var bunny)
        {
            bunny.Begin(bunny.HoldStill());
            yield return Wait.For(butterfly.SitOn(bunny));
            if (!bunny.IsBusy)
                bunny.Begin(bunny.BeStartled());
        }
        yield return Wait.For(butterfly.FlyAway());
    }

    /// <summary>One begins, and in the end all dance.</summary>
    Story Dance()
    {
        if (room.FreeBunnies is not [_, _, ..] free)
            yield break;
        var dancer = free.Find(bunny => bunny.Name == "Twirl") ?? Chance.Pick(free);
        dancer.Begin(dancer.Dance(dancer.Kind, 6));
        dancer.Sound("BunnyDance");
        room.Happens(dancer);
        if (!room.Dialogue.IsKeptSilent)
            room.Dialogue.Tell(dancer, "begin");
        yield return Wait.Seconds(2);
        foreach (var bunny in room.FreeBunnies)
            if (bunny != dancer)
                bunny.Begin(bunny.Copy(dancer, Chance.Range(0, 2)));
        yield return Wait.Seconds(5);
    }

    /// <summary>Along the front lawn, at Pellix' command.</summary>
    Story Race()
    {
        var racers = room.FreeBunnies.FindAll(bunny => bunny.Meadow == Meadow.Nearest);
        // A race needs somebody to count.
        if (racers.Count < 2 || room.Dialogue.IsKeptSilent)
            yield break;
        var (ready, hasBegun, winner) = (0, false, (Bunny?)null);
        foreach (var (lane, racer) in racers.Index())
            racer.Begin(
                racer.Race((lane + 0.5f) / racers.Count, () => ready++, () => hasBegun, () => winner ??= racer)
            );
        room.Dialogue.Play("Race");
        yield return Wait.Any(Wait.Until(() => ready == racers.Count), Wait.Seconds(LiningUpSeconds));
        yield return room.Dialogue.Play("Countdown");
        hasBegun = true;
        yield return Wait.Any(Wait.Until(() => winner != null), Wait.Seconds(RacingSeconds));
        if (winner == null)
            yield break;
        Particles.Burst(ParticleKind.Confetti with { Burst = 40 }, winner.Head);
        room.Happens(winner);
        room.Dialogue.Tell(winner, "win");
    }
}
