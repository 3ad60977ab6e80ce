using Corvanta.Look.Screens;
using Corvanta.Origins.Tests.Children;

namespace Corvanta.Origins.Tests.Kit;

public sealed class ZoreTests : ClassicTest
{
    [Fact]
    public void Zore_cover_a_picture_until_they_are_blown_away()
    {
        var zore = Cover(BedtimeScenery.Moon);
        Game.Show.Play(2);
        Assert.InRange(Swarms(zore).Sum(swarm => swarm.Count), 8, 100);

        zore.BlowAway();
        Game.Show.Play(0.3f);
        Game.Show.Play(2);
        Assert.All(Swarms(zore), swarm => Assert.False(swarm.IsPlaying));

        zore.Reset();
        Game.Show.Play(0.5f);
        Assert.Contains(Swarms(zore), swarm => swarm.Count > 0);
    }

    [Fact]
    public void Sparkles_that_stay_are_not_blown_away()
    {
        var zore = Cover(BedtimeScenery.Moon);
        zore.SetEffectType(EffectType.OnlyResidual);
        zore.BlowAway();
        Game.Show.Play(3);
        Assert.Contains(Swarms(zore), swarm => swarm.IsThrowing);
    }

    [Fact]
    public void Where_there_is_no_picture_there_are_no_zore() => Assert.Empty(Swarms(Cover(null)));

    static IEnumerable<Particles> Swarms(ApplyZorePFXToSprite zore) =>
        zore.Object.Children.Select(child => child.Need<Particles>());

    ApplyZorePFXToSprite Cover(Sprite? sprite)
    {
        Game.Show.Write("WorldPond", () => { }, [BedtimeScenery.DuskSheet, .. ApplyZorePFXToSprite.Needs]);
        Game.Show.Open("WorldPond");
        var factoid = new StageObject("Factoid");
        factoid.Add(new SpriteRenderer(sprite));
        var zore = factoid.Add(new ApplyZorePFXToSprite());
        zore.Initialize();
        zore.Initialize();
        return zore;
    }
}
