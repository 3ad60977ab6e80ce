using Corvanta.Game.Tests;

namespace Corvanta.Dovodizudud.SyllableCollider;

public sealed class SyllableColliderTests : IDisposable
{
    readonly GameRehearsal game = new();

    Finger Finger => field ??= new(game.Show);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Syllable Lab", 1)]
    [InlineData("Syllable Lab", 3)]
    [InlineData("Syllable Runes", 4)]
    public void Words_have_as_many_parts_as_is_asked(string scene, int parts)
    {
        var machine = Open(scene, parts);

        game.Show.LetPlay(Temper.Clever);

        Assert.NotEmpty(machine.Words);
        Assert.All(machine.Words, word => Assert.Equal(parts, word.Parts.Count));
        Assert.All(machine.Analytics.Questions, question => Assert.Equal(1, question.QuestionCompleted));
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void After_three_wrong_pieces_only_the_right_one_is_left_and_finds_its_place_by_itself()
    {
        Open("Syllable Lab", parts: 2);
        PlayToTheChildsTurn();

        for (var miss = 0; miss < 3; miss++)
        {
            Finger.Drag(Pieces(CueRole.Wrong)[0], Find.First<Machine>()!);
            game.Show.Step();
            PlayToTheChildsTurn();
        }

        game.Show.PlayUntil(() => Pieces(CueRole.Wrong).Count == 0, atMost: 3);
        game.Show.PlayUntil(() => Pieces(CueRole.Wanted).Count == 0, atMost: 40);
    }

    [Fact]
    public void A_finished_word_is_read_from_its_first_part_to_its_last()
    {
        var machine = Open("Syllable Lab", parts: 2);
        game.Show.Take(Severity.Info);

        game.Show.LetPlay(Temper.Clever);

        var said = string.Join(
            ' ',
            game.Show.Take(Severity.Info)
                .FindAll(line => line.Contains(AudioHandler.CurriculumSpeaker))
                .Select(line => line.Split(": ")[^1])
        );
        Assert.All(
            machine.Words,
            word => Assert.Contains($"{word.Wanted.Text}1 {word.Wanted.Text}2 {word.Wanted.Text} ", $"{said} ")
        );
    }

    [Fact]
    public void A_wrong_piece_that_the_child_takes_out_again_stays_in_its_hand()
    {
        Open("Syllable Lab", parts: 2);
        PlayToTheChildsTurn();
        var piece = Pieces(CueRole.Wrong)[0];
        Finger.Drag(piece, Find.First<Machine>()!);
        game.Show.Play(0.4f);

        Finger.Press(piece);
        Finger.MoveTo(Aim.World(-5, 0), frames: 20);
        game.Show.Play(3);

        Assert.InRange(piece.Object.Position.X, -6, -4);
    }

    [Theory]
    [InlineData("Syllable Lab")]
    [InlineData("Syllable Runes")]
    public void Nobody_speaks_of_the_next_piece_before_the_first_is_laid(string scene)
    {
        var machine = Open(scene, parts: 1);
        PlayToTheChildsTurn();
        game.Show.PlayUntil(() => machine.Guide.Idle > 3);
        game.Show.Take(Severity.Info);

        for (var time = 0; time < 8; time++)
            game.Show.Finish(machine.Guide.Say(time % 2 == 0 ? Moment.Task : Moment.Again).AsTask());

        var said = game.Show.Take(Severity.Info).FindAll(line => line.Contains("Narrator"));
        Assert.True(said.Count >= 8);
        Assert.DoesNotContain(said, line => line.Contains("next") || line.Contains("another"));
    }

    [Fact]
    public void A_piece_that_is_let_go_elsewhere_flies_home()
    {
        Open("Syllable Runes", parts: 2);
        PlayToTheChildsTurn();
        game.Show.Play(1);
        var piece = Pieces(CueRole.Wanted)[0];
        var home = piece.Object.Position;

        Finger.Drag(piece, Aim.World(-6.5f, 2));
        game.Show.Play(1);

        Assert.True(Vector3.Distance(home, piece.Object.Position) < 0.01f);
    }

    static List<Piece> Pieces(CueRole role) =>
        Find.All<Piece>().FindAll(piece => piece.Draggable && piece.Role == role);

    void PlayToTheChildsTurn() =>
        game.Show.PlayUntil(() =>
            Find.First<Machine>() is { SocketObject.IsOn: true }
            && InputController.InputAvailable
            && Pieces(CueRole.Wanted).Count == 1
        );

    ColliderGame Open(string scene, int parts)
    {
        game.OpenLesson(
            scene,
            change: row => (row.SyllableNumberOfSounds, row.WordSet) = (GameCellData.Of($"{parts}"), null)
        );
        return Find.First<ColliderGame>()!;
    }
}
