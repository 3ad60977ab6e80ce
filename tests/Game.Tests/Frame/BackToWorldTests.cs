using Corvanta.Zadarid;

namespace Corvanta.Game.Tests.Frame;

public sealed class BackToWorldTests
{
    [Fact]
    public void A_classic_game_leads_back_to_the_world_it_belongs_to()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", saved: "Wormy");
        Constants.CURRENT_SELECTED_WORLD = GameConstantsTrainer.COUNTRY_ORDER.ToList().IndexOf("Underground");
        game.Show.Play(5);

        Find.All<BackToWorld>().Single().Leave();

        game.Show.PlayUntil(() => Scenes.Active.Name == "WorldUnderground", atMost: 10);
        game.Show.PlayUntil(() => Find.All<Kit.Cover>().TrueForAll(cover => cover.Opening == 1), atMost: 6);
    }
}
