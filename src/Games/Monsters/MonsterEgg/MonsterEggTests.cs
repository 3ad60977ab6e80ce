using Corvanta.Game.Tests;

namespace Corvanta.Games.Monsters.MonsterEggGame;

public sealed class MonsterEggTests
{
    static MonsterEgg Game => Find.First<MonsterEgg>()!;

    [Fact]
    public void The_word_that_is_said_is_the_one_whose_eggs_have_just_hatched()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Monster Egg", row => row.Competency == "Phoneme Segmentation");
        var words = Game.Taught.Select(word => word.Wanted).ToList();
        List<Young> free = [];
        List<(string Said, string Hatched)> told = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(Temper.Clever);

        Assert.Equal(words.Select(word => (word.Text, word.Text)), told);

        void Look()
        {
            free.AddRange(Find.All<Young>().Where(young => young.Object.IsActive && !free.Contains(young)));
            var letters = string.Concat(free.Select(young => young.Text));
            foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                if (letters != "" && words.Find(word => word.Audio == playback.Clip) is { } word)
                    if (!told.Exists(each => each.Said == word.Text))
                        told.Add((word.Text, letters[told.Sum(each => each.Hatched.Length)..]));
        }
    }

    [Theory]
    [InlineData("Monster Egg")]
    [InlineData("Monster's Egg F&F2")]
    public void Eggs_that_were_laid_before_the_child_was_called_away_lie_there(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        game.Show.LetPlay(Temper.Clever, until: () => Laid().Count == 2);
        var laid = Laid();

        game.Open(scene);
        game.Show.PlayUntil(() => Find.All<Egg>().Exists(egg => !egg.IsHome && egg.Object.IsActive), atMost: 20);

        Assert.Equal(laid, Laid());

        static List<string> Laid() => [.. Find.All<Egg>().Where(egg => egg.IsHome).Select(egg => egg.Text).Order()];
    }

    /// <param name="others">To so many places it is sent by taps that want another one.</param>
    [Theory]
    [InlineData("Monster Egg", 1, Temper.Tapping, "1")]
    [InlineData("Monster's Egg F&F2", 1, Temper.Clever, "1")]
    [InlineData("Monster Egg", 2, Temper.Clever, "0.67")]
    public void Who_listens_to_an_egg_and_a_place_knows_it_and_a_guess_counts_like_an_error(
        string scene,
        int others,
        Temper child,
        string accuracy
    )
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, change: row => row.GameFunction.SetCurrentData("T"));
        var finger = new Finger(game.Show);
        var egg = WaitForEgg(game);

        foreach (var place in Find.All<Place>().Where(place => !place.Takes(egg)).Take(others))
        {
            finger.Tap(egg);
            game.Show.Play(1.5f);
            finger.Tap(place);
            game.Show.Play(3);
        }
        game.Show.LetPlay(child, until: () => Game.Done.Count == 1);

        Assert.Equal((0, accuracy), (Game.Errors, Game.Analytics.Questions[0].Accuracy));
    }

    [Fact]
    public void A_tap_that_sends_the_egg_to_its_place_does_not_have_the_word_said()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Monster Egg", row => row.Competency == "Phoneme Segmentation");
        var finger = new Finger(game.Show);
        var egg = WaitForEgg(game);
        // The guide has its say first.
        game.Show.Play(6);
        finger.Tap(egg);
        game.Show.Play(1.5f);

        finger.Tap(Find.All<Place>().First(place => place.Takes(egg)));
        game.Show.PlayUntil(() => egg.IsHome || IsWordHeard(), atMost: 5);

        Assert.False(IsWordHeard());

        static bool IsWordHeard()
        {
            foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                if (playback.Clip == Game.Taught.First().Wanted.Audio)
                    return true;
            return false;
        }
    }

    [Fact]
    public void After_three_wrong_places_the_egg_finds_its_own()
    {
        using var game = new GameRehearsal();
        game.Open("Monster Egg");
        var finger = new Finger(game.Show);
        var egg = WaitForEgg(game);
        var wrong = Find.All<Place>().First(place => !place.Takes(egg));

        for (var miss = 0; miss < 3; miss++)
        {
            finger.Drag(egg.Object, wrong.Object);
            game.Show.PlayUntil(() => !InputController.InputAvailable);
            game.Show.PlayUntil(() => InputController.InputAvailable);
            Assert.False(egg.IsHome);
        }

        game.Show.PlayUntil(() => egg.IsHome, atMost: 130);
    }

    [Fact]
    public void Twins_may_change_their_places()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Monster Egg", row => row.Competency == "Phoneme Segmentation", set: ["dad"]);
        var finger = new Finger(game.Show);

        foreach (var place in new[] { 2, 0 })
        {
            var egg = WaitForEgg(game);
            while (egg.Text != "d")
            {
                finger.Drag(egg.Object, Find.All<Place>().First(each => each.Takes(egg)).Object);
                game.Show.PlayUntil(() => egg.IsHome);
                egg = WaitForEgg(game);
            }
            finger.Drag(egg.Object, Find.All<Place>()[place].Object);
            game.Show.PlayUntil(() => egg.IsHome, atMost: 2);
        }
    }

    static Egg WaitForEgg(GameRehearsal game)
    {
        Egg? Waiting() => Find.All<Egg>().Find(egg => !egg.IsHome && egg.Object.Position.AsVector2() == egg.Nest);
        game.Show.PlayUntil(() => Waiting() != null);
        return Waiting()!;
    }
}
