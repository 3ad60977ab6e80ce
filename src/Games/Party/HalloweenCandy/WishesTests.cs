using Corvanta.Game.Tests;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>Two ask at a time. What stands on a board is what its owner speaks of, and what it gets.</summary>
public sealed class WishesTests : IDisposable
{
    const string Sizes = "Big/Small";
    const float Alike = 0.05f;

    readonly GameRehearsal game = new();
    readonly List<string> faults = [];
    readonly Dictionary<Eater, int> eaten = [];
    readonly HashSet<float> shares = [];
    bool isOfSizes;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Halloween Candy", "Letter Sounds", Temper.Clumsy)]
    [InlineData("Halloween Candy", "Letter Sounds", Temper.Guessing)]
    [InlineData("Halloween Candy", "Shape Sorting", Temper.Clumsy)]
    [InlineData("Jungle Candy", Sizes, Temper.Guessing)]
    [InlineData("Jungle Candy", "Long/Short", Temper.Guessing)]
    public void Each_gets_and_names_what_is_on_its_board(string scene, string competency, Temper temper)
    {
        game.OpenLesson(scene, row => row.Competency == competency);
        isOfSizes = competency == Sizes;
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(temper);

        Listen(game.Show.Take(Severity.Info));
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.True(shares.Count == 0 || shares.Max() - shares.Min() < Alike, "The outlines tell other sizes.");
    }

    void Look()
    {
        var eaters = Find.All<Eater>();
        if (Find.First<Candy>() is { } treat)
            foreach (var eater in eaters)
            {
                if (eater.Eaten.Count > eaten.GetValueOrDefault(eater))
                    Compare(eater, treat.Object, treat.OriginalSize.Y);
                eaten[eater] = eater.Eaten.Count;
            }
        else if (Find.Named("Preview") is { } preview && eaters.Find(each => IsBelow(each, preview)) is { } asking)
            Compare(asking, preview, size: null);
    }

    static bool IsBelow(Eater eater, StageObject preview) =>
        Math.Abs(eater.Board.Object.Position.X - preview.Position.X) < 1;

    void Compare(Eater eater, StageObject treat, float? size)
    {
        var board = eater.Board.Object;
        if (!isOfSizes && LookOf(treat) != LookOf(board))
            faults.Add($"{eater.Voice.Speaker} wants {LookOf(board)}, and gets {LookOf(treat)}.");
        if (size != null && board.Child("Outline") is { } outline)
            shares.Add(outline.LocalScale.Y / size.Value);
    }

    // A treat may only say its letter. The last word of a picture's name is its colour.
    static string LookOf(StageObject thing)
    {
        if (thing.AllInChildren<TextRenderer>().Find(text => text.Plain != "") is { } text)
            return text.Plain;
        if (thing.Get<Candy>() is { Wish: { IsWritten: true } wish })
            return wish.Name;
        var picture = (thing.Child("Outline") ?? thing.Child("Treat") ?? thing).Get<SpriteRenderer>()!.Sprite!.Name;
        return picture[..picture.LastIndexOf(' ')];
    }

    void Listen(List<string> log)
    {
        var table = SoundTable.Named("HalloweenCandyAudioDB");
        var heard = log.FindAll(line =>
            line.Contains(" s Curriculum: ") || line.Contains(" s Theo: ") || line.Contains(" s Nora: ")
        );
        foreach (var eater in Find.All<Eater>())
        {
            var (voice, wish) = (eater.Voice, eater.Wish);
            var own = wish.Said is { } name ? Text(name(voice)) : wish.Name;
            foreach (var wanting in new[] { voice.WantsWord, voice.WantsThing, voice.WantsStill, voice.IsMine })
            foreach (var (line, next) in heard.Zip(heard.Skip(1)))
                if (line.EndsWith($": {Text(wanting)}") && !next.EndsWith($": {own}"))
                    faults.Add($"{line} ... {next}, and \"{own}\" is on the board.");
        }

        string Text(HalloweenCandyAudioDB.Clips clip) => table[$"{clip}"].Text;
    }
}
