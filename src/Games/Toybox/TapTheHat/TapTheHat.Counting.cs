/*
 * Plays the reward for a caught number in one of two ways, both ending in CountAll. BlowBubbles
 * asks for a tap before each new bubble, while TakeThingsOut asks once for the number and then
 * lets a present pour out its things by itself. Both make their counted objects with PutCounted
 * and keep them in a list, which CountAll clears away before it hangs up the number. Right has to
 * be called before CountAll, because the number's hook is worked out from Done.
 */
using Sounds = Corvanta.Games.Toybox.TapTheHatGame.TapTheHatAudioDB;

namespace Corvanta.Games.Toybox.TapTheHatGame;

// A number is caught: so many bubbles come out of a shell, or so many things out of a present.
public sealed partial class TapTheHat
{
    const int BubblesInARow = 6;
    const float ThingSize = 1.3f;
    const float WidestRow = 11;

    static readonly Vector2 numberPlace = new(4.9f, -0.2f);
    static readonly Vector2 thingsPlace = new(-0.6f, 2.7f);
    static readonly Vector2 badgePlace = new(0.5f, -0.5f);

    /// <summary>
    /// True only while LetPop waits. Outside that time a touch just makes a sound, so nothing
    /// vanishes while it is still being counted.
    /// </summary>
    bool mayPop;

    // One tap, one bubble, one number.
    Story BlowBubbles(Question question)
    {
        Sounds.SFX_ShellOpen.Play();
        var number = PutNumber(question);
        yield return Wait.For(Read(number, question));

        // Lists one look for each question of the agenda and takes the one for this question, so
        // all its bubbles look alike.
        var look = Draw(() => Agenda.Select(_ => Treats.Bubbles.Random()).ToList())[Done.Count];
        List<StageObject> bubbles = [];
        foreach (var (i, count) in question.Parts.Index())
        {
            var deed = $"Bubble {i} of {Done.Count}";
            var isNew = !HasDone(deed);
            // Bubbles noted earlier come back without a tap, a spoken count or a wait. Of five
            // bubbles the first four are noted, so the fifth is asked for again unless the whole
            // question is done.
            if (isNew)
                yield return i == 0 ? AskForHero(Wiggle, PointAtHero) : AskForHero(PointAtHero);
            Sounds.SFX_BubblesAppear.Play();
            Hero.Play("spit");
            var bubble = PutCounted(count, Hero.Mouth, BubblePlace(i, question.Parts.Count));
            bubble.Add(new SpriteRenderer(look) { Order = Hopper.InFront + 1 });
            bubbles.Add(bubble);
            if (!isNew)
                continue;
            // With the last one the number is answered, as soon as that is heard.
            if (i < question.Parts.Count - 1)
                Note(deed);
            // Even a very short count leaves 0.35 seconds between two bubbles.
            yield return Wait.Seconds(Math.Max(0.35f, count.Audio.PlayCurriculum()));
        }
        Right();
        yield return Wait.For(CountAll(bubbles, number, question));
    }

    // The present is full of one thing.
    Story TakeThingsOut(Question question)
    {
        yield return Wait.For(AskForSecret());
        Sounds.SFX_LiquidDrained.Play();
        Hero.Play("spit");
        var number = PutNumber(question);
        yield return Wait.For(Read(number, question));

        Right();
        yield return Wait.For(OpenPresent());
        // The darkness lies one step behind Hopper.InFront, where the threads begin, so the things
        // stay bright before it.
        dark.ShowDarkBackground();
        List<StageObject> things = [];
        foreach (var (i, count) in question.Parts.Index())
        {
            Sounds.SFX_SlideUp.Play();
            var thing = PutCounted(count, presentPlace, ThingPlace(i, question.Parts.Count));
            thing.Put("Thread", new SpriteRenderer(Treats.Thread) { Order = Hopper.InFront });
            // A number without a picture of its own is counted with plain bubbles.
            if (question.Wanted.Image is { } picture)
                thing.PutPicture(picture, ThingSize, order: Hopper.InFront + 1);
            else
                thing.Add(new SpriteRenderer(Treats.Bubbles[0]) { Order = Hopper.InFront + 1 });
            things.Add(thing);
            yield return count.Audio.PlayInTurn();
        }
        yield return Wait.For(CountAll(things, number, question));
        dark.HideDarkBackground();
    }

    /// <summary>
    /// Only makes and labels the cloud and leaves the flying to Read, because PutFound also uses it
    /// to hang up numbers that are already done.
    /// </summary>
    Cloud PutNumber(Question question)
    {
        var number = Put("Number", new Cloud(colours, Treats.Puff, new Vector2(1.6f, 1.4f)));
        number.Says = question.Wanted.Audio;
        number.Write(question.Wanted.Text);
        return number;
    }

    Story Read(Cloud number, Question question)
    {
        yield return number.FlyTo(numberPlace, Hero.Mouth);
        // Lets the guide finish, so that the two voices do not overlap.
        yield return Guide.Finishes();
        yield return number.Read(question.Wanted.Audio);
    }

    Story CountAll(List<StageObject> counted, Cloud number, Question question)
    {
        yield return Wait.Seconds(0.8f);
        Hero.Play("cheer");
        yield return Guide.Finishes();
        yield return number.Read(question.Wanted.Audio);
        yield return Wait.Seconds(0.6f);
        if (dressing.HasBubbles)
            yield return Wait.For(LetPop(counted));
        // Passes over what the child has already popped. Things from a present skip LetPop, so
        // they are all popped here.
        foreach (var each in counted.Where(each => !each.IsDestroyed))
        {
            Pop(each);
            yield return Wait.Seconds(0.09f);
        }
        // Right has already counted this question, so its place is one less than Done.Count: the
        // first goes to hook 0, as it does when Learn hangs up finished ones.
        yield return HangUp(number.Object, Done.Count - 1);
        Hero.Play("idle");
    }

    // They are for the child, and wait for it.
    Story LetPop(List<StageObject> bubbles)
    {
        mayPop = true;
        bubbles.ForEach(each => each.Need<Toy>().Role = CueRole.Wanted);
        Say(bubbles.Count > 1 ? Sounds.Dialogue_PopBubbles : Sounds.Dialogue_PopBubble);
        // The guide would send the child back to the shell.
        Guide.IsHeldBack = true;
        // Ends once every bubble is gone; until then the hand points at the first one left.
        yield return LeaveToChild(
            Wait.Until(() => bubbles.TrueForAll(each => each.IsDestroyed)),
            () => Hand.Tap(bubbles.Find(each => !each.IsDestroyed)!)
        );
        Guide.IsHeldBack = false;
        mayPop = false;
    }

    static void Pop(StageObject counted)
    {
        Sounds.Pirate_CloudPoof.Play();
        Particles.Burst(ParticleKind.Bubbles, counted.Position.AsVector2());
        counted.Destroy();
    }

    void TouchCounted(StageObject counted, Item count)
    {
        if (mayPop)
        {
            AudioHandler.PlayAside(count.Audio);
            Pop(counted);
        }
        else
            Sounds.SFX_BubblesAppear.Play();
    }

    // It bears its number, and answers a touch.
    StageObject PutCounted(Item count, Vector2 from, Vector2 place)
    {
        var counted = Put("Counted", from);
        counted.Put("Badge", new SpriteRenderer(Treats.Badge) { Order = Hopper.InFront + 2 }, badgePlace);
        var lettering = counted.Put("Count", new Lettering(colours, 0.42f, new Vector2(0.5f, 0.42f)), badgePlace);
        lettering.Order = Hopper.InFront + 3;
        lettering.Write(count.Text, taught: "");
        counted.Add(new Toy(() => TouchCounted(counted, count)) { Swings = true });
        counted.LocalScale = new Vector3(0.1f, 0.1f, 1);
        counted.ScaleTo(1, 0.7f).Eased(Ease.OutBack);
        counted.MoveTo(place, 0.9f).Eased(Ease.OutCubic);
        return counted;
    }

    // In rows from the top, each in the middle of the screen.
    static Vector2 BubblePlace(int i, int count)
    {
        // Eight bubbles make a full row of six at x -5 to 5 and y 2.7, then a row of two at x -1
        // and 1 and y 1.
        var (row, column) = Math.DivRem(i, BubblesInARow);
        var inRow = Math.Min(count - row * BubblesInARow, BubblesInARow);
        return new Vector2((column - (inRow - 1) / 2f) * 2, 2.7f - row * 1.7f);
    }

    // In two rows, one below the other: so the eye sees pairs.
    static Vector2 ThingPlace(int i, int count)
    {
        // An odd count leaves the last place below empty: seven things take four columns, four
        // above and three below. From seven columns on, the spacing shrinks below 1.75 to keep
        // within WidestRow. The count must be at least 1, or the division fails.
        var columns = (count + 1) / 2;
        var (row, column) = Math.DivRem(i, columns);
        var width = Math.Min(1.75f, WidestRow / columns);
        return thingsPlace + new Vector2((column - (columns - 1) / 2f) * width, -1.5f * row);
    }
}
