using Corvanta.Bootstrap.Impl;
using Mirolune.GlobalConfig.Impl;

namespace Corvanta.Core.Tests;

public sealed class GlobalConfigTests
{
    [Fact]
    public void Overrides_win_over_defaults_and_defaults_over_the_rest()
    {
        Tuning plain = new(),
            named = new() { ID = "x" },
            usual = new() { ID = "ignored" },
            special = new();

        var provider = new GlobalConfigProvider([usual], [plain, named], []);

        Assert.Same(usual, provider.GetConfig<Tuning>());
        Assert.Same(named, provider.GetConfig<Tuning>("x"));
        Assert.Null(provider.GetConfig<GlobalConfig>());
        Assert.Throws<KeyNotFoundException>(() => provider.GetConfig<Tuning>("y"));
        Assert.Same(special, new GlobalConfigProvider([usual], [], [new("", special)]).GetConfig<Tuning>());
    }

    [Fact]
    public void Built_in_records_reach_the_game_s_provider()
    {
        using var show = new Rehearsal(Repertoire.Of(typeof(Tuning).Assembly));

        OriginsGlobalConfigOverrider.Template.Copy();

        Assert.Same(
            BuiltIn.Need<Tuning>(),
            ModuleRegistry.Instance.GetModule<IGlobalConfigProvider>().GetConfig<Tuning>()
        );
    }

    sealed class Tuning : GlobalConfig
    {
        [BuiltIn]
        public static Tuning Usual => new();
    }
}
