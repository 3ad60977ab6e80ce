namespace Corvanta.Game.Tests;

/// <summary>
/// Hears in which order the guide leads a child: it says what there is to do before it praises, advises or helps, and takes
/// its leave when nothing is asked any more.
/// </summary>
sealed class Order(PlayedGame game)
{
    readonly ILookup<string, Moment> moments = (Guide.TableOf(game.OpenedAs)?.Entries ?? [])
        .Where(entry => Enum.IsDefined(typeof(Moment), entry.Name))
        .SelectMany(entry => entry.Takes, (entry, take) => (Enum.Parse<Moment>(entry.Name), take.Address))
        .ToLookup(line => Path.GetFileNameWithoutExtension(line.Address) ?? "", line => line.Item1);

    SoundClip? line;
    bool isTold;

    public List<string> Faults { get; } = [];

    /// <summary>In every frame.</summary>
    public void Listen()
    {
        // Some games say it in words of their own.
        isTold |= AudioHandler.IsSentenceHeard;
        var voice = game.Guide.Object.Need<SoundSource>();
        var before = line;
        line = voice.IsPlaying ? voice.Clip : null;
        if (line == null || line == before || moments[line.Name].ToList() is not [var moment])
            return;
        isTold |= game.Guide.HasSaid(Moment.First) || game.Guide.HasSaid(Moment.Task);
        if (!isTold && moment is Moment.Again or Moment.Right or Moment.Miss or Moment.Help)
            Complain("nobody has said what there is to do");
        if (moment == Moment.Done && !game.IsComplete && game.AskedNow is { } asked)
            Complain($"\"{asked}\" is still asked");
    }

    void Complain(string fault) => Faults.Add($"At {Clock.Time:0.0} s {line!.Name} is said, and {fault}.");
}
