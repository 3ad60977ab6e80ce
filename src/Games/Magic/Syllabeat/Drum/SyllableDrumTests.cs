using Corvanta.Game.Tests;
using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

public sealed class SyllableDrumTests : IDisposable
{
    readonly GameRehearsal game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void Words_have_as_many_parts_as_is_asked(int parts)
    {
        var drum = Open(parts);

        game.Show.LetPlay(Temper.Clever);

        Assert.NotEmpty(drum.Words);
        Assert.All(drum.Words, word => Assert.Equal(parts, word.Parts.Count));
        Assert.All(drum.Analytics.Questions, question => Assert.Equal(1, question.QuestionCompleted));
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void Struck_ten_times_a_second_with_two_fingers_the_drum_sounds_each_time_and_the_word_stays_whole()
    {
        Open(parts: 4);
        var drum = Find.First<Drum>()!;
        var first = Find.First<SyllableDrum>()!.Words[0];
        game.Show.PlayUntil(() => drum.IsAwaited);
        Finger[] fingers = [new(game.Show), new(game.Show, id: 1)];
        List<string> heard = [];

        for (var strike = 0; strike < 40 && drum.IsAwaited; strike++)
        {
            var finger = fingers[strike % 2];
            finger.Press(drum);
            Assert.True(Sounds.Drum.GetAudioSource() is { IsPlaying: true, Time: < 0.02f });
            Listen();
            game.Show.Step(4);
            finger.Release();
            Listen();
        }

        Assert.Equal(first.Parts.Select(part => part.Audio!.Name), heard.Take(4));

        void Listen()
        {
            var voice = Find.First<AudioHandler>()!.CurriculumAudioSource!;
            if (voice is { IsPlaying: true, Clip.Name: var name } && heard.LastOrDefault() != name)
                heard.Add(name);
        }
    }

    [Fact]
    public void A_slap_with_four_fingers_is_one_beat()
    {
        Open(parts: 2);
        var drum = Find.First<Drum>()!;
        game.Show.PlayUntil(() => drum.IsAwaited);
        Finger[] fingers = [.. Enumerable.Range(0, 4).Select(id => new Finger(game.Show, id))];

        Array.ForEach(fingers, finger => finger.Press(drum));
        Array.ForEach(fingers, static finger => finger.Release());
        game.Show.Play(4);

        Assert.True(drum.IsAwaited);
        fingers[0].Tap(drum);
        game.Show.PlayUntil(() => !drum.IsAwaited, atMost: 4);
    }

    SyllableDrum Open(int parts)
    {
        game.OpenLesson(
            "Syllable Drum",
            change: row => (row.SyllableNumberOfSounds, row.WordSet) = (GameCellData.Of($"{parts}"), null)
        );
        return Find.First<SyllableDrum>()!;
    }
}
