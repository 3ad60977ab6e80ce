using Sounds = Corvanta.Games.Toybox.TapTheHatGame.TapTheHatAudioDB;

namespace Corvanta.Games.Toybox.TapTheHatGame;

// It hops on its place, and then flies about or hides, until it has been caught three times.
public sealed partial class TapTheHat
{
    const float DashChance = 0.2f;
    const int Catches = 3;

    // Until a small finger has found it.
    const float Rest = 2.6f;

    // A finger comes to where it was a moment ago.
    const float NearMiss = 2.6f;

    const float AboveHead = 0.8f;

    // Under the stars and what was found before.
    const float HighestLetter = 2.6f;

    // In front of the audience, and low enough for its letters.
    static readonly Vector2 chaseArea = new(6, 2.4f);

    bool isOnItsWay;
    bool isChasing;
    bool isStartled;
    Tween? flight;

    // Where lessons are easy, it never hides.
    bool Flies => Lesson.Game.GamePlayDifficulty.Equals("Easy");

    Story Catch(Question question, int number)
    {
        Whisper(question);
        isChasing = true;
        // From the third time on the child knows.
        if (number < 2)
            Guide.Say(Moment.Paint);
        var tally = Put("Tally", new Tally(Catches));
        for (var caught = 1; caught <= Catches; caught++)
        {
            var deed = $"Catch {caught} of {number}";
            if (HasDone(deed))
            {
                tally.Fill(caught);
                continue;
            }
            var game = StartRoutine(
                caught == 1 ? HopAround()
                : Flies ? FlyAbout(number)
                : PopOut()
            );
            yield return AskForHero(PointAtHero);
            game.Stop();
            isOnItsWay = false;
            Hero.Halt();
            Sounds.BaseGame_HatMovingLoop.FadeOut(0.2f);
            tally.Fill(caught);
            Note(deed);
            if (caught < Catches)
                yield return Wait.For(SpitOut(question.Wanted));
        }
        isChasing = false;
        yield return Whisper(question);
        tally.Leave();
        yield return Wait.For(ComeToTheMiddle());
    }

    // Each lesson is a little faster than the one before.
    Story FlyAbout(int number)
    {
        for (var tilt = -15f; ; tilt = -tilt)
        {
            var speed = Chance.Value < DashChance ? 7 : 3.4f + 0.6f * number;
            var way = Route.Bezier(Hero.Object.Position, Somewhere(), Somewhere(), Somewhere());
            Sounds.BaseGame_HatMovingLoop.Play();
            Hero.TurnTo(tilt, 0.5f);
            yield return flight = Hero.MoveAlong(way, way.Length / speed).Eased(Ease.InOutSine);
            Sounds.BaseGame_HatMovingLoop.FadeOut(0.3f);
            Hero.TurnTo(0, 0.3f);
            yield return Wait.For(StayFor(Rest));
        }
    }

    bool IsNearMiss() =>
        Vector2.Distance(Input.InWorld, Hero.Middle) < NearMiss
        && Picking.Front(Input.Position)?.Object.IsWithin(Hero.Object) != true;

    // It has felt the finger, and stays where it is until the child has tried once more.
    void Startle()
    {
        isStartled = true;
        flight?.Kill();
        Wiggle();
        Particles.Burst(ParticleKind.Stars, Hero.Mouth);
    }

    // While the hand shows where to tap, it keeps still.
    Story StayFor(float seconds)
    {
        isOnItsWay = false;
        yield return Wait.Seconds(isStartled ? Rest : seconds);
        isStartled = false;
        yield return Wait.While(() => Hand.IsShowing);
        isOnItsWay = true;
    }

    static Vector3 Somewhere() =>
        new(Chance.Range(-chaseArea.X, chaseArea.X), Chance.Range(-chaseArea.Y, chaseArea.Y) - 1.4f, 0);

    Story PopOut()
    {
        for (var i = 0; ; i++)
        {
            dressing.Goes.Play();
            yield return Hero.FoldDown();
            // Felt by a finger as it vanished, it peeps out there once more.
            if (isStartled && i > 0)
                i--;
            foreach (var open in hideouts)
                open.Close();
            yield return Wait.Seconds(0.4f);
            if (i % hideouts.Length == 0)
                hideouts.Shuffle();
            var hideout = hideouts[i % hideouts.Length];
            Hero.Hide(hideout.At, Hideout.Inside);
            hideout.Open();
            dressing.Comes.Play();
            yield return Hero.FoldUp();
            yield return Wait.For(StayFor(Rest));
        }
    }

    // Caught high up, it comes down a little, so that its letter has room.
    Story SpitOut(StandardCurriculumData letter)
    {
        var highest = HighestLetter - AboveHead - Hero.Height;
        if (Hero.Object.Position.Y > highest)
            Hero.MoveYTo(highest, 0.4f);
        dressing.Gargles.Play();
        yield return Hero.Play("gargle");
        dressing.Gargles.FadeOut(0.2f);
        dressing.Spits.Play();
        Sounds.Finishing_Renamed_Generic_SFX_WipeUp.Play();
        Hero.Play("spit");

        var puff = Put("Puff", new Cloud(colours, Treats.Puff, new Vector2(1.6f, 1.2f)));
        puff.Write(letter.Text);
        yield return puff.FlyTo(Hero.Object.Position.AsVector2() + new Vector2(0, Hero.Height + AboveHead), Hero.Mouth);
        yield return puff.Read(letter.Audio);
        yield return Wait.Seconds(0.3f);
        Sounds.Finishing_Renamed_Generic_SFX_WipeDown.Play();
        yield return puff.FlyBack(Hero.Mouth);
        puff.Object.Destroy();
        Hero.Play("idle");
    }

    Story ComeToTheMiddle()
    {
        Sounds.Gingerbread_Man_Jump_TrayUp.Play();
        foreach (var hideout in hideouts)
            hideout.Close();
        yield return Wait.All(Guide.Say(Moment.Right), Hero.HopTo(dressing.Middle, 2, 0.7f));
        Hero.Play("idle");
    }
}
