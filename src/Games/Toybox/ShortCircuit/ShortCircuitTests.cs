using Corvanta.Game.Tests;

namespace Corvanta.Games.Toybox.ShortCircuitGame;

public sealed class ShortCircuitTests
{
    readonly GameRehearsal game = new();

    [Theory]
    [InlineData("j-a-m", "r-ow-m-e", "r,ow")]
    [InlineData("wh-a-le", "r-ow-a-e", "r")]
    [InlineData("sh-ee-p", "igh-t-t", "t")]
    [InlineData("th-r-ee-s", "a-b", "")]
    [InlineData("s-i-t", "sh-o-p", "o,p")]
    [InlineData("w-i-g", "d-o-t", "d,t")]
    public void The_cupboard_has_room_for_new_sounds_only(string word, string other, string offered)
    {
        using var _ = game;

        var others = ShortCircuit.OthersFor(new Question(Word(word), [], [Word(other)]));

        Assert.Equal(offered, string.Join(',', others.Select(sound => sound.Text)));

        static StandardCurriculumData Word(string sounds) =>
            new(sounds, null, null, null)
            {
                Phonemes = [.. sounds.Split('-').Select(text => new StandardPhonemeData(text, null))],
            };
    }

    [Fact]
    public void After_three_misses_only_the_right_cog_is_left_and_goes_by_itself()
    {
        using var _ = game;
        var place = Miss(3, at: 0);

        game.Show.PlayUntil(() => Find.All<Cog>().Count == 1, atMost: 3);
        game.Show.PlayUntil(() => Find.All<Cog>().Exists(cog => cog.IsFixed), atMost: 25);
        Assert.True(place.Takes(Find.All<Cog>().Single(cog => cog.IsFixed)));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(3, false)]
    [InlineData(0, true)]
    public void Whatever_is_tried_after_three_misses_there_is_always_a_cog_to_go_on_with(float later, bool isRight)
    {
        using var _ = game;
        var place = Miss(3, at: 0);
        game.Show.Play(later);

        var right = Find.All<Cog>().First(place.Takes);
        new Finger(game.Show).Drag(right, isRight ? place : Find.All<Slot>().First(other => !other.Takes(right)));

        game.Show.LetPlay(Temper.Clever);
    }

    [Theory]
    [InlineData(0.6f)]
    [InlineData(1.2f)]
    public void Who_lets_a_cog_go_or_catches_it_as_the_others_fall_finds_it_on_its_peg(float later)
    {
        using var _ = game;
        var (place, last) = (Miss(2, at: 0), Find.All<Slot>()[^1]);
        var right = Find.All<Cog>().First(last.Takes);
        var finger = new Finger(game.Show);
        finger.Drag(Find.All<Cog>().First(cog => !place.Takes(cog)), place);
        game.Show.PlayUntil(() => !place.SlotActive, atMost: 2);
        game.Show.Play(later);

        finger.Drag(right, last);
        game.Show.Play(5);

        Assert.InRange(Vector3.Distance(last.Object.Position, right.Object.Position), 0, 0.1f);
    }

    [Fact]
    public void The_hand_takes_the_cog_that_was_pointed_out()
    {
        using var _ = game;
        var place = Miss(2, at: 2);

        game.Show.PlayUntil(() => Find.All<Cog>().Exists(cog => cog.Dragged), atMost: 60);
        Assert.True(place.Takes(Find.All<Cog>().Single(cog => cog.Dragged)));
    }

    [Fact]
    public void In_practice_no_peg_takes_another_cog_but_the_child_is_told_what_to_listen_for()
    {
        using var _ = game;
        Open("P");
        var place = Find.All<Slot>()[0];

        new Finger(game.Show).Drag(Find.All<Cog>().First(cog => !place.Takes(cog)), place);

        game.Show.PlayUntil(() => Find.First<ShortCircuit>()!.Guide.HasSaid(Moment.Miss), atMost: 2);
        Assert.True(place.SlotActive);
    }

    [Fact]
    public void What_is_left_in_the_cupboard_does_not_speak_into_the_finished_word()
    {
        using var _ = game;
        Open("T");
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Slot>().TrueForAll(slot => slot.Cog != null));
        var (first, left) = (Find.All<Slot>()[0].Cog!, Find.All<Cog>().First(cog => !cog.IsFixed));
        game.Show.PlayUntil(() => AudioHandler.IsSaying(first.Sound.Audio), atMost: 10);

        new Finger(game.Show).Tap(left);

        Assert.True(AudioHandler.IsSaying(first.Sound.Audio));
    }

    Slot Miss(int times, int at)
    {
        Open("T");
        var place = Find.All<Slot>()[at];
        var wrong = Find.All<Cog>().First(cog => !place.Takes(cog));
        for (var miss = 0; miss < times; miss++)
        {
            new Finger(game.Show).Drag(wrong, place);
            game.Show.PlayUntil(() => !place.SlotActive, atMost: 2);
            game.Show.PlayUntil(() => place.SlotActive);
            game.Show.Play(1);
        }
        return place;
    }

    void Open(string function)
    {
        game.OpenLesson(
            "Short Circuit",
            row => row.Competency == "Phoneme Segmentation",
            set: ["cat"],
            change: row => row.GameFunction.SetCurrentData(function)
        );
        game.Show.PlayUntil(() => Find.First<ShortCircuit>()!.Guide.HasSaid(Moment.Task));
    }
}
