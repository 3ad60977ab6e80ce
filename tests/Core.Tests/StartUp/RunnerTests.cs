/*
 * Checks three stages of starting up: the runner, which goes through its startup list and then its
 * build list; the bootloader that awaits the loading components of stage objects; and
 * StartUp.Services, which registers the modules. Small bootloaders with a known outcome stand in
 * the lists, and the tests read the result from the logged lines and their severity.
 */
using Corvanta.Bootstrap;
using Corvanta.Bootstrap.Impl;
using Runner = Mirolune.Bootstrap.Runtime.Impl.Bootstrap;

namespace Corvanta.Core.Tests;

public sealed class RunnerTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_step_in_each_list_gives_ten_green_lines_in_order()
    {
        // Unavailable leaves no line at all, and although its Load would fail, the run ends in
        // success.
        Run([new Sweep(), new Unavailable()], [new Paint()]);

        string[] lines =
        [
            "Bootstrap starting.",
            "Running Startup bootloaders.",
            "Running Sweep.",
            "Sweep completed with exit code Success.",
            "Startup bootloaders completed.",
            "Running Build bootloaders.",
            "Running Paint.",
            "Paint completed with exit code Success.",
            "Build bootloaders completed.",
            "Bootstrap completed with exit code Success.",
        ];
        Assert.Equal(lines.Select(line => $"<color=green>{line}</color>"), show.Take(Severity.Info));
    }

    [Fact]
    public void A_failure_ends_the_run_in_red()
    {
        Run([new Sweep(ExitCode.Failure), new Paint()], [new Paint()]);

        Assert.Equal(
            [
                "<color=red>Sweep completed with exit code Failure.</color>",
                "<color=red>Startup bootloaders failed with exit code Failure.</color>",
            ],
            show.Take(Severity.Warning)
        );
        // With the warnings taken out, the last line left is the start of Sweep. So neither the
        // Paint behind it nor the one in the build list was begun.
        Assert.Contains("Running Sweep.", show.Lines[^1].Text);
    }

    [Fact]
    public void A_component_that_fails_to_load_is_named_and_the_next_is_still_awaited()
    {
        // The failing one comes first, with an empty object between the two, so that the second is
        // reached only if the loader goes on after both.
        var (broken, sound) = (new Prompt(fails: true), new Prompt(fails: false));
        StageObject[] objects =
        [
            new StageObject("a").Add(broken).Object,
            new("empty"),
            new StageObject("b").Add(sound).Object,
        ];

        Assert.Equal(ExitCode.Success, show.Finish(new CorvantaBootloader(() => objects).Load()));

        Assert.True(sound.IsLoaded);
        Assert.EndsWith("Error loading component Prompt: No book.", Assert.Single(show.Take(Severity.Error)));
    }

    [Fact]
    public void A_start_that_breaks_off_says_so_to_the_parent()
    {
        // This takes the place of the platform service in advance, so that registering it during
        // the start fails.
        ModuleRegistry.Instance.RegisterModule<IPlatformDataService?>(null);

        Assert.Equal(ExitCode.Failure, show.Finish(StartUp.Services()));

        // One more step is played before the error and the parent's notice are looked for.
        show.Step();
        Assert.Contains("IPlatformDataService already registered!", Assert.Single(show.Take(Severity.Error)));
        // These two show where the start broke off: the user service was registered before the
        // failure, and the game service would have come after it.
        Assert.NotNull(ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>());
        Assert.Null(ModuleRegistry.Instance.GetModuleOrNull<IGameDataService>());
        Assert.Equal([Trouble.CannotStart], ParentNotices.Told);
    }

    void Run(IBootloader[] startup, IBootloader[] build) =>
        show.Finish(new StageObject("Bootstrap").Add(new Runner(startup, build)).Run);

    sealed class Sweep(ExitCode code = ExitCode.Success) : IBootloader
    {
        public async Task<ExitCode> Load()
        {
            await Wait.Seconds(1);
            return code;
        }
    }

    sealed class Paint : IBootloader
    {
        public Task<ExitCode> Load() => BootstrapExtensions.SuccessTask;
    }

    sealed class Unavailable : IDebugBootloader
    {
        public bool IsAvailable() => false;

        public Task<ExitCode> Load() => BootstrapExtensions.FailureTask;
    }

    sealed class Prompt(bool fails) : Component, IBootstrapLoadComponent
    {
        public bool IsLoaded { get; private set; }

        /// <summary>
        /// The wait comes first, so a failure arrives through the awaited task and not from the
        /// call itself. The throw also comes before the assignment, and IsLoaded stays false.
        /// </summary>
        public async Task Load()
        {
            await Wait.Seconds(1);
            IsLoaded = fails ? throw new InvalidOperationException("No book.") : true;
        }
    }
}
