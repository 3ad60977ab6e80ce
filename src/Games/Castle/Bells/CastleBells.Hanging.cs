using Sounds = Corvanta.Games.Castle.BellsGame.BellsAudioDB;

namespace Corvanta.Games.Castle.BellsGame;

// The child's part. A castle is judged and heard as soon as it is full.
public sealed partial class CastleBells
{
    bool isRestless;
    Routine? explaining;

    // With the first castles, it has learnt that for all others.
    internal bool IsExplaining => Done.Count == 0 && explaining is { IsRunning: true };

    List<WordBell> Free => bells.FindAll(bell => bell.Place == null);

    WordBell? Next => Free.Find(bell => TowerOf(bell).FreeHook != null);

    protected override StandardCurriculumData? StillSought => Next?.Item;

    BellTower? FullTower => towers.Find(tower => !tower.IsDone && tower.IsFull);

    Story HangAll()
    {
        while (towers.Exists(tower => !tower.IsDone))
        {
            yield return Offer(Wait.Until(() => FullTower != null), Shimmer, ShowTheWay);
            using (InputController.Disabled)
            {
                // Nobody can pull at them now, and they look so.
                Free.ForEach(static bell => bell.Dim(true));
                yield return Guide.Finishes();
                yield return Wait.For(Hear(FullTower!));
                if (isRestless && towers.Exists(tower => tower.IsDone))
                    yield return Wait.For(ChangePlaces());
                bells.ForEach(static bell => bell.Dim(false));
            }
        }
    }

    void Hung(Piece bell)
    {
        Sounds.SFX_Locked.Play();
        ((WordBell)bell).Play("joy");
        towers.ForEach(tower => tower.Wake());
        Hit();
        Note(Hanging(bell.Place!), bell.Item.Text);
        if (FullTower is { } full)
            Judge(full, bell);
        Direct();
    }

    string Hanging(Place hook) => $"{pair[0].Text}: {hook.Object.Parent!.Name}, {hook.Object.Name}";

    void Judge(BellTower tower, Piece last)
    {
        Name(tower, last);
        if (!tower.IsRight)
        {
            // Who has not been told yet what belongs together did nothing wrong.
            if (!IsExplaining)
                Miss(isTold: false);
        }
        else if (towers.TrueForAll(each => each.IsRight))
            Right();
    }

    // Whoever has feet does not stand still for ever: one castle waddles off, and the other leaps over it.
    Story ChangePlaces()
    {
        const float seconds = 2.2f;
        isRestless = false;
        var (left, right) = (towers[0], towers[1]);
        hugo.Play("hop");
        wanda.Play("hop");
        Sounds.Aliens_Jump.Play();
        right.WaddleTo(Castles.Feet[0], seconds);
        yield return left.LeapTo(Castles.Feet[1], seconds);
        Sounds.SFX_TowerExplosion.Play();
        Particles.Burst(ParticleKind.Dust, Castles.Feet[1]);
    }

    // The first bell that hangs in an empty castle decides, until one has been heard.
    BellTower TowerOf(WordBell bell)
    {
        var (left, right) = (towers[0], towers[1]);
        if (left.Word != null)
            return bell.Says(left.Word) ? left : right;
        if (left.Bells.FirstOrDefault(other => other != bell) is { } first)
            return bell.Says(first.Item) ? left : right;
        if (right.Bells.FirstOrDefault(other => other != bell) is { } last)
            return bell.Says(last.Item) ? right : left;
        return bell.Says(pair[0]) ? left : right;
    }

    void Direct()
    {
        foreach (var bell in bells)
            bell.Suits(TowerOf(bell).FreeHook, isRight: true);
    }

    Story Hear(BellTower tower)
    {
        foreach (var bell in tower.Bells.OrderBy(bell => bell.Object.Position.X))
            yield return bell.Speak();
        yield return Wait.For(tower.IsRight ? Celebrate(tower) : SendBack(tower));
    }

    // Both words are known now: each stands on its castle, and on its bells. Two bells that are alike tell what the child
    // means, or else the one that hung there before the last.
    void Name(BellTower tower, Piece? last = null)
    {
        if (tower.Word != null)
            return;
        var word = tower
            .Bells.OrderBy(bell => bell == last)
            .MaxBy(bell => tower.Bells.Count(other => other.Says(bell.Item)))!
            .Item;
        tower.Call(word);
        towers.Find(other => other != tower)!.Call(pair.First(other => other != word));
        bells.ForEach(bell => bell.IsWritten = true);
    }

    // As it was when the child was called away.
    void HangAgain(BellTower tower)
    {
        foreach (var hook in tower.Hooks.Where(hook => HasDone(Hanging(hook))))
            PutBell(pair.First(word => word.Text == Recall(Hanging(hook))), hook);
        tower.Wake();
        if (!tower.IsFull)
            return;
        Name(tower);
        if (!tower.IsRight)
            return;
        tower.Close();
        tower.Rest(true);
    }

    Story Celebrate(BellTower tower)
    {
        tower.Close();
        towers.ForEach(each => each.Bar(false));
        bells.ForEach(bell => bell.WakeUp());
        Direct();
        var isOtherOpen = towers.Exists(other => !other.IsDone);
        Sounds.General_CorrectAnswer.FromTake(0).Play();
        Sounds.SFX_TowerExplosion.Play();
        Particles.Burst(ParticleKind.Confetti, tower.Top);
        foreach (var bell in tower.Bells)
            bell.Play("joy");
        tower.Hop(1);
        yield return Wait.Seconds(0.7f);
        yield return tower.Read();
        towers.ForEach(each => each.Rest(isOtherOpen && each.IsDone));
        if (isOtherOpen)
            yield return Guide.Say(Moment.Right);
    }

    // What hangs in the wrong castle flies back; the others may stay.
    Story SendBack(BellTower tower)
    {
        Sounds.General_WrongAnswer.FromTake(0).Play();
        List<WordBell> strangers = [.. towers.SelectMany(each => each.Bells.Where(bell => !bell.Says(each.Word!)))];
        foreach (var bell in strangers)
            bell.Play("puzzled");
        yield return Wait.Seconds(0.8f);
        Sounds.General_FlyBack.Play();
        yield return Wait.All([.. strangers.Select(bell => bell.FlyHome())]);
        if (Misses >= MissesBeforeLeavingOne)
        {
            towers.ForEach(each => each.Bar(each != tower && !each.IsDone));
            Free.FindAll(bell => !bell.Says(tower.Word!)).ForEach(bell => bell.FallAsleep());
        }
        Direct();
        // The child may go on meanwhile.
        StartRoutine(Advise(tower));
    }

    Story Advise(BellTower tower)
    {
        var presses = Input.Presses;
        if (Misses <= 1)
            StartRoutine(TieBows());
        // Of what sleeps, there is nothing to say.
        if (Misses < MissesBeforeLeavingOne)
            yield return Guide.Say(Moment.Miss);
        if (Misses <= 1 || Input.Presses != presses)
            yield break;
        tower.Shine(true);
        foreach (var bell in Free.Where(bell => bell.Says(tower.Word!)))
            bell.Pulse();
        yield return tower.Read();
    }

    // From now on each bell wears the colours of its castle.
    Story TieBows()
    {
        Sounds.FadeIn.Play();
        foreach (var bell in bells)
        {
            bell.Paper.Wear(TowerOf(bell).Roof, on: "bow");
            bell.Pulse();
            yield return Wait.Seconds(0.12f);
        }
    }

    Routine Shimmer() => StartRoutine(Free.FindAll(bell => bell.Draggable).PulseInTurn(Sounds.SFX_TapOnMeSingle));

    Routine ShowTheWay() => Next is { } next ? StartRoutine(next.ShownBy(Hand, TowerOf(next).FreeHook!)) : Shimmer();
}
