using Corvanta.Game.Tests;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

public sealed class JumpingJelliesTests
{
    const int TapsForAnItem = 21;

    [Fact]
    public void However_much_a_child_taps_about_only_jellies_are_tries()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Jumping Jellies");

        game.Show.LetPlay(Temper.Tapping);

        Assert.InRange(Find.First<JumpingJellies>()!.Analytics.Questions[0].Attempts, 1, TapsForAnItem);
    }

    [Theory]
    [InlineData("Jumping Jellies", "Letter Sounds")]
    [InlineData("Jumping Jellies Ocean", "Number Recognition 1")]
    public void The_crowned_one_says_what_is_on_its_belly(string scene, string competency)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, row => row.Competency == competency);
        var items = Find.First<JumpingJellies>()!.Taught.Select(question => question.Wanted).ToList();
        HashSet<(string Said, string Shown)> heard = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(Temper.Clever);

        Assert.Equal(2, heard.Count);
        Assert.All(heard, static each => Assert.Equal(each.Said, each.Shown));

        void Look()
        {
            if (Find.First<BossJelly>()?.Object.AllInChildren<TextRenderer>().FirstOrDefault() is not { } belly)
                return;
            foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                if (playback.Time is > 0 and < 0.2f && items.Find(item => item.Audio == playback.Clip) is { } said)
                    heard.Add((said.Text, belly.Plain));
        }
    }

    [Fact]
    public void Before_anybody_is_popped_at_the_party_it_is_shown_who_is_wanted()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Jumping Jellies Fairytale");
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<JumpingJellies>()!.Guide.Phase == Moment.Play);

        game.Show.PlayUntil(() => Find.First<BigLetter>() != null, atMost: 10);

        var shown = Find.First<BigLetter>()!.Object.AllInChildren<TextRenderer>().Single().Plain;
        var wanted = Find.All<Jelly>().Where(jelly => jelly.Role == CueRole.Wanted).Select(jelly => jelly.Item!.Text);
        Assert.Equal([shown], wanted.Distinct());
    }

    [Fact]
    public void Who_chases_the_guests_of_the_party_plays_on()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Jumping Jellies Ocean");
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<JumpingJellies>()!.Guide.Phase == Moment.Play);
        game.Show.Play(5);

        var finger = new Finger(game.Show);
        finger.Press(Aim.World(-5, 4.4f));
        finger.MoveTo(Aim.World(5, 4.4f), frames: 600);
        finger.Release();
        game.Show.Play(3);

        Assert.NotEmpty(Find.All<Jelly>());
    }

    [Theory]
    [InlineData("Jumping Jellies", "Letter Sounds")]
    [InlineData("Jumping Jellies Ocean", "Number Recognition 1")]
    public void What_the_jellies_have_said_can_be_read_and_heard_on_the_wall(string scene, string competency)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, row => row.Competency == competency);
        var items = Find.First<JumpingJellies>()!.Taught.Select(question => question.Wanted).ToList();
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Stain>().Count == items.Count);
        game.Show.PlayUntil(() => !AudioHandler.IsCurriculumPlaying());

        foreach (var (stain, item) in Find.All<Stain>().Zip(items))
        {
            Assert.Equal(item.Text, stain.Object.AllInChildren<TextRenderer>().Single().Plain);
            new Finger(game.Show).Tap(stain.Object);
            game.Show.PlayUntil(() => IsHeard(item), atMost: 3);
        }

        static bool IsHeard(Item item)
        {
            foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                if (playback.Clip == item.Audio)
                    return true;
            return false;
        }
    }

    [Fact]
    public void Two_fingers_burst_two_jellies()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Jumping Jellies");
        var (one, another) = (new Finger(game.Show), new Finger(game.Show, 1));
        game.Show.PlayUntil(() => Find.First<Jelly>() is { IsAwaited: true });
        one.Tap(Find.First<Jelly>()!.Object);
        game.Show.PlayUntil(() => Find.All<Jelly>().Count(jelly => jelly.IsAwaited) == 4);
        game.Show.Play(1.2f);

        var (left, right) = (Find.All<Jelly>()[0], Find.All<Jelly>()[1]);
        one.Press(left.Object);
        another.Press(right.Object);

        game.Show.PlayUntil(() => left.IsDestroyed && right.IsDestroyed, atMost: 2);
        Assert.Equal(8, Find.All<Jelly>().Count(jelly => jelly.IsSmall));
    }

    [Fact]
    public void While_one_sits_in_the_light_another_can_be_burst()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Jumping Jellies");
        game.Show.PlayUntil(() => Find.First<Jelly>() is { IsAwaited: true });
        new Finger(game.Show).Tap(Find.First<Jelly>()!.Object);
        game.Show.PlayUntil(() => Find.All<Jelly>().Exists(jelly => jelly.IsCalm), atMost: 120);
        game.Show.Play(2.2f);

        var other = Find.All<Jelly>().Find(jelly => !jelly.IsCalm)!;
        new Finger(game.Show).Tap(other.Object);

        game.Show.PlayUntil(() => other.IsDestroyed, atMost: 2);
    }

    [Fact]
    public void A_finger_beside_the_sponge_wipes_as_well_and_it_never_rests_under_a_button()
    {
        using var game = new GameRehearsal();
        var (finger, sponge) = (new Finger(game.Show), WaitForSponge(game));

        finger.Press(sponge.Object);
        finger.MoveTo(Aim.World(7.4f, 4.5f), frames: 20);
        finger.Release();
        game.Show.Play(1);
        Assert.InRange(sponge.Object.Position.Y, 0, 3);

        for (var row = 4; row >= -3; row--)
        {
            finger.Press(Aim.World(-7, row));
            finger.MoveTo(Aim.World(7, row), frames: 60);
            finger.Release();
        }
        game.Show.PlayUntil(() => Find.First<ScreenSplat>() == null, atMost: 3);
    }

    [Fact]
    public void The_sponge_leaves_also_from_the_hand_that_has_wiped_the_last_of_it()
    {
        using var game = new GameRehearsal();
        var (finger, sponge) = (new Finger(game.Show), WaitForSponge(game));

        finger.Press(sponge.Object);
        for (var i = 0; Find.First<ScreenSplat>() != null; i++)
            finger.MoveTo(Aim.World(i / 8 % 2 == 0 ? 7 - i % 8 * 2 : i % 8 * 2 - 7, 4 - i / 8), frames: 3);
        finger.MoveTo(Aim.World(-3, 4), frames: 20);
        finger.Release();
        game.Show.Play(1);

        Assert.True(sponge.Object.Position.Y < -6, $"It still lies at {sponge.Object.Position}.");
    }

    // The curriculum's tables never ask for this, but a game may be opened with anything.
    [Fact]
    public void A_lesson_that_jellies_cannot_say_leads_back()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Jumping Jellies", change: row => row.Competency = "Sight Words 2");

        game.Show.PlayUntil(() => Find.First<JumpingJellies>() is not { Back.IsLeaving: false }, atMost: 10);
    }

    static Sponge WaitForSponge(GameRehearsal game)
    {
        game.OpenLesson("Jumping Jellies");
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<Sponge>() != null);
        game.Show.Play(3);
        return Find.First<Sponge>()!;
    }
}
