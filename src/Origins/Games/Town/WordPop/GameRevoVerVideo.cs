using Corvanta.LoadingScreens;
using Corvanta.Zadarid.LostCompass;

namespace Corvanta.Games.Town.WordPop;

/// <summary>The flight is over: Vodo lands on the meadow, and all of them take a rest.</summary>
[Scene("GameRevoVerVideo")]
public sealed class GameRevoVerVideo() : Film("RevoVerEnding")
{
    const float Ground = 1110;

    protected override IEnumerable<Asset> Needs => [.. base.Needs, Heavens.Sheet, .. PopPuppets.Bunnies, .. Vodo.Needs];

    protected override Story Tell()
    {
        NewPicture(Heavens.Backdrops[2], 1.2f, 960, 1000);
        var vodo = Picture.Put("Vodo", new Vodo(), Screen.Spot(-260, 240)).Sized(1.4f);
        yield return Wait.For(Pull());
        var telling = Telling();
        vodo.Play("wave");
        yield return vodo.MoveTo(Screen.Spot(960, 690), 2.4f).Eased(Ease.OutSine);
        yield return telling;

        telling = Telling();
        Sound("balloon-flutter");
        vodo.MoveXTo(vodo.Object.Position.X + 1.4f, 1.3f).Eased(Ease.InOutSine).ThereAndBack();
        yield return vodo.MoveYTo(Screen.Spot(0, Ground - 150).Y, 3).Eased(Ease.InOutSine);
        yield return telling;

        telling = Telling();
        yield return vodo.MoveYTo(Screen.Spot(0, Ground).Y, 0.3f).Eased(Ease.InQuad);
        Sound("bot-land");
        Particles.Burst(ParticleKind.Dust with { Area = new Vector2(3, 0.2f) }, vodo.Object.Position.AsVector2());
        vodo.PunchScale(new Vector2(0.12f, -0.2f), 0.7f, vibrato: 4);
        vodo.Play("surprise");
        yield return telling;

        telling = Telling();
        List<Actor> friends = [];
        foreach (var (side, bunny) in PopPuppets.Bunnies.Index())
        {
            Sound("spring-soft");
            friends.Add(PutActor(bunny, 960, Ground - 120, 1.5f, looks: "park"));
            yield return friends[^1].JumpTo(Screen.Spot(side == 0 ? 520 : 1400, Ground), 2, 0.8f);
            friends[^1].Play("cheer");
        }
        yield return telling;

        telling = Telling();
        Sound("bunnies-yay");
        friends.ForEach(bunny => bunny.Play("hop"));
        vodo.Play("cheer");
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(960, 700));
        yield return telling;

        telling = Telling();
        Sound("paper-fold");
        yield return vodo.Fold();
        yield return telling;

        telling = Telling();
        vodo.Play("sleep");
        foreach (var bunny in friends)
        {
            yield return bunny.JumpTo(Screen.Spot(bunny == friends[0] ? 700 : 1230, Ground), 0.4f, 0.7f);
            bunny.Play("sleep");
        }
        yield return telling;
    }

    // A journey that was interrupted leads on to its world.
    protected override void GoOn()
    {
        if (HeroPop.GoOn() is { } world)
            LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(world, LoadSceneWithCanvasFading.BLUE);
        else
            ProfileSceneSelector.LaunchProfileScene();
    }
}
