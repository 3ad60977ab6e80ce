/*
 * Checks when particles are thrown, where they stay and when they and their waiters come to an
 * end. The tests play a Rehearsal for set times, then count bits, look for their colour or ask
 * whether the awaited play is over. Most bits here are motionless, two units wide and live two
 * seconds, so counts and places can be worked out by hand.
 */
using static Corvanta.Stage.Tests.Studio;

namespace Corvanta.Stage.Tests;

public sealed class ParticleTests
{
    static readonly ParticleKind still = new([PaperBits.Dot], [Red])
    {
        Speed = (0, 0),
        Size = (2, 2),
        Lifetime = (2, 2),
    };

    [Fact]
    public void They_come_at_their_rate_for_their_duration_in_game_time()
    {
        using var show = new Rehearsal();
        var particles = Put(new Particles(still with { Burst = 3, Rate = 10.5f, Duration = 1 }));
        var playing = particles.Play();
        Clock.Scale = 0;
        show.Play(5);
        Assert.Equal(3, particles.Count);

        Clock.Scale = 1;
        show.Play(1.5f);

        // Three from the burst and ten whole ones from a rate of 10.5 over one second; none has
        // reached its two seconds yet.
        Assert.Equal(13, particles.Count);
        Assert.InRange(show.PlayUntil(() => playing.IsOver), 85, 92);
    }

    [Fact]
    public void Detached_bits_stay_where_they_were_thrown_outlive_their_parent_and_then_go()
    {
        using var show = new Rehearsal();
        var rocket = new StageObject("rocket");
        var trail = Put(new Particles(still with { Rate = 30 }) { PlaysByItself = true }, -2, 1, rocket);
        show.Play(0.5f);

        // The order matters: stopping ends the supply, and detaching must come before the parent
        // is destroyed. Bits that followed the rocket's jump of 5 would show at 2.7 instead of
        // -2.3.
        trail.Stop();
        rocket.Position = new Vector3(5, 0, 0);
        trail.Detach();
        rocket.Destroy();
        show.Play(0.5f);

        Sees((-2.3f, 1, Red), (2.7f, 1, Bare));
        show.PlayUntil(() => trail.IsDestroyed, atMost: 2);
    }

    [Fact]
    public void A_burst_ends_by_itself_and_leaves_the_dice_of_the_game_alone()
    {
        Assert.Equal(NextThrow(burst: false), NextThrow(burst: true));

        // Gives the next random number after a run with or without a burst. The two runs agree
        // only if each show starts its dice alike and the particles draw none from them.
        static float NextThrow(bool burst)
        {
            using var show = new Rehearsal();
            var beat = burst ? Particles.Burst(ParticleKind.Sparkles, Vector2.One) : Wait.Frame;
            show.PlayUntil(() => beat.IsOver, atMost: 3);
            Assert.Empty(Find.Objects());
            return Chance.Value;
        }
    }

    [Fact]
    public void Hiding_them_lets_a_waiter_go_on()
    {
        using var show = new Rehearsal();
        var particles = Put(new Particles(ParticleKind.Bubbles));
        var playing = particles.Play();
        show.Play(1);

        particles.Object.IsOn = false;

        Assert.True(playing.IsOver && particles.Play().IsOver);
    }
}
