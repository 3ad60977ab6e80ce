/*
 * Plays the scenes on the beach around the dives. PutShore lays out sand, surf and an egg for each
 * question, Dive takes the turtle down into the sea, and GoAshore brings her back and seats her
 * companions in the surf. WakeBabies has the eggs hatched, and FallAsleep feeds the babies and
 * puts them to sleep. PutShore must come first, for the others use its eggs and its surface, and
 * Dive before GoAshore, since it makes the shadow. The rolls in the counter decide whether there
 * is counting and food.
 */
using Sounds = Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

// The beach, where eggs wait for a party.
public sealed partial class GameTurtleSwim
{
    const float BetweenHatchings = 2.4f;

    /// <summary>
    /// Dive lifts the surface by this much and GoAshore lowers it by the same, so the two moves
    /// must stay a pair.
    /// </summary>
    static readonly Vector2 outOfView = new(0, 0.8f);

    readonly List<Egg> eggs = [];
    /// <summary>
    /// Holds sand, surf and, once rolls were counted, the counting shell; FallAsleep darkens them
    /// together. PutShore relies on the sand being at 0 and the surf at 1.
    /// </summary>
    readonly List<SpriteRenderer> beach = [];
    StageObject shadow = null!;
    StageObject surface = null!;
    int timesToldOfEggs;

    void PutShore()
    {
        beach.Add(Put("Beach", new SpriteRenderer(Shore.Beach) { Order = Shore.Back }, Shore.Corner));
        beach[0].With(Sparkling(Sounds.Rustle));
        // If there are more eggs than nests, they go round again from the first nest.
        foreach (var (number, question) in Level.Questions.Take(LevelLength).Index())
            eggs.Add(Put("Egg", new Egg(number, question.Wanted), Shore.Nests[number % Shore.Nests.Length]));
        beach.Add(Put("Surf", new SpriteRenderer(Shore.Surf) { Order = Shore.Waves }, Shore.SurfPlace));
        beach[1].With(Sparkling(Sounds.Splash));
        surface = Put(
            "Surface",
            new SpriteRenderer(Shore.Surface) { Order = Shore.Waves + 1 },
            Shore.SurfacePlace
        ).Object;
        beach[1].MoveBy(new Vector2(0.5f, 0), 2.6f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    // She tells what it is all about; a tap leads on.
    Story Dive()
    {
        Guide.IsHeldBack = true;
        turtle.Actor.Order = Shore.Turtle;
        shadow = turtle
            .Object.Put("Shadow", new SpriteRenderer(Shore.Shadow) { Order = Shore.Nest - 1 }, new(0, -1))
            .Object;
        turtle.Actor.Play("cheer");
        // Counted from here, so that an earlier press doesn't cut the line short.
        var presses = Input.Presses;
        yield return Wait.Any(Say(Sounds.Intro), Wait.Until(() => Input.Presses > presses));
        FallSilent();

        turtle.Actor.Play("crawl");
        yield return turtle.MoveTo(Shore.Spot(560, 900), 0.8f);
        shadow.IsOn = false;
        Sounds.Dives.Play();
        turtle.TurnTo(-40, 0.8f);
        yield return turtle.JumpTo(Shore.Spot(820, 1170), 1.9f, 0.8f).Eased(Ease.InSine);
        Particles.Burst(ParticleKind.Splash with { Burst = 40 }, Shore.Spot(820, 1060));
        turtle.Actor.Order = Reef.Turtle;
        turtle.Actor.Play("swim");
        Sounds.ShoreAir.FadeOut(1.5f);
        Sounds.SeaAir.Play();
        view.MoveYTo(0, 1.9f).Eased(Ease.InOutSine);
        turtle.TurnTo(0, 1.9f).Eased(Ease.InQuad);
        // Her path takes 2.1 s and the view 1.9 s, so the view stands still by the time she is set
        // free.
        yield return turtle.MoveAlong([new Vector2(-1.2f, 3.4f), Reef.Start], 2.1f).Eased(Ease.OutSine);
        surface.MoveBy(outOfView, 0.5f);
        turtle.SetFree();
        Guide.IsHeldBack = false;
    }

    // Up to the light, and with a leap onto the sand.
    Story GoAshore()
    {
        Guide.IsHeldBack = true;
        turtle.TakeBack();
        surface.MoveBy(-outOfView, 0.5f);
        sea.Swim(24, Sea.Rushing);
        Light(Rgba.White, 1.5f);
        Sounds.ToTheLight.Play();
        turtle.Actor.Play("race");
        turtle.TurnTo(38, 0.8f);
        yield return turtle.MoveTo(new Vector2(0.5f, 1), 1).Eased(Ease.InOutSine);
        // The view starts up only after her first second of swimming, and goes on rising for 0.2 s
        // after she has begun her leap.
        view.MoveYTo(Shore.Height, 1.5f).Eased(Ease.InOutSine);
        yield return turtle.MoveTo(Shore.Spot(760, 1180), 1.3f).Eased(Ease.InSine);
        Sounds.Music.FadeOut(1.5f);
        Sounds.SeaAir.FadeOut(1.5f);
        Sounds.BirdsOfShore.Play();
        Sounds.Splash.Play();
        Particles.Burst(ParticleKind.Splash with { Burst = 40 }, Shore.Spot(760, 1060));
        turtle.Actor.Order = Shore.Turtle;
        turtle.TurnTo(0, 0.7f);
        yield return turtle.JumpTo(Shore.Spot(480, 850), 1.8f, 0.8f);
        shadow.IsOn = true;
        turtle.Actor.Play("crawl");
        yield return turtle.MoveTo(Shore.Resting, 0.7f);
        turtle.Actor.Play("idle");
        yield return Wait.For(GreetGuests());
    }

    // Who came along may not come ashore, and looks out of the surf.
    Story GreetGuests()
    {
        // Otherwise Friends would set each goal back to a place around the turtle in its next
        // update.
        friends.Enabled = false;
        foreach (var (number, guest) in friends.All.Index())
        {
            // Friends keeps at most six, so up to six places are needed here.
            var place = Shore.Guests[number];
            // It starts 2 units below its place, and rises because that place becomes its goal.
            guest.Object.Position = new Vector3(place - new Vector2(0, 2), guest.Object.Position.Z);
            guest.Object.Need<SpriteRenderer>().Order = Shore.Waves - 1;
            (guest.Goal, guest.Lag) = (place, 0.3f);
            guest.Object.Add(new Toy(guest.Answer));
            // This only ever shrinks: a guest twice as wide as the room is halved, a narrower one
            // keeps its size.
            guest.ScaleTo(Math.Min(1, Shore.RoomOfGuest / guest.Object.Need<SpriteRenderer>().LocalBounds.Width), 0.3f);
            Sounds.Splash.Play();
            Particles.Burst(ParticleKind.Splash, place);
            yield return Wait.Seconds(0.3f);
        }
        if (friends.All.Count > 0)
            yield return Say(Sounds.Guests);
    }

    Story WakeBabies()
    {
        yield return counter.Rolls > 0 ? Wait.For(CountRolls()) : Say(Sounds.WakeUp);

        // Until now a touched egg only knocked, for nobody was listening.
        foreach (var egg in eggs)
            (egg.Role, egg.Touched) = (CueRole.Wanted, Wake);
        TellOfEggs();
        yield return LeaveToChild(
            Wait.Until(() => eggs.TrueForAll(egg => egg.IsHatched)),
            () => Hand.Tap(eggs.Find(egg => !egg.IsHatched)!)
        );
        // Nobody is there to wake the others.
        foreach (var sleeper in eggs.Where(egg => !egg.IsHatched))
        {
            // The filter is asked anew at each step, so an egg that is touched awake during the
            // pause is passed over.
            sleeper.Role = CueRole.Toy;
            StartRoutine(sleeper.Hatch());
            yield return Wait.Seconds(BetweenHatchings);
        }
        yield return Wait.Seconds(BetweenHatchings);
    }

    // Told twice, the child needs no more words.
    protected override Beat? ShowTask() => timesToldOfEggs == 1 ? TellOfEggs() : null;

    /// <summary>
    /// WakeBabies brings the count to 1 and the first ShowTask after it to 2; from then on ShowTask
    /// gives null.
    /// </summary>
    Beat TellOfEggs()
    {
        timesToldOfEggs++;
        return Say(Sounds.TapAnEgg);
    }

    Story CountRolls()
    {
        var shell = Put("Shell", new SpriteRenderer(Shore.Counting) { Order = Shore.Back + 1 }, Shore.CountingPlace);
        var number = shell.Object.Put("Number", new TextRenderer("0", 1.9f), new Vector2(0, 1.78f));
        (number.Order, number.Colour) = (Shore.Back + 2, Colour.Coral);
        beach.Add(shell);
        Sounds.ShellRises.Play();
        shell.Object.LocalScale = new Vector3(1, 0.02f, 1);
        yield return shell.ScaleTo(1, 0.6f).Eased(Ease.OutBack);
        for (var roll = 1; roll <= counter.Rolls; roll++)
        {
            number.Text = $"{roll}";
            number.PunchScale(0.2f, 0.2f, vibrato: 5);
            // Takes are counted from 0, so roll 1 plays take 0.
            Sounds.RollCounted.FromTake(roll - 1).Play();
            yield return Wait.Seconds(0.16f);
        }
        yield return Say(Sounds.Gathered);
        // The shell goes to the place where Serve later takes its rolls from; the story doesn't
        // wait for it.
        shell.ScaleTo(0.62f, 0.8f);
        shell.MoveTo(Shore.CountedPlace, 0.8f).Eased(Ease.InOutSine);
    }

    void Wake(Egg egg)
    {
        if (egg.IsHatched)
            return;
        egg.Role = CueRole.Toy;
        Advance();
        // Runs on its own, so several eggs can be hatching at once.
        StartRoutine(egg.Hatch());
    }

    // A roll for each, and all of them are tired.
    Story FallAsleep()
    {
        foreach (var egg in eggs)
        {
            // Any total above 0 feeds everyone: two rolls still give each baby one.
            if (counter.Rolls > 0)
                StartRoutine(Serve(egg.Baby));
            yield return Wait.Seconds(0.2f);
        }
        // A serving takes 0.7 + 0.5 s and the last began 0.2 s ago, so it is over 0.6 s before the
        // shells shrink.
        yield return Wait.Seconds(1.6f);
        foreach (var egg in eggs)
            egg.Tidy();
        foreach (var sheet in beach)
            sheet.TintTo(Shore.Evening, 4);
        Sounds.Bedtime.Play();
        foreach (var egg in eggs)
        {
            egg.Baby.Play("sleep");
            yield return Wait.Seconds(0.25f);
        }
        Put("Zore", new EndingZoreParticles());
        yield return Say(Sounds.Nap);
        turtle.Actor.Play("sleep");
        yield return Wait.Seconds(1.5f);
    }

    Story Serve(Actor baby)
    {
        var roll = Put("Roll", new SpriteRenderer(Reef.Rolls.Random()) { Order = Shore.InFront }, Shore.CountedPlace);
        roll.TurnBy(360, 0.7f);
        yield return roll.JumpTo(baby.Object.Position.AsVector2() + new Vector2(0, 0.5f), 1.4f, 0.7f);
        Sounds.Munch.Play();
        baby.Play("eat");
        yield return roll.ScaleTo(0, 0.5f).Eased(Ease.InQuad);
        roll.Object.Destroy();
    }
}
