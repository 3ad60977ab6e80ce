/*
 * Plays the scenes around a finished pond: its visitors, the test by the skunk, and the jump into
 * the water. TestDam begins with Welcome for the third pond, brings the skunk, waits for the
 * child's tap and lets LetOneGo shake everything. JumpIn relies on that skunk and finds it by
 * name, so it has to come later. A story goes on after each thing it yields, while whatever it
 * starts without yielding runs beside it; many of the waits are measured to fit such movements.
 * The dam, the two beavers and the view are shared with the rest of the game.
 */
using Sounds = Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

// Somebody finds each new pond. The last dam is tested, by the skunk; and then all of them jump in.
public sealed partial class GameDamBeavers
{
    /// <summary>
    /// Sizes for ZoomTo; the smaller one is nearer.
    /// </summary>
    const float CloseUp = 3.6f;
    const float Panning = 1;
    const float Whole = 5;

    // The sky goes on above for as far as the view is shaken.
    static readonly Vector2 overPond = new(-0.6f, 1.25f);
    static readonly ParticleKind fallingLeaves = ParticleKind.Leaves with { Burst = 30, Area = new Vector2(14, 1) };

    /// <summary>
    /// The request that is running or ran last, kept so that a repeat or the tap can stop it. Null
    /// until AskForSkunk is first called.
    /// </summary>
    Routine? asking;

    // Ducks come to the first pond, fish to the second, and Pellix sails the third.
    Story Welcome(int pond)
    {
        switch (pond)
        {
            case 0:
                Sounds.Quack.Play();
                // They set off together, and the scene goes on when all have arrived.
                yield return Wait.All([.. Enumerable.Range(0, 3).Select(SendDuck)]);
                break;
            case 1:
                for (var jump = 0; jump < 4; jump++)
                {
                    // Not waited for, so the leaps overlap: each takes 0.8 seconds, and the next
                    // begins after 0.45. They start at -2.5, -0.3, 1.9 and 4.1.
                    StartRoutine(LeapFish(-2.5f + 2.2f * jump));
                    yield return Wait.Seconds(0.45f);
                }
                // The last leap began 0.45 seconds ago and needs 0.35 more.
                yield return Wait.Seconds(0.5f);
                break;
            default:
                PutPellixAboard();
                yield return Wait.Seconds(1.2f);
                break;
        }
    }

    // The smallest comes last.
    Beat SendDuck(int number)
    {
        var duck = dam!.Object.Put("Duck", new SpriteRenderer(Valley.Duck) { Order = Valley.InPond });
        // Sizes 0.95, 0.75 and 0.55.
        duck.Sized(0.95f - 0.2f * number).With(new Visitor(dam, Valley.Levels[0], () => Sounds.Quack.Play()));
        // Start and goal shift by the same 1.3 for each duck. All swim 15.1 units in the same time
        // and so keep their distance.
        duck.Object.Position = new Vector3(-9.5f - 1.3f * number, dam.Level, 0);
        return duck.MoveXTo(5.6f - 1.3f * number, 3.2f).Eased(Ease.InOutSine);
    }

    Story LeapFish(float x)
    {
        var surface = dam!.Level - 0.7f;
        var fish = dam.Object.Put("Fish", new SpriteRenderer(Valley.Fish) { Order = Valley.InPond }, new(x, surface));
        Sounds.Plop.Play();
        Particles.Burst(ParticleKind.Splash, new Vector2(x, surface + 0.4f));
        // Nose up at 55 degrees and, after the turn by -110, down at -55. The turn lasts as long
        // as the leap, so the fish follows its arc.
        fish.Object.LocalAngle = 55;
        fish.TurnBy(-110, 0.8f).Eased(Ease.Linear);
        yield return fish.JumpTo(new Vector2(x + 1.9f, surface), 1.7f, 0.8f);
        Particles.Burst(ParticleKind.Splash, new Vector2(x + 1.9f, surface + 0.4f));
        Sounds.Plop.Play();
        fish.Object.Destroy();
    }

    void PutPellixAboard()
    {
        var boat = dam!.Object.Child("Boat")!;
        boat.ScaleTo(1.35f, 0.6f).Eased(Ease.OutBack);
        // As a child of the boat he grows along with it. The boat must already be there under the
        // dam.
        var pellix = boat.Put("Pellix", new Actor(Pellix.Front) { Order = Valley.InPond - 1 }, new(-0.46f, 0.08f));
        pellix.HasShadow = false;
        pellix.Sized(0.58f).Play("pop");
        Sounds.Toot.Play();
    }

    Story TestDam()
    {
        Guide.IsHeldBack = true;
        yield return Wait.For(Welcome(2));
        dam!.FoldSigns();
        LookAt(overPond, CloseUp, Panning);
        barbara.Play("whistle");
        // Waited for, so the steps are heard after the whistle.
        yield return Sounds.Whistle.Play();
        Sounds.SkunkSteps.Play();
        var place = new Vector2(0.9f, dam.Top);
        // It starts at 9.4 on the right, at the height of the wall, and hops to its place from
        // there.
        var actor = Put("Skunk", new Actor(BeaverPuppets.Skunk) { Order = Valley.OnWall }, place with { X = 9.4f });
        var skunk = new Toy(() => Sounds.Giggle.Play());
        actor.Sized(1.15f).With(skunk);
        yield return actor.JumpTo(place, 0.5f, 1.5f, hops: 5);
        AskForSkunk();
        // The same method asks now and is handed over as the task, so a repeated request handles
        // the pegs in the same way.
        NameTask(AskForSkunk);
        yield return LeaveToChild(skunk.Tap(), () => Hand.Tap(skunk));
        // The tap may come in the middle of the sentence. Left running, the request would go on to
        // put pegs on by itself later.
        asking!.Stop();
        yield return Wait.For(LetOneGo(actor));
        yield return Say(Sounds.Phew);
    }

    // They know him: nobody talks with a peg on the nose, and nobody waits for him without.
    Beat AskForSkunk()
    {
        // Two requests at once would take off each other's pegs.
        asking?.Stop();
        return asking = StartRoutine(Asking());

        Story Asking()
        {
            // The pegs are off while it is said and back on for the wait.
            TakePegs();
            yield return Say(Sounds.TapTheSkunk);
            PutPegs();
        }
    }

    void PutPegs()
    {
        // A beaver with a peg is passed over, so this can be called again without a second peg or
        // knock. The peg is found by its name, here and in TakePegs.
        foreach (var beaver in (Actor[])[barbara, frank])
            if (beaver.Pin("head").Child("Peg") == null)
            {
                var peg = new SpriteRenderer(Timber.Peg) { Order = beaver.Order + 1 };
                beaver.Pin("head").Put("Peg", peg, new Vector2(0, 0.4f)).PunchScale(0.4f, 0.4f, vibrato: 5);
                Sounds.Knock.Play();
            }
    }

    void TakePegs()
    {
        foreach (var beaver in (Actor[])[barbara, frank])
            beaver.Pin("head").Child("Peg")?.Destroy();
    }

    /// <summary>
    /// Starts both movements and returns at once; the caller goes on while the view travels.
    /// </summary>
    void LookAt(Vector2 place, float size, float seconds)
    {
        view.MoveTo(place, seconds).Eased(Ease.InOutSine);
        view.ZoomTo(size, seconds).Eased(Ease.InOutSine);
    }

    // Everything shakes, all hold their noses, and the dam stands.
    Story LetOneGo(Actor skunk)
    {
        // A tap during the request finds the noses bare.
        PutPegs();
        skunk.Play("lift");
        yield return Wait.Seconds(0.6f);
        Sounds.Skunked.Play();
        view.Shake(0.14f, 1.3f, vibrato: 14);
        var behind = skunk.Object.Position.AsVector2() + new Vector2(0.7f, 0.6f);
        // One puff each 0.12 seconds. A cloud grows for 1.2 seconds, drifts for 2.4, mostly to the
        // left, and then shrinks.
        for (var puff = 0; puff < 6; puff++)
        {
            var cloud = Put("Stink", new SpriteRenderer(Timber.Stink) { Order = Valley.InHand }, behind).Object;
            cloud.LocalScale = new Vector3(0.1f);
            cloud.ScaleTo(Chance.Range(0.8f, 1.5f), 1.2f).Eased(Ease.OutCubic);
            cloud.MoveBy(new Vector2(Chance.Range(-7.5f, 1.5f), Chance.Range(0.3f, 2.6f)), 2.4f).Eased(Ease.OutQuad);
            // Later puffs last longer: the first is gone after 2.7 seconds, the sixth 3.45 after
            // it appeared. The story does not wait for them, so each cloud removes itself.
            cloud.ScaleTo(0, 0.5f).After(2.2f + 0.15f * puff).Then(cloud.Destroy);
            yield return Wait.Seconds(0.12f);
        }
        Particles.Burst(fallingLeaves, new Vector2(0, 4.5f));
        barbara.Play("surprise");
        frank.Play("surprise");
        yield return Wait.Seconds(1.6f);
        skunk.Play("idle");
        TakePegs();
    }

    Story JumpIn()
    {
        LookAt(default, Whole, Panning);
        // The list has to be back before its tick is put on, and gone before the view returns to
        // the pond.
        yield return list.ComeBack();
        yield return Wait.For(PutTick());
        list.Shine();
        yield return Say(Sounds.ListIsFull);
        yield return list.Leave();

        LookAt(overPond, CloseUp, Panning);
        // The order counts: the first two are the beavers, and the number sets both place and
        // depth.
        Actor[] swimmers = [barbara, frank, Find.Named("Skunk")!.Need<Actor>()];
        Sounds.AllJump.Play();
        foreach (var (number, swimmer) in swimmers.Index())
        {
            // The skunk is small, and wants to look over the wall, too.
            var depth = number < 2 ? 0.95f : 0.35f;
            // They land at -4.6, -1.9 and 0.8, and set off 0.35 seconds apart without waiting for
            // one another.
            StartRoutine(Dive(swimmer, new Vector2(-4.6f + 2.7f * number, dam!.Top - depth)));
            yield return Wait.Seconds(0.35f);
        }
        // The last one jumped 0.35 seconds ago and flies for one, so the confetti comes about a
        // quarter of a second after its splash.
        yield return Wait.Seconds(0.9f);
        Particles.Burst(ParticleKind.Confetti, new Vector2(0, 2));
        // Thanks are for a child who has placed at least one log without help.
        yield return Say(hasChildBuilt ? Sounds.Thanks : Sounds.WaterIsBack);
        yield return Wait.Seconds(1.2f);
    }

    // Up over the wall, and down behind it.
    static Story Dive(Actor swimmer, Vector2 place)
    {
        swimmer.Play("cheer");
        swimmer.ScaleTo(1.05f, 0.8f);
        var jump = swimmer.JumpTo(place, 3.2f, 1).Eased(Ease.Linear);
        // Just past the top of a jump that lasts one second. From here the swimmer is drawn in the
        // pond, behind the wall; any sooner and it would slip behind while still rising.
        yield return Wait.Seconds(0.55f);
        (swimmer.Order, swimmer.HasShadow, swimmer.FacesLeft) = (Valley.InPond + 1, false, false);
        // Waits for what is left of the jump, so that splash and sound meet the water.
        yield return jump;
        Sounds.BigSplash.Play();
        Particles.Burst(ParticleKind.Splash with { Burst = 34 }, place + new Vector2(0, 1.1f));
        swimmer.Play("splash");
    }
}
