/*
 * Sets up the cog machine, with its tap handling, a voice and the downloader, then plays one
 * spoken line to the waiting child. The downloader works on its own through messages; this screen
 * only reads IsDone, for its end cue, and IsWorking, for the voice. The machine is put first
 * because the downloader writes to the bar that it makes.
 */
using Corvanta.Look.Widgets;

namespace Corvanta.Dovodizudud.Addressables;

/// <summary>Where a child waits, and pushes the cogs, while the newer half's content is downloaded.</summary>
[Scene(SceneName), NeedsHandOver]
public sealed class VadavizezasCogsScreen : Storyboard
{
    public const string SceneName = "VadavizezasCogsScreen";

    static readonly SoundTable lines = SoundTable.Named("SpokenScreens");

    readonly CogMachine machine = new();
    readonly SoundSource voice = new();
    VadavizezasAddressablesDownloader downloader = null!;

    protected override IEnumerable<Asset> Needs =>
        [.. CogMachine.Needs, VadavizezasCogsScreenViewManager.Spark, Widget.Kit, lines];

    protected override void Cast()
    {
        Put("Machine", machine);
        machine.Object.Add(new BoxCollider(16, 10));
        machine.Object.Add(new VadavizezasCogsScreenViewManager(machine));
        machine.Object.Add(Cue.Tap(CueRole.Toy));
        Put("Voice", voice);
        downloader = Put("Downloader", new VadavizezasAddressablesDownloader(machine));
        Object.Add(Cue.End().While(() => downloader.IsDone));
    }

    protected override Story Play()
    {
        yield return Wait.Seconds(3);
        // A download that is over or stalled within three seconds gets no spoken line.
        if (!downloader.IsWorking)
            yield break;
        // Ends with the line or as soon as the work stops, whichever is first; Stop then cuts off
        // what is left, so it does not talk over a notice.
        yield return Wait.Any(voice.Play(lines[SceneName]), Wait.While(() => downloader.IsWorking));
        voice.Stop();
    }
}
