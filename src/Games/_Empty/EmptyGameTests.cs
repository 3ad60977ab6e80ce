namespace Corvanta.Games.Empty;

public sealed class EmptyGameTests
{
    [Fact]
    public void The_bot_says_again_what_it_has_dreamt_of()
    {
        using var game = new GameRehearsal();
        game.Open("_Empty");
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<EmptyGame>()!.IsChoosing);
        game.Show.PlayUntil(() => !AudioHandler.IsCurriculumPlaying());

        new Finger(game.Show).Tap(Find.Named("Bot")!);

        game.Show.PlayUntil(AudioHandler.IsCurriculumPlaying, atMost: 1);
    }
}
