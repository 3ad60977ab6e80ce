using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>The rain forest. Birds gossip, and the sloth needs its time.</summary>
[Scene("WorldBrazilAmazon")]
public sealed class Amazon() : WorldScreenController(picture, "GameFroggie")
{
    const float SecondsToHearing = 0.2f;

    static readonly WorldPicture picture = new(AmazonWorld.Scene, flying: ["toucan"]);

    protected override string Air => "pond-loop";

    protected override Vector2 FreePlace => Screen.Spot(1180, 745);

    /// <summary>The frogs' game is one for the ears, so Pellix asks for silence first.</summary>
    public override bool OnGameLoading()
    {
        base.OnGameLoading();
        if (BuiltIn.Find<Template>("QuietScreen") is not { } quiet)
            return false;
        KeepStill();
        // The world has faded out, and he is to be heard.
        AudioMixerHandler.instance.FadeAudio(FadeEffect.fadeIn, SecondsToHearing);
        quiet.CopyWhenReady().Forget(this);
        return true;
    }

    protected override void Cast()
    {
        Falling(Weather.Leaves([Colour.Leaf, Colour.Moss]));
        When("macaws", () => Swing("macaws"));
        When("toucan", () => Wake("macaws"), () => Roam("toucan", 4, (1200, 600), (600, 500), (1100, 250)));
        When("sloth", () => Glide("sloth", 70, seconds: 7));
        When("pink dolphin", () => Swim(), () => Hop("pink dolphin", 2, 1.8f));
        When("guarana", () => Shake("guarana"));
        When("capybara", () => Throw(ParticleKind.Hearts, "capybara"));

        Beat Swim() => Wait.All(Glide("pink dolphin", 620, -60, 5), Throw(ParticleKind.Splash, "pink dolphin"));
    }
}
