/*
 * Plays a short scene for what a frog has just eaten. Feed calls Taste after Catch, and Taste
 * picks the scene by flavour and waits for it to end. A scene gets the eater, and its friend if
 * both take part. Those that move a frog bring it back to its OriginalPosition, and those that
 * change its shadow, order or colour set them again, because the next round starts from there.
 */
using Sounds = Corvanta.Games.Animals.Frogs.FroggieAudioDB;

namespace Corvanta.Games.Animals.Frogs;

/// <summary>What a firefly tastes of. Whoever has seen it once knows it by its light.</summary>
enum Flavour
{
    /// <summary>
    /// The names of these members are also the keys under which Feed notes the eater and Cast
    /// recalls it. Rename one, and a meal noted under the old name is no longer found.
    /// </summary>
    Loud,
    Hot,
    Fizzy,
    Airy,
    Springy,
    Ticklish,
}

// No frog can keep to itself what it has eaten.
public sealed partial class GameFroggie
{
    const int Puffs = 4;

    static readonly Vector2 overEyes = new(-0.12f, 0.32f);
    static readonly Rgba glowing = "#FF9C84";
    static readonly ParticleKind steam = ParticleKind.Dust with { Gravity = -5, Lifetime = (0.7f, 1.1f) };
    static readonly ParticleKind shakenLeaves = ParticleKind.Leaves with { Burst = 40, Area = new Vector2(14, 1.5f) };
    static readonly ParticleKind fizz = ParticleKind.Bubbles with { Rate = 0, Burst = 9, Speed = (1, 3) };

    /// <summary>
    /// Ticklish comes under the last arm, and so would a new flavour until it is given a scene of
    /// its own.
    /// </summary>
    Story Taste(Frog frog, Flavour flavour)
    {
        var friend = frog == mrs ? mr : mrs;
        yield return Wait.For(
            flavour switch
            {
                Flavour.Loud => Trumpet(frog, friend),
                Flavour.Hot => CoolDown(frog),
                Flavour.Fizzy => Hiccup(frog, friend),
                Flavour.Airy => Whizz(frog, friend),
                Flavour.Springy => Bounce(frog, friend),
                _ => Giggle(frog, friend),
            }
        );
    }

    // So small a firefly, and so large a noise.
    Story Trumpet(Frog frog, Frog friend)
    {
        // Kept to be waited for at the end, so that noise, leaves and friend can join in while it
        // plays. The trumpet sounds after 0.5 s, as the mouth is opening.
        var blast = frog.Actor.Play("trumpet");
        yield return Wait.Seconds(0.5f);
        Sounds.Trumpet.Play();
        Particles.Burst(shakenLeaves, Pond.Bait + Vector2.UnitY);
        friend.Actor.Play("surprise");
        // Pushes the friend outwards, away from the blast: Mr. Frog to the right, Mrs. Frog to the
        // left.
        friend.Punch(new Vector2(friend == mr ? 0.8f : -0.8f, 0), 0.9f, vibrato: 3);
        foreach (var fly in flies)
            fly.NudgeBy(new Vector2(0, 0.9f), 0.45f).Eased(Ease.OutQuad).ThereAndBack();
        yield return blast;
    }

    // Into the pond! What comes up again wears a water lily.
    Story CoolDown(Frog frog)
    {
        var (home, actor) = (frog.OriginalPosition.AsVector2(), frog.Actor);
        actor.TintTo(glowing, 0.4f);
        actor.Play("hot");
        Sounds.Steams.Play();
        Say(frog == mrs ? Sounds.HotFemale : Sounds.HotMale);
        // Four puffs at 0.35 s make 1.4 s of hopping about before the jump.
        for (var puff = 0; puff < Puffs; puff++)
        {
            Particles.Burst(steam, frog.Mouth + new Vector2(0, 1.7f));
            yield return Wait.Seconds(0.35f);
        }
        // Less than half as far out as the frog's own place: from x 4 it would jump to 1.8, on its
        // own side.
        var pool = new Vector2(0.45f * home.X, Pond.Waterline);
        actor.HasShadow = false;
        yield return frog.JumpTo(pool, 2.6f, 0.7f);
        Splash(pool);
        yield return frog.MoveYTo(Pond.Depth, 0.3f);
        Particles.Burst(fizz, pool);
        // Colour, motion and lily are changed while the frog is down at Pond.Depth. "hot" loops,
        // so "idle" is needed to end it.
        actor.Colour = Rgba.White;
        actor.Play("idle");
        actor.Pin("hat").Put("Lily", new SpriteRenderer(Pond.Lily) { Order = Pond.Frogs + 1 }, overEyes).Sized(0.6f);
        yield return Wait.Seconds(0.9f);
        Splash(pool);
        yield return frog.JumpTo(home, 3, 0.8f);
        actor.HasShadow = true;
        yield return actor.Play("cheer");
    }

    static void Splash(Vector2 place)
    {
        Sounds.Dives.Play();
        Particles.Burst(ParticleKind.Splash with { Burst = 40 }, place);
    }

    // It is catching.
    static Story Hiccup(Frog frog, Frog friend)
    {
        // The eater hiccups twice before the friend catches it. The five take 5 * 0.65 = 3.25 s.
        foreach (var who in (Frog[])[frog, frog, friend, frog, friend])
        {
            Sounds.Ignore.Play();
            who.Actor.Play("hiccup");
            Particles.Burst(fizz, who.Mouth);
            yield return Wait.Seconds(0.65f);
        }
    }

    // Like a balloon that somebody has let go.
    static Story Whizz(Frog frog, Frog friend)
    {
        var (home, actor) = (frog.OriginalPosition.AsVector2(), frog.Actor);
        Sounds.Swells.Play();
        // "swell" holds its last pose, so the tummy stays round until "whizz" takes over.
        yield return actor.Play("swell");
        Sounds.Whizzes.Play();
        (actor.HasShadow, actor.Order) = (false, Pond.Front + 1);
        actor.Play("whizz");
        friend.Actor.Play("surprise");
        // The x values are shares of home.X, which makes the flight of one frog the mirror image
        // of the other's. The last point is home itself, so it lands where it sat.
        yield return frog.MoveAlong(
            [new(-0.4f * home.X, 1), new(-1.3f * home.X, -0.4f), new(0, -2.4f), new(1.3f * home.X, 0.6f), home],
            2.2f
        );
        (actor.HasShadow, actor.Order) = (true, Pond.Frogs);
        Splash(home);
        actor.Play("idle");
        yield return actor.Play("surprise");
    }

    // Whoever lands sends the other one up, and each time higher.
    static Story Bounce(Frog frog, Frog friend)
    {
        // The eater takes leaps 0, 2 and 4, the friend 1 and 3. The height goes from 1 to 3 and
        // the time from 0.45 to 0.69 s.
        for (var leap = 0; leap < 5; leap++)
        {
            var who = leap % 2 == 0 ? frog : friend;
            Sounds.Springs.Play();
            who.Actor.Play("hiccup");
            yield return who.JumpTo(who.OriginalPosition, 1 + 0.5f * leap, 0.45f + 0.06f * leap);
            Particles.Burst(ParticleKind.Splash, who.OriginalPosition.AsVector2());
        }
    }

    // It crawls about in there, and giggling is catching, too.
    static Story Giggle(Frog frog, Frog friend)
    {
        foreach (var who in (Frog[])[frog, friend])
        {
            Sounds.Giggles.Play();
            who.Actor.Play("giggle");
            Particles.Burst(ParticleKind.Hearts with { Burst = 3 }, who.Mouth + Vector2.UnitY);
            yield return Wait.Seconds(0.8f);
        }
        Sounds.Giggles.Play();
        // The friend starts 0.8 s after the eater and giggles for 1.9 s, to 2.7 s; the waits add
        // up to the same, 0.8 + 0.8 + 1.1.
        yield return Wait.Seconds(1.1f);
    }
}
