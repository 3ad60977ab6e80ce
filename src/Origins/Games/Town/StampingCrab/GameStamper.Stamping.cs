/*
 * Plays out what follows once words have been chosen for the stamp. Stamp sends the coach through
 * LeapOnto, has a new word read by SoundOut, throws the words into their picture one by one and
 * ends in Admire if that opened it. Refuse is the other way out, for a word that the stamp's
 * letters don't fit. ClearBeach closes a round: it hangs up the pictures, raises the round, which
 * sets the height of the leaps, and lets the flood take words and prints along.
 */
namespace Corvanta.Games.Town.StampingCrab;

// The coach leaps, the letters are there again, and the word brings a third of its picture's colours back.
public sealed partial class GameStamper
{
    /// <summary>
    /// For the second of two words, lower than the first leap of any round.
    /// </summary>
    const float SmallLeap = 1.2f;

    // From round to round he leaps higher, at last out of sight.
    static readonly float[] leaps = [1.7f, 3.4f, 9];
    /// <summary>
    /// The letters sit 0.48 up on the stamp, at his size of 0.8 about 0.38 above his feet, so
    /// landing 0.4 lower brings them over the gap.
    /// </summary>
    static readonly Vector2 belowGap = new(0, -0.4f);

    /// <summary>
    /// Faded prints stay on the beach, so they are kept here until the flood destroys them.
    /// </summary>
    readonly List<StageObject> prints = [];
    /// <summary>
    /// Not emptied with the beach: a word is sounded out only the first time, whatever the round.
    /// </summary>
    readonly HashSet<Item> soundedOut = [];
    /// <summary>
    /// Lines not yet used. Each is taken out when said, and the list is filled again once empty, so
    /// all three come up before one returns.
    /// </summary>
    readonly List<StampLines> advice = [];

    /// <summary>
    /// Needs at least one word; the first speaks for all, as they share one picture.
    /// </summary>
    Story Stamp(List<BeachWord> all, PictureBoard board)
    {
        var word = all[0];
        yield return Wait.For(LeapOnto(all));
        // Not waited for: he hops home while the word is being read.
        coach.HopTo(Beach.CoachsHome);
        var helper = word.HasLegs ? null : PutHelper(word);
        // Add is false for a word heard before. It must come after LeapOnto, which asks the same
        // set whether to say the letters alone.
        if (soundedOut.Add(word.Means))
            yield return Wait.For(SoundOut(word));
        StampSounds.SoundedOut.Play();
        helper?.Play("throw");
        StampSounds.CrabThrows.Play();
        foreach (var each in all)
        {
            // Before anything moves, so that the print lies where the word lay, at the same angle.
            LeavePrint(each, "#CC7E69", 0.3f);
            each.LoseLegs();
            each.Layer = Beach.Air;
            each.TurnTo(0, 0.5f);
            each.ScaleTo(0.6f, 0.5f);
            yield return each.JumpTo(board.Place, 0.8f, 0.5f);
            // Only hidden; the word stays in the list until the flood destroys it.
            each.Object.IsOn = false;
            StampSounds.BlindRolls.Play();
            yield return board.OpenOne();
        }
        // The helper stands at least 2.1 from the middle, so the sign is never 0: from 5.1 it runs
        // to 11, from -5.1 to -11.
        helper?.RunOff(helper.Object.Position.AsVector2() with { X = 11 * MathF.Sign(helper.Object.Position.X) });
        if (board.IsOpen)
            yield return Wait.For(Admire(board));
    }

    // All three get their letters at once; two of them one right after the other.
    Story LeapOnto(List<BeachWord> all)
    {
        var together = all.Count == Alike;
        foreach (var each in together ? all.Take(1) : all)
        {
            var isFirst = each == all[0];
            yield return Wait.For(coach.StampOn(each.GapPlace + belowGap, isFirst ? leaps[round] : SmallLeap));
            // The ground shakes by 0.05, 0.12 and 0.19 from round to round.
            view.Quake(0.05f + 0.07f * round, 0.4f);
            foreach (var hit in together ? all : [each])
                hit.Fill(Colour.Coral);
            // For the first time, they are heard within their word.
            yield return soundedOut.Contains(each.Means) ? Tell(group) : Wait.Seconds(0.3f);
        }
    }

    Story SoundOut(BeachWord word)
    {
        // Where the piece begins in the word. Pieces of 1, 2 and 1 letters begin at 0, 1 and 3, so
        // together they have to spell the word.
        var from = 0;
        foreach (var piece in word.Means.Phonemes)
        {
            word.Shine(from, piece.Text.Length);
            yield return Tell(piece.Audio);
            yield return Wait.Seconds(0.12f);
            from += piece.Text.Length;
        }
        word.Shine();
    }

    // It waits beside the word until that has been read.
    TeamCrab PutHelper(BeachWord word)
    {
        var place = word.Object.Position.AsVector2();
        var side = place.X >= 0 ? 1 : -1;
        var crab = Put("Helper", new TeamCrab(words.IndexOf(word)), new Vector2(11 * side, place.Y - 0.7f));
        crab.RunTo(new Vector2(place.X + 2.1f * side, place.Y - 0.7f));
        return crab;
    }

    // In water, nothing stays.
    void LeavePrint(BeachWord word, string colour, float faded)
    {
        if (IsTideIn)
            return;
        var print = Put("Print", word.Print(colour), word.Object.Position.AsVector2());
        print.Object.LocalAngle = word.Object.LocalAngle;
        print.FadeTo(faded, 1).After(2);
        prints.Add(print.Object);
    }

    Story Admire(PictureBoard board)
    {
        StampSounds.PictureDone.Play();
        board.Name();
        Particles.Burst(ParticleKind.Stars with { Burst = 22 }, board.Place);
        coach.Play("cheer");
        yield return Tell(board.Word!);
        StampSounds.CoachLaughs.Play();
        yield return Wait.Seconds(0.5f);
    }

    // The stamp's letters don't stay in it. Its own come up, and it leaves with them.
    Story Refuse(BeachWord word)
    {
        yield return Wait.For(coach.StampOn(word.GapPlace + belowGap, leaps[0]));
        coach.HopTo(Beach.CoachsHome);
        yield return Wait.For(word.Reject(group.Text));
        // Now its own letters show, in another colour than those that were stamped.
        word.Fill(Colour.Plum);
        yield return Tell(word.Means);
        if (advice.Count == 0)
            advice.AddRange([StampLines.FellOff, StampLines.WontStay, StampLines.SaySlowly]);
        var line = Chance.Pick(advice);
        advice.Remove(line);
        Say(line, insteadOf: Moment.Miss);
        yield return Wait.Seconds(0.8f);
        StampSounds.DriftsOff.Play();
        // Again before it leaves, while its place and angle are still those of the print.
        LeavePrint(word, "#D9B6BE", 0.3f);
        word.LoseLegs();
        yield return word.JumpTo(word.Object.Position.AsVector2() with { Y = -7 }, 1.2f, 0.8f);
        word.Object.IsOn = false;
    }

    Story ClearBeach()
    {
        yield return Wait.Seconds(1);
        foreach (var board in boards.Where(board => board.Word != null))
        {
            StampSounds.PicturesGo.Play();
            board.Leave();
            yield return HangUp(board.Word!, board.Place);
        }
        SendWatchersOff();
        coach.Play("leap");
        // Stops at the last leap: 0, 1, 2, and 2 from then on.
        round = Math.Min(round + 1, leaps.Length - 1);
        yield return Wait.For(Flood(TakeAlong));
        coach.Play("idle");

        void TakeAlong()
        {
            // Destroyed first and forgotten afterwards, as the lists are what leads to them.
            prints.ForEach(print => print.Destroy());
            words.ForEach(word => word.Object.Destroy());
            prints.Clear();
            words.Clear();
        }
    }

    /// <summary>What has been found stays on the line over the beach.</summary>
    Tween HangUp(Item word, Vector2 from)
    {
        StageObject card = Put("Found", new SortingGroup { Order = Beach.Pictures + 1 }, from).Object;
        card.Put("Card", new SpriteRenderer(Beach.Card));
        card.PutItem(word, Beach.CardSide, order: 1);
        card.LocalScale = new Vector3(3.2f, 3.2f, 1);
        card.ScaleTo(1, 0.7f);
        // Each card takes the next place on the line, and can be tapped only once it hangs there.
        return card.JumpTo(Beach.PlaceOnLine(hung++), 0.8f, 0.7f)
            .Then(() => card.Add(new Toy(() => word.Audio.PlayAside())));
    }
}
